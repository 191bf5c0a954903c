import { fail, ok, type Result } from '@framework/cellary/result';
import { printScope } from './printer';
import {
  type DataContext,
  type DqlValue,
  INDEXED_SCOPE_TAG,
  type MergeField,
  ROOT_SCOPE_TAG,
  TAGGED_INDEXED_SCOPE_TAG,
} from './tokens';

/** What the zones around a place have published, the nearest first. */
export interface DataContexts {
  readonly contexts: readonly DqlValue[];
  /** Those of each context, in the same order. */
  readonly tags?: ReadonlyArray<readonly string[]>;
}

export const noContexts: DataContexts = { contexts: [], tags: [] };

/** The contexts inside one more. */
export const addContext = (
  value: DqlValue,
  tags: readonly string[],
  { contexts, tags: outer = [] }: DataContexts,
): DataContexts => ({ contexts: [value, ...contexts], tags: [tags, ...outer] });

function positionOf(scope: DataContext, { contexts, tags = [] }: DataContexts): number | undefined {
  switch (scope._tag) {
    case INDEXED_SCOPE_TAG:
      return scope.value;
    case TAGGED_INDEXED_SCOPE_TAG: {
      const { tag, index = 0 } = scope.value;
      return tags.flatMap((names, position) => (names.includes(tag) ? position : []))[index];
    }
    case ROOT_SCOPE_TAG:
      return contexts.length - 1;
    default:
      return undefined;
  }
}

/** What the context that a merge field names has published. */
export function selectRootContext(
  { value: { dataContext } }: Pick<MergeField, 'value'>,
  dataContexts: DataContexts,
): Result<DqlValue, string> {
  const position = positionOf(dataContext, dataContexts) ?? -1;
  return position in dataContexts.contexts
    ? ok(dataContexts.contexts[position])
    : fail(`Nothing is published at ${printScope(dataContext)}`);
}
