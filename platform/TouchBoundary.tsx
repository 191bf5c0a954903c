import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { leaveBreadcrumb } from './breadcrumbs';

interface TouchBoundaryProps {
  label: string;
  /** Without one the boundary fills the place that it is in, as a screen does. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A later crash report tells of the touches inside it, under its label. */
export function TouchBoundary({ label, style = styles.fill, children }: TouchBoundaryProps) {
  // Asked first whatever then takes the touch, and never takes it itself.
  const listen = () => {
    leaveBreadcrumb(label);
    return false;
  };
  return (
    <View style={style} onStartShouldSetResponderCapture={listen}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
