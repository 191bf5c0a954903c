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
import { SafeAreaView } from 'react-native-safe-area-context';

export interface ScreenFrameProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  isInSafeArea?: boolean;
  /** Stands above the content and never scrolls. */
  top?: ReactNode;
  scroll?: boolean;
  scrollViewProps?: ComponentProps<typeof Animated.ScrollView>;
  keyboardProps?: ComponentProps<typeof KeyboardAvoidingView>;
}

/** Keeps a screen clear of notch and keyboard, and lets it scroll where that is asked for. */
export function ScreenFrame({
  children,
  style,
  isInSafeArea = false,
  top,
  scroll = false,
  scrollViewProps,
  keyboardProps,
}: ScreenFrameProps) {
  const Container = isInSafeArea ? SafeAreaView : View;
  return (
    <Container style={[styles.fill, style]}>
      {top}
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
        style={styles.fill}
        {...keyboardProps}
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
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1 } });
