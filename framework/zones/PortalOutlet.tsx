import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

interface PortalOutletProps extends ViewProps {
  /** The app's part of this name, laid in by whoever shows the screen. */
  PortalComponent?: ComponentType;
}

/** A place that a screen of the builder keeps for a part of the app around it. */
export const PortalOutlet = ({ PortalComponent, style, nativeID }: PortalOutletProps) => (
  <View nativeID={nativeID} style={style}>
    {PortalComponent && <PortalComponent />}
  </View>
);
