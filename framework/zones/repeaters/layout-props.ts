import type { ViewProps } from 'react-native';

/** What every layout of a list takes. The children are drawn for each item. */
export interface LayoutProps extends ViewProps {
  /** Without it, the list of the nearest zone. */
  data?: readonly unknown[];
}
