import { pipe } from '@framework/cellary/functions';
import { withConditional, withDataText } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useAnchorRef } from '@framework/zones/use-anchors';
import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

interface PortalOutletProps extends ViewProps {
  name?: string;
  /** The app's part of this name, laid in by whoever shows the screen. */
  PortalComponent?: ComponentType;
}

const BasePortalOutlet = ({ name, PortalComponent, ...view }: PortalOutletProps) => (
  <View {...view} ref={useAnchorRef(view.nativeID)}>
    {PortalComponent && <PortalComponent />}
  </View>
);

/** A place that a screen of the builder keeps for a part of the app around it. */
export const PortalOutlet = pipe(BasePortalOutlet, withMediaQuery, withConditional(), withDataText('name'));
