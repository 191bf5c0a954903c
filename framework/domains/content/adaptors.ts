/*
 * Gives access to the two kinds of content state in an instance: single entries, and the record of
 * what is available. Entity adaptors manage the collections, async adaptors the loading of what
 * lies in them. Their lenses overlap, so a change to the shape of the state has to be followed in
 * all of the paths.
 */
import { createEntityAdaptor, defaultIdSelector } from '@framework/cellary';
import { createAsyncAdaptor } from '@framework/cellary/async';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import type { ContentEntryState, ContentInstanceState } from './records';

export interface InstancePlace<Root> extends DomainPlace<Root, ContentInstanceState> {
  readonly instanceId: string;
}

export interface ContentEntryPlace<Root> extends InstancePlace<Root> {
  readonly contentEntryId: string;
}

export const createContentEntryAdaptor = <Root>({ lens, instanceId }: InstancePlace<Root>) =>
  createEntityAdaptor({
    // Entries are filed under `contentEntryId`, the same key that the path to a single entry uses.
    idSelector: ({ contentEntryId }: ContentEntryState) => contentEntryId,
    lens: lens.extendWithPath('instances', 'entities', instanceId, 'contentEntries'),
  });

/**
 * For entry `home` of instance `main` the state lies at
 * `instances.entities.main.contentEntries.entities.home.contentEntry`. Both IDs are in the
 * metadata, as one alone wouldn't tell which entry an answer is for.
 */
export const createContentEntryAdaptors = <Root>({
  lens,
  instanceId,
  contentEntryId,
}: ContentEntryPlace<Root>) =>
  createAsyncAdaptor({
    actionKey: 'content:entry.async',
    metadata: { instanceId, contentEntryId },
    lens: lens.extendWithPath(
      'instances',
      'entities',
      instanceId,
      'contentEntries',
      'entities',
      contentEntryId,
      'contentEntry',
    ),
  });

/** The record of what is available, and the collection in it. */
export function createContentAvailableAdaptors<Root>({ lens, instanceId }: InstancePlace<Root>) {
  const recordLens = lens.extendWithPath('instances', 'entities', instanceId, 'availableContent');
  // Made before the entity adaptor, which needs its `payloadLens`: the collection is the payload
  // of this record, beside its status.
  const async = createAsyncAdaptor({
    actionKey: 'content:available.async',
    metadata: { instanceId },
    lens: recordLens,
  });
  return {
    async,
    entity: createEntityAdaptor({
      idSelector: defaultIdSelector,
      lens: recordLens.withInnerLens(async.payloadLens),
    }),
  };
}
