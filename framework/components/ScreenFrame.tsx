import { useBottomInset } from '@platform/bottom-inset';
import { type Scroller, useFieldInView } from '@platform/field-in-view';
import { useKeyboardRoom } from '@platform/keyboard-room';
import { useOpenEdges } from '@platform/open-edges';
import { type ComponentProps, type ReactNode, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

export interface ScreenFrameProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  isInSafeArea?: boolean;
  /** Stands above the content and never scrolls. */
  top?: ReactNode;
  scroll?: boolean;
  scrollViewProps?: Omit<ComponentProps<typeof Animated.ScrollView>, 'ref'> & { ref?: Scroller };
}

/** Keeps a screen clear of notch and keyboard, and lets it scroll where that is asked for. */
export function ScreenFrame({
  children,
  style,
  isInSafeArea = false,
  top,
  scroll = false,
  scrollViewProps,
}: ScreenFrameProps) {
  const Container = isInSafeArea ? SafeAreaView : View;
  const edges = useOpenEdges();
  const bottomInset = useBottomInset();
  const isRaised = isInSafeArea && edges.includes('bottom');
  const paddingBottom = Math.max(useKeyboardRoom() - (isRaised ? bottomInset : 0), 0);
  const ownScroller: Scroller = useRef(null);
  const scroller = scrollViewProps?.ref ?? ownScroller;
  useFieldInView(scroller, paddingBottom);
  return (
    <Container {...(isInSafeArea && { edges })} style={[styles.fill, style]}>
      {top}
      <View style={[styles.fill, { paddingBottom }]}>
        {scroll ? (
          <Animated.ScrollView
            {...scrollViewProps}
            ref={scroller}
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
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1 } });
