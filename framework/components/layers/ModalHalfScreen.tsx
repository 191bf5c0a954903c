import { type AppWindow, useAppWindow } from '@platform/app-window';
import { useBottomInset } from '@platform/bottom-inset';
import { type ReactNode, useEffect, useState } from 'react';
import {
  type AccessibilityRole,
  Animated,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Modal, type ModalProps } from './Modal';

export enum ModalHalfScreenPosition {
  Top = 'top',
  Center = 'center',
  Bottom = 'bottom',
}

export interface ModalHalfScreenProps extends Pick<ModalProps, 'onShow' | 'aria-label'> {
  /** The sheet doesn't close by itself: its owner takes this back. */
  visible?: boolean;
  /** Called by a press beside the sheet and by the system's way back. */
  onRequestClose?: () => void;
  /**
   * Half the window without it, and after the device was turned. At the bottom, the system's own strip comes on top of it.
   */
  height?: number;
  position?: `${ModalHalfScreenPosition}`;
  /** Of the sheet. */
  containerStyle?: StyleProp<ViewStyle>;
  backgroundAccessibilityLabel?: string;
  backgroundAccessibilityTraits?: AccessibilityRole | null;
  children?: ReactNode;
}

const STATUS_BAR_HEIGHT = initialWindowMetrics?.insets.top ?? 0;

/** How long the sheet may slide out before the layer around it fades, in milliseconds. */
const SLIDE_OUT_TIME = 100;

/** Where the sheet rests, and from which distance it comes. */
function place(
  position: `${ModalHalfScreenPosition}`,
  height: number,
  windowHeight: number,
  bottomInset: number,
) {
  if (position === 'top') return { rest: { top: STATUS_BAR_HEIGHT, height }, from: -height };
  if (position === 'center') return { rest: { top: (windowHeight - height) / 2, height }, from: -height };
  const whole = height + bottomInset;
  // Without a strip, a padding that the owner has set on all sides counts.
  return { rest: { bottom: 0, height: whole, paddingBottom: bottomInset || undefined }, from: whole };
}

/** The height that was asked for, until the device is turned or another is asked for. */
function useSheetHeight(height: number | undefined, window: AppWindow): number {
  const [known, setKnown] = useState({ height, width: window.width, wanted: height });
  if (height !== known.height || window.width !== known.width) {
    setKnown({ height, width: window.width, wanted: height === known.height ? undefined : height });
  }
  return known.wanted || window.height / 2;
}

/** A sheet that slides in over the dimmed screen. */
export function ModalHalfScreen({
  visible = false,
  height: wantedHeight,
  position = 'bottom',
  containerStyle,
  backgroundAccessibilityLabel = 'Close the modal!',
  backgroundAccessibilityTraits = 'button',
  onRequestClose,
  children,
  ...layerProps
}: ModalHalfScreenProps) {
  const window = useAppWindow();
  const bottomInset = useBottomInset();
  const height = useSheetHeight(wantedHeight, window);
  const [isLayerShown, setLayerShown] = useState(visible);
  if (visible && !isLayerShown) setLayerShown(true);

  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(offset, { toValue: visible ? 1 : 0, bounciness: 0, useNativeDriver: false }).start();
    if (visible) return;
    const timer = setTimeout(() => setLayerShown(false), SLIDE_OUT_TIME);
    return () => clearTimeout(timer);
  }, [visible, offset]);

  const { rest, from } = place(position, height, window.height, bottomInset);
  const translateY = offset.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  return (
    <Modal
      {...layerProps}
      visible={isLayerShown}
      transparent
      animationType="fade"
      onRequestClose={onRequestClose}
    >
      <TouchableWithoutFeedback
        accessibilityLabel={backgroundAccessibilityLabel}
        accessibilityRole={backgroundAccessibilityTraits ?? undefined}
        onPress={onRequestClose}
      >
        <View style={styles.background} />
      </TouchableWithoutFeedback>
      <Animated.View style={[styles.sheet, { transform: [{ translateY }] }, rest, containerStyle]}>
        {children}
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.5)' },
  sheet: { position: 'absolute', width: '100%', backgroundColor: 'white' },
});
