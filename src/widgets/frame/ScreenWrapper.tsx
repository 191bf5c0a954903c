import { ScreenFrame, type ScreenFrameProps } from '@framework/components/ScreenFrame';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface ScreenWrapperProps extends Pick<ScreenFrameProps, 'children' | 'scroll' | 'scrollViewProps'> {
  /** Of the outer view. */
  screenStyle?: StyleProp<ViewStyle>;
  /** Of the inner container. */
  style?: StyleProp<ViewStyle>;
  needInSafeArea?: boolean;
  /** Stands above the content and never scrolls. */
  fixedComponentTop?: ReactNode;
  keyboardAvoidingViewProps?: ScreenFrameProps['keyboardProps'];
}

/** The common frame of the screens. */
export function ScreenWrapper({
  screenStyle,
  needInSafeArea = false,
  fixedComponentTop,
  keyboardAvoidingViewProps,
  ...frame
}: ScreenWrapperProps) {
  const { bottom } = useSafeAreaInsets();
  const { keyboardVerticalOffset = 0, ...keyboardProps } = keyboardAvoidingViewProps ?? {};
  const isRaised = needInSafeArea && keyboardVerticalOffset > 0;
  return (
    <View style={[styles.fill, screenStyle]}>
      <ScreenFrame
        {...frame}
        isInSafeArea={needInSafeArea}
        top={fixedComponentTop}
        keyboardProps={{
          ...keyboardProps,
          keyboardVerticalOffset: keyboardVerticalOffset + (isRaised ? bottom : 0),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
