import { pipe } from '@framework/cellary/functions';
import { SelectiveContextProvider, withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useMemo } from 'react';
import { View, type ViewProps } from 'react-native';

interface LocalDynamicDataZoneProps extends ViewProps {
  /** What the app around the page knows, laid in by whoever shows the page. */
  localDynamicData?: Readonly<Record<string, unknown>>;
  localDynamicDataKeys?: readonly string[];
}

const tags = ['LocalDynamicDataZone'];

/** Publishes what the page asks of the app. Where nothing is known, the name stands for itself. */
function BaseLocalDynamicDataZone({
  localDynamicData,
  localDynamicDataKeys,
  children,
  ...view
}: LocalDynamicDataZoneProps) {
  const published = useMemo(() => {
    // A name comes from outside: it finds own members alone.
    const known = new Map(Object.entries(localDynamicData ?? {}));
    const publish = (key: string) => {
      const value = known.get(key);
      return [key, value === undefined ? key : value];
    };
    return Object.fromEntries((localDynamicDataKeys ?? []).map(publish));
  }, [localDynamicData, localDynamicDataKeys]);
  return (
    <View {...view}>
      <SelectiveContextProvider value={published} tags={tags}>
        {children}
      </SelectiveContextProvider>
    </View>
  );
}

export const LocalDynamicDataZone = pipe(BaseLocalDynamicDataZone, withMediaQuery, withConditional());
