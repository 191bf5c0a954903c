import type {
  NavigationState,
  ParamListBase,
  StackNavigationState,
  TabNavigationState,
} from '@react-navigation/native';
import { type StackNode, selectTab, type Tree } from './tree';

type Route = NavigationState['routes'][number];

export const containerKey = (generation: number, id: string) => `${generation}/${id}`;

const stackState = (
  routeNames: string[],
  routes: Route[],
  key: string,
): StackNavigationState<ParamListBase> => ({
  type: 'stack',
  stale: false,
  key: `state of ${key}`,
  index: routes.length - 1,
  routeNames,
  routes,
  preloadedRoutes: [],
});

const screensState = (stack: StackNode, container: string) =>
  stackState(
    ['screen'],
    stack.screens.map(({ id }) => ({ name: 'screen', key: id })),
    container,
  );

const tabsState = (routes: Route[], index: number, key: string): TabNavigationState<ParamListBase> => ({
  type: 'tab',
  stale: false,
  key: `state of ${key}`,
  index,
  routeNames: routes.map(({ name }) => name),
  routes,
  // The way back leads from any tab to the first one, and from there out of the app.
  history: routes
    .filter((_, place) => place === 0 || place === index)
    .map(({ key }) => ({ type: 'route', key })),
  preloadedRouteKeys: [],
});

/**
 * The tree in the form of the navigators that draw it. Component ids are the keys of the routes, so a
 * screen stays the same screen however the state around it is written. The state is complete: one that a
 * navigator had to complete would come back from it after the next one was written.
 */
export function toNavigatorState({ root, modals }: Tree): NavigationState | undefined {
  const [onlyStack] = root?.stacks ?? [];
  if (!root || !onlyStack) return undefined;
  const rootKey = containerKey(root.generation, root.id);
  const tabs = root.stacks.map((stack) => {
    const key = containerKey(root.generation, stack.id);
    return { name: stack.id, key, state: screensState(stack, key) };
  });
  const rootRoute: Route = root.isTabs
    ? { name: 'tabs', key: rootKey, state: tabsState(tabs, root.selected, rootKey) }
    : { name: 'stack', key: rootKey, state: screensState(onlyStack, rootKey) };
  const modalRoutes = modals.map((modal): Route => {
    if (modal.isBare) return { name: 'screen', key: modal.id };
    const key = containerKey(0, modal.id);
    return { name: 'stack', key, state: screensState(modal, key) };
  });
  return stackState(['tabs', 'stack', 'screen'], [rootRoute, ...modalRoutes], 'root');
}

interface NavigatorState {
  index?: number;
  routes: ReadonlyArray<{ key?: string; state?: NavigatorState }>;
}

/** Takes over what the shopper did with a gesture, the back key or the tab bar. */
export function fromNavigatorState(tree: Tree, state: NavigatorState): Tree {
  const { root } = tree;
  if (!root) return tree;
  const present = new Map<string, NavigatorState | undefined>();
  const collect = ({ routes }: NavigatorState) => {
    for (const { key, state: inner } of routes) {
      if (key !== undefined) present.set(key, inner);
      if (inner) collect(inner);
    }
  };
  collect(state);

  const remaining = <T extends StackNode>(stack: T, container: string): T => {
    // A navigator that hasn't been drawn yet tells nothing about its screens.
    if (!present.get(container)) return stack;
    const screens = stack.screens.filter(({ id }) => present.has(id));
    return screens.length === stack.screens.length ? stack : { ...stack, screens };
  };
  const rootKey = containerKey(root.generation, root.id);
  const stacks = root.stacks.map((stack) =>
    remaining(stack, root.isTabs ? containerKey(root.generation, stack.id) : rootKey),
  );
  const modals = tree.modals.flatMap((modal) => {
    const container = modal.isBare ? modal.id : containerKey(0, modal.id);
    return present.has(container) ? remaining(modal, container) : [];
  });
  const next: Tree = { ...tree, modals, root: { ...root, stacks } };
  const selected = root.isTabs ? present.get(rootKey)?.index : undefined;
  if (selected !== undefined && selected !== root.selected) return selectTab(next, selected);
  const isSame =
    modals.length === tree.modals.length &&
    modals.every((modal, index) => modal === tree.modals[index]) &&
    stacks.every((stack, index) => stack === root.stacks[index]);
  return isSame ? tree : next;
}
