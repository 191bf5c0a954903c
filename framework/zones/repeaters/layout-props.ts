import type { ViewProps } from 'react-native';

/** What every layout of a list takes. The children are drawn for each item. */
export interface LayoutProps extends ViewProps {
  data: readonly unknown[];
}

const isOfView = /^(accessib\w+|aria-.+|dataSet|nativeID|role)$/;

/** A document may also hold what it has set for another layout. A list that took it could stay empty. */
export const propsOfView = (props: ViewProps): ViewProps =>
  Object.fromEntries(Object.entries(props).filter(([name]) => isOfView.test(name)));
