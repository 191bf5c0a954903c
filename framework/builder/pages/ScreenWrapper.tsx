import { ScreenFrame } from '@framework/components/ScreenFrame';
import { PullToRefresh } from '@framework/components/scrolling/PullToRefresh';
import { AnchorProvider } from '@framework/zones/AnchorProvider';
import { type ComponentRef, type ReactNode, useRef } from 'react';
import {
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface ScreenWrapperProps {
  children?: ReactNode;
  safeArea?: boolean;
  scroll?: boolean;
  /** Of what scrolls, or of what stands there instead. */
  containerProps?: ScrollViewProps;
  style?: StyleProp<ViewStyle>;
  /** Runs when the page is pulled down. */
  refreshControl?: () => void;
  refreshLoading?: boolean;
}

/** The frame of a published screen, which its root component sets. */
export function ScreenWrapper({
  children,
  safeArea = true,
  scroll = true,
  containerProps,
  style,
  refreshControl,
  refreshLoading = false,
}: ScreenWrapperProps) {
  const rootRef = useRef<ComponentRef<typeof ScrollView>>(null);
  if (!scroll) {
    return (
      <ScreenFrame isInSafeArea={safeArea} style={style}>
        <View {...containerProps} style={[styles.fill, containerProps?.contentContainerStyle]}>
          {children}
        </View>
      </ScreenFrame>
    );
  }
  const refresh = refreshControl && <PullToRefresh refreshing={refreshLoading} onRefresh={refreshControl} />;
  return (
    <ScreenFrame
      scroll
      isInSafeArea={safeArea}
      style={style}
      // A page of texts alone can be scrolled by the keyboard, too.
      scrollViewProps={{ tabIndex: 0, ...containerProps, refreshControl: refresh, ref: rootRef }}
    >
      <AnchorProvider rootRef={rootRef}>{children}</AnchorProvider>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
