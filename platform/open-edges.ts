import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderShownContext } from '@react-navigation/elements';
import { use } from 'react';
import type { Edge } from 'react-native-safe-area-context';

/**
 * The edges of the window that the enclosing screen reaches, for its `SafeAreaView`. That one keeps clear of notch and
 * system bars wherever it stands, also where the bar above the screen or the tabs below it have done so already.
 */
export function useOpenEdges(): Edge[] {
  const hasBarAbove = use(HeaderShownContext);
  const hasTabsBelow = use(BottomTabBarHeightContext) !== undefined;
  return [
    'left',
    'right',
    ...(hasBarAbove ? [] : ['top' as const]),
    ...(hasTabsBelow ? [] : ['bottom' as const]),
  ];
}
