import { hasPatterns, loadPatterns } from '@framework/query-language/pattern';
import { loadFromLibrary } from '@framework/zones/library';

interface Part {
  type: string;
  childObjects?: readonly Part[];
}

export const typesOf = ({ type, childObjects = [] }: Part): string[] => [
  type,
  ...childObjects.flatMap(typesOf),
];

/** Brings what the library draws of a document. */
export async function loadMembers(document: Part): Promise<void> {
  await Promise.all([
    // What can't be had is tried again, and told, when it is to be shown.
    loadFromLibrary([...new Set(typesOf(document))]).catch(() => {}),
    hasPatterns(document) &&
      loadPatterns().catch((error) => console.warn('A page goes without its patterns', error)),
  ]);
}
