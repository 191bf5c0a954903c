import { use } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

/**
 * The height of the system's own strip along the lower edge: three buttons, or a line to swipe. What lies outside the
 * navigators has only the one from the start.
 */
export const useBottomInset = (): number =>
  (use(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets)?.bottom ?? 0;
