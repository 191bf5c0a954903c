import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import { withAnchor } from '@framework/zones/plain/with-anchor';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useTabContext } from './tab-context';

const AnchoredView = withAnchor(View);

/** One of the tabs, as wide as what shows them. */
const BaseTabView = (props: ComponentProps<typeof AnchoredView>) => (
  <AnchoredView {...props} style={{ width: useTabContext().oneTabWidth }} />
);

export const TabView = pipe(BaseTabView, withConditional());
