import { dismissOverlay, registerComponent, showOverlay } from '@platform/navigation';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import { type ReactNode, useCallback, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ToastBanner, type ToastBannerProps } from './ToastBanner';
import { useToastPlace } from './toast-stack';

export const TOAST_COMPONENT_NAME = 'TOAST';

const DEFAULT_DURATION_MS = 3000;

interface ToastConfig {
  /** In milliseconds; null keeps the toast until it is closed. */
  duration?: number | null;
  /** With a distance from the bottom the toast stands there, else at the top. */
  style?: StyleProp<ViewStyle>;
  /** Handed to the content. */
  action?: () => void;
}

type ToastContent = (close: () => void, action?: () => void) => ReactNode;

interface ToastProps {
  componentId: string;
  children: ToastContent;
  config?: ToastConfig;
}

/** A short notice above whatever is on the screen, clear of those already there. It closes by itself. */
export function Toast({ componentId, children, config = {} }: ToastProps) {
  const { duration, style, action } = config;
  const edge = StyleSheet.flatten(style)?.bottom === undefined ? 'top' : 'bottom';
  const { offset, measure } = useToastPlace(componentId, edge);
  const close = useCallback(() => {
    dismissOverlay(componentId).catch(logError);
  }, [componentId]);

  useEffect(() => {
    if (duration === null) return;
    const timer = setTimeout(close, duration || DEFAULT_DURATION_MS);
    return () => clearTimeout(timer);
  }, [duration, close]);

  const place = edge === 'top' ? [styles.top, { marginTop: offset }] : { marginBottom: offset };
  return (
    <View style={[styles.toast, place, style]} onLayout={measure}>
      {children(close, action)}
    </View>
  );
}

/** Gives what closes it before its time. */
Toast.show = (children: ToastContent, config?: ToastConfig): (() => void) => {
  const shown = showOverlay({
    name: TOAST_COMPONENT_NAME,
    passProps: { children, config },
    options: {
      layout: { componentBackgroundColor: 'transparent' },
      overlay: { interceptTouchOutside: false },
    },
  });
  shown.catch(logError);
  // It may be gone already.
  return () => void shown.then(dismissOverlay).catch(noop);
};

const styles = StyleSheet.create({
  // Touches beside the content belong to the screen below. Browsers take this from a style sheet only.
  toast: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  // Below the phone's status bar.
  top: { top: 40 },
});

export const registerToast = () => registerComponent(TOAST_COMPONENT_NAME, () => Toast);

/** The usual content, made of what the content function is given. */
export const toastMessage = (props: ToastBannerProps) => <ToastBanner {...props} />;
