import '@platform/random';
import { Emitter, type Unsubscribe } from '@platform/emitter';
import { keepsCoveredModals } from './covered-modals';
import { forgetOptions, rememberOptions, setDefaults, takeTabRequest } from './options';
import {
  currentStack,
  emptyTree,
  findStack,
  hasWayBack,
  openModals,
  type RootNode,
  type ScreenNode,
  type StackNode,
  screensOf,
  selectTab,
  setScreens,
  type Tree,
  dismissModal as withoutModal,
} from './tree';
import type {
  ButtonEvent,
  ComponentLayout,
  Layout,
  Options,
  Props,
  RootLayout,
  ScreenEvent,
  StackLayout,
} from './types';

let tree: Tree = emptyTree;
let generation = 0;

export const getTree = () => tree;

/** Told after every change of what stands on the screen or of how it looks. */
export const changed = new Emitter();
export const screenRemoved = new Emitter<{ componentId: string }>();
export const screenAppeared = new Emitter<ScreenEvent>();
export const screenDisappeared = new Emitter<ScreenEvent>();

/** Makes a tree the one on the screen. Whatever took a screen away, its removal is told here. */
export function commit(next: Tree) {
  const left = new Set(screensOf(next).map((screen) => screen.id));
  const gone = screensOf(tree).filter((screen) => !left.has(screen.id));
  tree = next;
  for (const { id } of gone) {
    forgetOptions(id);
    screenRemoved.emit({ componentId: id });
  }
  changed.emit();
}

const screenNode = ({
  name,
  id = crypto.randomUUID(),
  passProps = {},
  options = {},
  address,
}: ComponentLayout): ScreenNode => ({
  id,
  name,
  passProps,
  options,
  address,
});

const stackNode = ({ id = crypto.randomUUID(), children, options = {} }: StackLayout): StackNode => ({
  id,
  options,
  screens: children.map((child) => screenNode(child.component)),
});

const componentOf = (layout: Exclude<Layout, { stack: StackLayout }>): ComponentLayout =>
  'component' in layout ? layout.component : layout;

/** A command takes effect when it is called; its promise tells whether it could. */
const command =
  <Args extends unknown[], Result>(run: (...args: Args) => Result) =>
  async (...args: Args): Promise<Result> =>
    run(...args);

function stackFor(id: string | undefined): StackNode {
  const stack = id === undefined ? currentStack(tree) : findStack(tree, id);
  if (!stack) throw new Error(id ? `Nothing on the screen has the id ${id}` : 'No screen is shown yet');
  return stack;
}

export const setDefaultOptions = (options: Options) => {
  setDefaults(options);
  changed.emit();
};

export const setRoot = command((layout: RootLayout) => {
  generation += 1;
  const base = { generation, selected: 0 };
  let root: RootNode;
  if ('stack' in layout) {
    const stack = stackNode(layout.stack);
    root = { ...base, id: stack.id, options: stack.options, isTabs: false, stacks: [stack] };
  } else {
    const { id = crypto.randomUUID(), options = {}, children } = layout.bottomTabs;
    root = { ...base, id, options, isTabs: true, stacks: children.map((child) => stackNode(child.stack)) };
  }
  const selected = takeTabRequest([root.id, ...root.stacks.map((stack) => stack.id)]);
  if (selected !== undefined && root.stacks[selected]) root.selected = selected;
  commit({ ...tree, root, modals: [] });
});

/** Onto the stack with this id, or the one that holds this screen; without an id, onto the current one. */
export const push = command((id: string | undefined, layout: Layout) => {
  if ('stack' in layout) throw new Error('Only a component can be pushed');
  const screen = screenNode(componentOf(layout));
  commit(setScreens(tree, stackFor(id).id, (screens) => [...screens, screen]));
  return screen.id;
});

/** Closes the screen with this id, wherever it stands; without an id, the last one of the current stack. */
export const pop = command((id?: string) => {
  const stack = stackFor(id);
  const closing = stack.screens.some((screen) => screen.id === id) ? id : stack.screens.at(-1)?.id;
  if (stack.screens.length === 1) {
    const isModal = openModals(tree).some((modal) => modal.id === stack.id);
    // The last screen of a modal takes the modal along; the root of a tab stays.
    if (isModal) commit(withoutModal(tree, stack.id, keepsCoveredModals));
    return;
  }
  commit(setScreens(tree, stack.id, (screens) => screens.filter((screen) => screen.id !== closing)));
});

export const popTo = command((id: string) => {
  const stack = stackFor(id);
  const index = stack.screens.findIndex((screen) => screen.id === id);
  commit(setScreens(tree, stack.id, (screens) => screens.slice(0, index + 1)));
});

export const popToRoot = command((id?: string) => {
  commit(setScreens(tree, stackFor(id).id, (screens) => screens.slice(0, 1)));
});

export const setStackRoot = command((id: string | undefined, layout: Layout | Layout[]) => {
  const layouts = [layout].flat().map((one) => {
    if ('stack' in one) throw new Error('The root of a stack is a component');
    return screenNode(componentOf(one));
  });
  commit(setScreens(tree, stackFor(id).id, () => layouts));
});

/** What has been opened over the screen stays. */
export const replaceScreen = command((id: string, layout: ComponentLayout) => {
  const replace = (one: ScreenNode) => (one.id === id ? screenNode(layout) : one);
  commit(setScreens(tree, stackFor(id).id, (screens) => screens.map(replace)));
});

export const showModal = command((layout: Layout) => {
  const isBare = !('stack' in layout);
  const screen = isBare ? screenNode(componentOf(layout)) : undefined;
  const stack = screen
    ? { id: screen.id, options: {}, screens: [screen] }
    : stackNode((layout as { stack: StackLayout }).stack);
  commit({ ...tree, modals: [...tree.modals, { ...stack, isBare }] });
  return stack.id;
});

/** Takes the id of the modal or of a screen in it. */
export const dismissModal = command((id: string) => {
  const modal = openModals(tree).find((one) => one.id === id || one.screens.some((s) => s.id === id));
  if (!modal) throw new Error(`No modal has the id ${id}`);
  commit(withoutModal(tree, modal.id, keepsCoveredModals));
});

export const dismissAllModals = command(() => commit({ ...tree, modals: [] }));

export const showOverlay = command((layout: Exclude<Layout, { stack: StackLayout }>) => {
  const overlay = screenNode(componentOf(layout));
  commit({ ...tree, overlays: [...tree.overlays, overlay] });
  return overlay.id;
});

export const dismissOverlay = command((id: string) => {
  if (!tree.overlays.some((overlay) => overlay.id === id)) throw new Error(`No overlay has the id ${id}`);
  commit({ ...tree, overlays: tree.overlays.filter((overlay) => overlay.id !== id) });
});

/** Never fails: options for an id that isn't on the screen yet wait for it. */
export function mergeOptions(id: string, options: Options) {
  rememberOptions(id, options);
  const { root } = tree;
  const isInRoot = root?.id === id || root?.stacks.some((stack) => stack === findStack(tree, id));
  const index = isInRoot ? takeTabRequest([id]) : undefined;
  if (index === undefined) changed.emit();
  else commit(selectTab(tree, index));
}

export function updateProps(id: string, props: Props) {
  const update = (screen: ScreenNode) =>
    screen.id === id ? { ...screen, passProps: { ...screen.passProps, ...props } } : screen;
  const stack = findStack(tree, id);
  commit({
    ...(stack ? setScreens(tree, stack.id, (screens) => screens.map(update)) : tree),
    overlays: tree.overlays.map(update),
  });
}

export const isShown = (id: string): boolean => findStack(tree, id) !== undefined;

export const canGoBack = (id: string): boolean => hasWayBack(tree, id);

/** The id of the screen that a command without an id is meant for. */
export const currentScreen = (): string | undefined => currentStack(tree)?.screens.at(-1)?.id;

let launched = false;
const launch = new Emitter();

/** Runs the listener once the app's view stands, also when that was before the call. */
export function onLaunched(listener: () => void): Unsubscribe {
  if (launched) {
    listener();
    return () => {};
  }
  return launch.subscribe(listener);
}

export const tellLaunched = () => {
  if (launched) return;
  launched = true;
  launch.emit();
};

interface ButtonHandler {
  componentId: string;
  /** Absent: every button of the screen. */
  buttonId?: string;
  run: (event: ButtonEvent) => void;
}
const buttonHandlers = new Set<ButtonHandler>();

export function onButtonPressed(handler: ButtonHandler): Unsubscribe {
  buttonHandlers.add(handler);
  return () => buttonHandlers.delete(handler);
}

/** Hands a press to the screen's own handlers; false when the screen has none for this button. */
export function pressButton(event: ButtonEvent): boolean {
  const handlers = [...buttonHandlers].filter(
    ({ componentId, buttonId }) =>
      componentId === event.componentId && (buttonId ?? event.buttonId) === event.buttonId,
  );
  for (const handler of handlers) handler.run(event);
  return handlers.length > 0;
}

interface BoundInstance {
  componentDidAppear?(event: ScreenEvent): void;
  componentDidDisappear?(event: ScreenEvent): void;
  navigationButtonPressed?(event: ButtonEvent): void;
}

/** Hands the events of one screen to the methods of a class instance that draws it. */
export function bindComponent(instance: BoundInstance, componentId: string): Unsubscribe {
  const forScreen = (tell: (event: ScreenEvent) => void) => (event: ScreenEvent) => {
    if (event.componentId === componentId) tell(event);
  };
  const ends = [
    screenAppeared.subscribe(forScreen((event) => instance.componentDidAppear?.(event))),
    screenDisappeared.subscribe(forScreen((event) => instance.componentDidDisappear?.(event))),
  ];
  if (instance.navigationButtonPressed) {
    ends.push(onButtonPressed({ componentId, run: (event) => instance.navigationButtonPressed?.(event) }));
  }
  return () => {
    for (const end of ends) end();
  };
}
