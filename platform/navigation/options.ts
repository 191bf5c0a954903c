import { staticOptions } from './registry';
import { findStack, isSeeThrough, openModals, type ScreenNode, type Tree } from './tree';
import type { Options } from './types';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Groups merge field by field, so that a new title text keeps the style of the title; lists are replaced. */
export function merge<T extends object>(base: T, over: T | undefined): T {
  const result = { ...base } as Record<string, unknown>;
  for (const [key, value] of Object.entries(over ?? {})) {
    if (value === undefined) continue;
    const current = result[key];
    result[key] = isRecord(current) && isRecord(value) ? merge(current, value) : value;
  }
  return result as T;
}

let defaults: Options = {};
/** By the id of a screen or a stack; an id may get options before it is on the screen. */
const merged = new Map<string, Options>();

export const setDefaults = (options: Options) => {
  defaults = options;
};

export const rememberOptions = (id: string, options: Options) =>
  merged.set(id, merge(merged.get(id) ?? {}, options));

export const forgetOptions = (id: string) => merged.delete(id);

/** A tab to select that was asked for before its root was on the screen. */
export function takeTabRequest(ids: readonly string[]): number | undefined {
  for (const id of ids) {
    const { bottomTabs, ...options } = merged.get(id) ?? {};
    if (bottomTabs?.currentTabIndex === undefined) continue;
    merged.set(id, { ...options, bottomTabs: { ...bottomTabs, currentTabIndex: undefined } });
    return bottomTabs.currentTabIndex;
  }
  return undefined;
}

const layers = (...over: Array<Options | undefined>) => over.reduce<Options>(merge, defaults);

const ownOptions = ({ name, passProps, options }: ScreenNode) =>
  merge(staticOptions(name, passProps), options);

/** What was given to its stack holds for a screen, too, unless the screen says otherwise. */
export const screenOptions = (tree: Tree, screen: ScreenNode): Options =>
  layers(findStack(tree, screen.id)?.options, ownOptions(screen), merged.get(screen.id));

/** Through some modals the tab bar would show, among what stands on them. */
const hidesTabs = (tree: Tree): boolean =>
  openModals(tree).some(
    (modal) =>
      isSeeThrough(modal) &&
      modal.screens.some((screen) => screenOptions(tree, screen).bottomTabs?.visible === false),
  );

/** A tab looks as its first screen says, unless its stack says otherwise. The root tells what all tabs share. */
export function tabOptions(tree: Tree, id: string): Options {
  const stack = tree.root?.stacks.find((one) => one.id === id);
  const first = stack?.screens[0];
  return layers(
    tree.root?.options,
    first && ownOptions(first),
    stack?.options,
    merged.get(id),
    hidesTabs(tree) ? { bottomTabs: { visible: false } } : undefined,
  );
}
