import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { View, type ViewProps } from 'react-native';

const BaseSerializableView = ({ collapsible, ...props }: ViewProps & { collapsible?: boolean }) => (
  <View {...props} collapsable={collapsible} ref={useAnchorRef(props.nativeID)} />
);

export const SerializableView = pipe(BaseSerializableView, withMediaQuery, withConditional());
