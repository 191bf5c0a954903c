/*
 * Draws a pressable that makes its tab the current one in the tab context, and shows by its state
 * whether it already is. The `ref` and `onPress` come after the caller's props, so an `onPress`
 * from outside can't replace the switch.
 */
import { pipe } from '@framework/cellary/functions';
import { chosenState } from '@framework/components/chosen-state';
import { SelectiveContextProvider, withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { useMemo } from 'react';
import { Pressable, type ViewProps } from 'react-native';
import { useTabContext } from './tab-context';

/** A press on it shows its tab. */
function BaseTabTrigger({
  tabID,
  accessibilityRole = 'button',
  children,
  ...props
}: ViewProps & { tabID?: number }) {
  const { currentTab, setCurrentTab } = useTabContext();
  // No ID, or 0, stands for the first tab, while the children are still told `tabID` as it was
  // given.
  const tab = tabID || 1;
  const isCurrent = tab === currentTab;
  return (
    <Pressable
      accessibilityRole={accessibilityRole}
      {...(accessibilityRole === 'tab' ? { 'aria-selected': isCurrent } : chosenState(isCurrent))}
      {...props}
      ref={useAnchorRef(props.nativeID)}
      onPress={() => setCurrentTab(tab)}
    >
      <SelectiveContextProvider value={useMemo(() => ({ tabID }), [tabID])}>
        {children}
      </SelectiveContextProvider>
    </Pressable>
  );
}

export const TabTrigger = pipe(BaseTabTrigger, withMediaQuery, withConditional());
