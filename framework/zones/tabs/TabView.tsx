/*
 * Gives a tab the width its container measured, so that shifting by whole widths brings exactly
 * one into view. The style comes after the props and replaces the caller's, margins included.
 */
import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import { withAnchor } from '@framework/zones/plain/with-anchor';
import { type ComponentProps, useMemo } from 'react';
import { View } from 'react-native';
import { useTabContext } from './tab-context';

const AnchoredView = withAnchor(View);

/** One of the tabs, as wide as what shows them. */
function BaseTabView(props: ComponentProps<typeof AnchoredView>) {
  const { oneTabWidth } = useTabContext();
  const style = useMemo(() => ({ width: oneTabWidth }), [oneTabWidth]);
  return <AnchoredView {...props} style={style} />;
}

export const TabView = pipe(BaseTabView, withConditional());
