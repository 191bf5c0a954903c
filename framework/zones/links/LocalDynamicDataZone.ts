import { zone } from '@framework/zones/zone';
import { useMemo } from 'react';

interface LocalDynamicDataZoneProps {
  /** What the app around the page knows, laid in by whoever shows the page. */
  localDynamicData?: Readonly<Record<string, unknown>>;
  localDynamicDataKeys?: readonly string[];
}

/** Publishes what the page asks of the app. Where nothing is known, the name stands for itself. */
export const LocalDynamicDataZone = zone(
  {},
  ({ localDynamicData, localDynamicDataKeys }: LocalDynamicDataZoneProps) => {
    const value = useMemo(() => {
      // A name comes from outside: it finds own members alone.
      const known = new Map(Object.entries(localDynamicData ?? {}));
      const publish = (key: string) => {
        const value = known.get(key);
        return [key, value === undefined ? key : value];
      };
      return Object.fromEntries((localDynamicDataKeys ?? []).map(publish));
    }, [localDynamicData, localDynamicDataKeys]);
    return { tags: ['LocalDynamicDataZone'], value };
  },
  { isAnchor: false },
);
