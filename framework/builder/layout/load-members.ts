import { loadFromLibrary } from '@framework/zones/library';
import type { LayoutBuilderObject } from './layout-object';

const typesOf = ({ type, childObjects = [] }: LayoutBuilderObject): string[] => [
  type,
  ...childObjects.flatMap(typesOf),
];

/** Brings what the library draws of a screen. What can't be had is tried again, and told, when it is to be shown. */
export async function loadMembers(screen: LayoutBuilderObject): Promise<void> {
  await loadFromLibrary([...new Set(typesOf(screen))]).catch(() => {});
}
