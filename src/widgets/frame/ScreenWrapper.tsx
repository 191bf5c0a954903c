import type { ComponentProps, ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

interface ScreenWrapperProps {
  children?: ReactNode;
  /** Of the outer view. */
  screenStyle?: StyleProp<ViewStyle>;
  /** Of the inner container. */
  style?: StyleProp<ViewStyle>;
  needInSafeArea?: boolean;
  /** Stands above the content and never scrolls. */
  fixedComponentTop?: ReactNode;
  scroll?: boolean;
  scrollViewProps?: ComponentProps<typeof Animated.ScrollView>;
  keyboardAvoidingViewProps?: ComponentProps<typeof KeyboardAvoidingView>;
}

/** The common frame of the screens: clear of notch and keyboard, scrolling where that is asked for. */
export function ScreenWrapper({
  children,
  screenStyle,
  style,
  needInSafeArea = false,
  fixedComponentTop,
  scroll = false,
  scrollViewProps,
  keyboardAvoidingViewProps,
}: ScreenWrapperProps) {
  const { bottom } = useSafeAreaInsets();
  const Container = needInSafeArea ? SafeAreaView : View;
  const { keyboardVerticalOffset = 0, ...keyboardProps } = keyboardAvoidingViewProps ?? {};
  const isRaised = needInSafeArea && keyboardVerticalOffset > 0;
  return (
    <View style={[styles.fill, screenStyle]}>
      <Container style={[styles.fill, style]}>
        {fixedComponentTop}
        <KeyboardAvoidingView
          behavior={Platform.OS === 'ios' ? 'padding' : undefined}
          style={styles.fill}
          {...keyboardProps}
          keyboardVerticalOffset={keyboardVerticalOffset + (isRaised ? bottom : 0)}
        >
          {scroll ? (
            <Animated.ScrollView
              {...scrollViewProps}
              // What stands for the content, such as a spinner, finds the middle of the screen.
              contentContainerStyle={[styles.grow, scrollViewProps?.contentContainerStyle]}
              // A tap on a control acts while the keyboard is up.
              keyboardShouldPersistTaps="always"
            >
              {children}
            </Animated.ScrollView>
          ) : (
            children
          )}
        </KeyboardAvoidingView>
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1 } });
