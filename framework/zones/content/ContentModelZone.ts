/*
 * Asks a data source for the content of one slot and publishes the answer as a zone. The data
 * source and the id are resolved first, then an effect starts the request, `useLoad` keeps its
 * progress, and `usePublishedAnswer` turns that into state, tags and values.
 */
import type { LayoutDataSource } from '@framework/commerce';
import { type DataSourceChoice, useDataSource, useDataSources } from '@framework/zones/use-data-source';
import { useLoad } from '@framework/zones/use-load';
import { type Answer, usePublishedAnswer } from '@framework/zones/use-published-answer';
import { useZoneId } from '@framework/zones/use-zone-id';
import { zone } from '@framework/zones/zone';
import { useEffect, useMemo } from 'react';

interface ContentModelZoneProps {
  layoutDataSource?: DataSourceChoice;
  idParam?: string;
}

function useContentModelZone({ layoutDataSource, idParam = 'slotId' }: ContentModelZoneProps) {
  const { dataSource, id } = useDataSource<LayoutDataSource>(layoutDataSource, useDataSources());
  const slotId = useZoneId(id, idParam);
  const { load, ...entry } = useLoad<Answer>();
  useEffect(() => {
    if (!slotId) console.warn('Attempted to query BaseContentModelZone without an id');
    else if (dataSource?.fetchContentModelData)
      load(async () => ({
        value: { ...(await dataSource.fetchContentModelData?.(slotId)), loading: false },
      }));
  }, [dataSource, slotId, load]);
  // Memoized because `usePublishedAnswer` has it among the dependencies of its own memo: a new
  // object on each render would make a new value each time.
  const subject = useMemo(() => ({ slotId }), [slotId]);
  return usePublishedAnswer('ContentModelZone', entry, subject);
}

/** Shows what editors have written in a service of their own. */
export const ContentModelZone = zone({}, useContentModelZone);
