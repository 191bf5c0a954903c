import { Modal, type ModalProps } from '@framework/components/layers/Modal';
import { useAnnouncement } from '@framework/components/use-announcement';
import { useAppWindow } from '@platform/app-window';
import { keys, TLi18n } from '@src/i18n';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, PanResponder, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { draggedStyle } from './dragged-style';

interface AnimatedSwipeHalfModalProps extends Pick<ModalProps, 'aria-label'> {
  visible: boolean;
  /** The shopper has sent the sheet away. One that stays visible comes back. */
  onRequestClose: () => void;
  /** Of the sheet. */
  containerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Points per millisecond. */
const FLICK = 2;

const slideTo = (offset: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(offset, { toValue, duration, useNativeDriver: false });

const slideIn = (offset: Animated.Value) => slideTo(offset, 0, 300);

/** A sheet that comes from below and follows the finger. A quick flick down sends it away, a slow drag doesn't. */
export function AnimatedSwipeHalfModal({
  visible,
  onRequestClose,
  containerStyles,
  children,
  ...label
}: AnimatedSwipeHalfModalProps) {
  const { height } = useAppWindow();
  const [isLeaving, setLeaving] = useState(false);
  /** How far the sheet is below its resting place. */
  const [offset] = useState(() => new Animated.Value(height));
  const [pan] = useState(() => {
    const rest = () => slideIn(offset).start();
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_, { dy }) => offset.setValue(dy),
      onPanResponderRelease: (_, { dy, vy }) => (dy > 0 && vy > FLICK ? setLeaving(true) : rest()),
      onPanResponderTerminate: rest,
    });
  });

  // The sheet may be gone before a screen reader has come to its text.
  useAnnouncement(visible ? label['aria-label'] : undefined);

  const close = useEffectEvent(onRequestClose);
  useEffect(() => {
    if (!visible) return;
    if (!isLeaving) {
      slideIn(offset).start();
      return;
    }
    const slideOut = slideTo(offset, height, 500);
    slideOut.start(({ finished }) => {
      setLeaving(false);
      if (finished) close();
    });
    // The owner may close the sheet before it is gone, and open it again.
    return () => slideOut.stop();
  }, [visible, isLeaving, offset, height]);

  const translateY = offset.interpolate({ inputRange: [-1, 0, 1], outputRange: [0, 0, 1] });
  const leave = () => setLeaving(true);
  return (
    <Modal {...label} visible={visible} transparent animationType="none" onRequestClose={leave}>
      <Pressable
        role="button"
        aria-label={TLi18n.string(keys.modal.accessibilityLabel)}
        style={styles.backdrop}
        onPress={leave}
      />
      <Animated.View
        {...pan.panHandlers}
        style={[styles.sheet, draggedStyle, containerStyles, { transform: [{ translateY }] }]}
      >
        {children}
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  sheet: { marginTop: 'auto' },
});
