import { ScreenFrame, type ScreenFrameProps } from '@framework/components/ScreenFrame';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ScreenWrapperProps extends Pick<ScreenFrameProps, 'children' | 'scroll' | 'scrollViewProps'> {
  /** Of the outer view. */
  screenStyle?: StyleProp<ViewStyle>;
  /** Of the inner container. */
  style?: StyleProp<ViewStyle>;
  needInSafeArea?: boolean;
  /** Stands above the content and never scrolls. */
  fixedComponentTop?: ReactNode;
}

/** The common frame of the screens. */
export const ScreenWrapper = ({
  screenStyle,
  needInSafeArea,
  fixedComponentTop,
  ...frame
}: ScreenWrapperProps) => (
  <View style={[styles.fill, screenStyle]}>
    <ScreenFrame {...frame} isInSafeArea={needInSafeArea} top={fixedComponentTop} />
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
