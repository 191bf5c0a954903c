import { dismissOverlay, registerComponent, showOverlay } from '@platform/navigation';
import { logError } from '@src/common/log-error';
import { type ReactNode, useCallback, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ToastBanner, type ToastBannerProps } from './ToastBanner';

export const TOAST_COMPONENT_NAME = 'TOAST';

const DEFAULT_DURATION_MS = 3000;
/** From the top of one toast to the top of the next. */
const STEP = 72;

interface ToastConfig {
  /** In milliseconds; null keeps the toast until it is closed. */
  duration?: number | null;
  style?: StyleProp<ViewStyle>;
  /** Handed to the content. */
  action?: () => void;
}

type ToastContent = (close: () => void, action?: () => void) => ReactNode;

interface ToastProps {
  componentId: string;
  place: number;
  children: ToastContent;
  config?: ToastConfig;
}

/** The places taken, counted from the top of the screen. */
const taken = new Set<number>();

function takePlace() {
  let place = 0;
  while (taken.has(place)) place += 1;
  taken.add(place);
  return place;
}

/** A short notice above whatever is on the screen, below those already there. It closes by itself. */
export function Toast({ componentId, place, children, config = {} }: ToastProps) {
  const { duration, style, action } = config;
  const close = useCallback(() => {
    dismissOverlay(componentId).catch(logError);
  }, [componentId]);

  useEffect(() => {
    if (duration === null) return;
    const timer = setTimeout(close, duration || DEFAULT_DURATION_MS);
    return () => clearTimeout(timer);
  }, [duration, close]);

  useEffect(() => () => void taken.delete(place), [place]);

  return <View style={[styles.toast, { top: place * STEP }, style]}>{children(close, action)}</View>;
}

Toast.show = (children: ToastContent, config?: ToastConfig) => {
  showOverlay({
    name: TOAST_COMPONENT_NAME,
    passProps: { children, config, place: takePlace() },
    options: {
      layout: { componentBackgroundColor: 'transparent' },
      overlay: { interceptTouchOutside: false },
    },
  }).catch(logError);
};

const styles = StyleSheet.create({
  // Touches beside the content belong to the screen below. Browsers take this from a style sheet only.
  toast: { pointerEvents: 'box-none' },
});

export const registerToast = () => registerComponent(TOAST_COMPONENT_NAME, () => Toast);

/** The usual content, made of what the content function is given. */
export const toastMessage = (props: ToastBannerProps) => <ToastBanner {...props} />;
