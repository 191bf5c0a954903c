/*
 * Looks up a content entry in a content instance, leaves it to `useWanted` to have it added and
 * loaded, and publishes its payload.
 */
import { useContent } from '@framework/domains/content';
import { useWanted } from '@framework/zones/domains/use-wanted';
import { zone } from '@framework/zones/zone';
import { useMemo } from 'react';

interface ContentModelZoneProps {
  instanceId?: string;
  contentEntryId?: string;
}

/** Publishes something that editors have written, as its service has it. */
export const ContentModelZoneV2 = zone({}, ({ instanceId, contentEntryId }: ContentModelZoneProps) => {
  const instance = useContent().getContentInstance(instanceId);
  // Without an id no entry is looked up, even if the instance holds others, and the zone stays at
  // loading.
  const entry = contentEntryId === undefined ? undefined : instance?.getContentEntry(contentEntryId);
  useWanted({
    id: contentEntryId,
    record: entry?.contentEntry,
    add: instance?.addContentEntry,
    load: entry?.fetchSelectedContentResults,
  });
  const { status = 'loading' } = entry?.contentEntry ?? {};
  const value = useMemo(
    () => ({ selectedContent: entry?.contentEntry.payload, id: entry?.contentEntryId }),
    [entry],
  );
  // An entry that is idle counts as success; only a missing one falls back to loading.
  return {
    state: status === 'idle' ? 'success' : status,
    tags: ['EnhancedContentModelZone', 'success'],
    value,
  };
});
