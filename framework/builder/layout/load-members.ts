import { loadPatterns } from '@framework/query-language/pattern';
import { REG_EXP_LITERAL_TAG } from '@framework/query-language/tokens';
import { loadFromLibrary } from '@framework/zones/library';

interface Part {
  type: string;
  childObjects?: readonly Part[];
}

const typesOf = ({ type, childObjects = [] }: Part): string[] => [type, ...childObjects.flatMap(typesOf)];

/** Brings what the library draws of a document. */
export async function loadMembers(document: Part): Promise<void> {
  const hasPatterns = JSON.stringify(document).includes(`"${REG_EXP_LITERAL_TAG}"`);
  await Promise.all([
    // What can't be had is tried again, and told, when it is to be shown.
    loadFromLibrary([...new Set(typesOf(document))]).catch(() => {}),
    hasPatterns && loadPatterns().catch((error) => console.warn('A page goes without its patterns', error)),
  ]);
}
