import type { Options, Props, ScreenAddress } from './types';

/**
 * What stands on the screen, as plain data: one root (a stack, or tabs with a stack each), the modals
 * above it and the overlays above everything. Every function here gives a new tree.
 */
export interface ScreenNode {
  id: string;
  name: string;
  passProps: Props;
  options: Options;
  address?: ScreenAddress;
}

export interface StackNode {
  id: string;
  options: Options;
  screens: readonly ScreenNode[];
}

export interface RootNode {
  id: string;
  options: Options;
  isTabs: boolean;
  stacks: readonly StackNode[];
  selected: number;
  /** Counts the roots of this run, so that the parts of two roots are never taken for each other. */
  generation: number;
}

export interface ModalNode extends StackNode {
  /** Shown as a component alone: commands for "the current stack" pass it over. */
  isBare: boolean;
  /** Dismissed while another modal covers it, on a device that can only take both away together. */
  isClosed?: boolean;
}

export interface Tree {
  root?: RootNode;
  modals: readonly ModalNode[];
  overlays: readonly ScreenNode[];
}

export const emptyTree: Tree = { modals: [], overlays: [] };

export const openModals = (tree: Tree) => tree.modals.filter((modal) => !modal.isClosed);

const stacksOf = (tree: Tree): readonly StackNode[] => [...(tree.root?.stacks ?? []), ...openModals(tree)];

export const screensOf = (tree: Tree): ScreenNode[] => [
  ...stacksOf(tree).flatMap((stack) => stack.screens),
  ...tree.overlays,
];

/** The stack with this id, or the one that holds a screen with it. */
export const findStack = (tree: Tree, id: string): StackNode | undefined =>
  stacksOf(tree).find((stack) => stack.id === id || stack.screens.some((s) => s.id === id));

/** Whether a screen stands on another one or in a modal. */
export function hasWayBack(tree: Tree, screenId: string): boolean {
  const stack = findStack(tree, screenId);
  return stack?.screens[0]?.id !== screenId || openModals(tree).some((modal) => modal.id === stack.id);
}

/** How many screens lie over this one in its stack. */
export function screensAbove(tree: Tree, screenId: string): number {
  const screens = findStack(tree, screenId)?.screens ?? [];
  return screens.length - 1 - screens.findIndex((screen) => screen.id === screenId);
}

/** The stack that a command without an id is meant for. */
export const currentStack = (tree: Tree): StackNode | undefined =>
  openModals(tree).findLast((modal) => !modal.isBare) ?? tree.root?.stacks[tree.root.selected];

export const isSeeThrough = (modal: ModalNode) => {
  const style = modal.options.modalPresentationStyle ?? modal.screens[0]?.options.modalPresentationStyle;
  return style === 'overFullScreen' || style === 'overCurrentContext';
};

/** The ids of the screens in view. Overlays are not screens: they neither appear nor cover. */
export function visibleScreens(tree: Tree): string[] {
  const layers: Array<{ stack?: StackNode; covers: boolean }> = [
    { stack: tree.root?.stacks[tree.root.selected], covers: true },
    ...openModals(tree).map((modal) => ({ stack: modal, covers: !isSeeThrough(modal) })),
  ];
  const lowest = layers.findLastIndex((layer) => layer.covers);
  return layers.slice(lowest).flatMap(({ stack }) => stack?.screens.at(-1)?.id ?? []);
}

export function setScreens(
  tree: Tree,
  stackId: string,
  change: (screens: readonly ScreenNode[]) => readonly ScreenNode[],
): Tree {
  const update = <T extends StackNode>(stack: T): T =>
    stack.id === stackId ? { ...stack, screens: change(stack.screens) } : stack;
  return {
    ...tree,
    root: tree.root && { ...tree.root, stacks: tree.root.stacks.map(update) },
    modals: tree.modals.map(update).filter((modal) => modal.screens.length > 0),
  };
}

export function selectTab(tree: Tree, index: number): Tree {
  if (!tree.root?.stacks[index]) return tree;
  // A tab is only in view once no stack of a modal stands before it.
  const modals = tree.modals.filter((modal) => modal.isBare);
  return { ...tree, modals, root: { ...tree.root, selected: index } };
}

/** Takes a modal away, or marks it when the device can only remove it together with those above it. */
export function dismissModal(tree: Tree, modalId: string, keepsCovered: boolean): Tree {
  const index = tree.modals.findIndex((modal) => modal.id === modalId);
  const isCovered = tree.modals.slice(index + 1).some((modal) => !modal.isClosed);
  const modals = tree.modals.flatMap((modal) => {
    if (modal.id !== modalId) return modal;
    return keepsCovered && isCovered ? { ...modal, isClosed: true } : [];
  });
  const lastOpen = modals.findLastIndex((modal) => !modal.isClosed);
  return { ...tree, modals: modals.slice(0, lastOpen + 1) };
}

/** Brings a screen back into view: what was opened over it closes, and its tab is selected. */
export function returnTo(tree: Tree, screenId: string): Tree {
  const stack = findStack(tree, screenId);
  if (!stack) return tree;
  const modals = tree.modals.slice(0, tree.modals.findIndex((modal) => modal.id === stack.id) + 1);
  const tab = tree.root?.stacks.findIndex((one) => one.id === stack.id) ?? -1;
  const root = tree.root && tab >= 0 ? { ...tree.root, selected: tab } : tree.root;
  return setScreens({ ...tree, root, modals }, stack.id, (screens) =>
    screens.slice(0, screens.findIndex((screen) => screen.id === screenId) + 1),
  );
}
