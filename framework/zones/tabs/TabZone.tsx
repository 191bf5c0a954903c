/*
 * Holds the current tab and the measured width for the parts below. Triggers set the first and the
 * container reports the second on layout; both reach the parts through the tab context, while
 * bindings are given `currentTab` alone.
 */
import { pipe } from '@framework/cellary/functions';
import { SelectiveContextProvider, withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { useMemo, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { TabContextProvider } from './tab-context';

/** Knows which of its tabs shows. */
function BaseTabZone({ numberOfTabs = 1, children, ...props }: ViewProps & { numberOfTabs?: number }) {
  // Counted from 1, so the container's shift, (1 - 1) times the width, starts at 0.
  const [currentTab, setCurrentTab] = useState(1);
  const [oneTabWidth, setOneTabWidth] = useState(0);
  const tabs = useMemo(
    () => ({ currentTab, setCurrentTab, tabCount: numberOfTabs, oneTabWidth, setOneTabWidth }),
    [currentTab, numberOfTabs, oneTabWidth],
  );
  // Kept apart from `tabs`, so that a new width doesn't change the published object.
  const published = useMemo(() => ({ currentTab }), [currentTab]);
  return (
    <TabContextProvider value={tabs}>
      <View {...props} ref={useAnchorRef(props.nativeID)}>
        <SelectiveContextProvider value={published}>{children}</SelectiveContextProvider>
      </View>
    </TabContextProvider>
  );
}

export const TabZone = pipe(BaseTabZone, withMediaQuery, withConditional());
