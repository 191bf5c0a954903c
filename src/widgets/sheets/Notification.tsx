/*
 * Draws a coloured bar with a message, an icon for some types and a cross if asked for. It doesn't
 * hide itself: the cross and the timer both call onCloseHandler, and the owner then has to stop
 * drawing it. The message is also passed on to be announced if it is plain text.
 */
import { useAnnouncement } from '@framework/components/use-announcement';
import { assetsImages, fontFamily, palette } from '@src/theme';
import { CloseButton } from '@src/widgets/buttons/CloseButton';
import { type ReactNode, useEffect, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

export enum NotificationType {
  DEFAULT = 'default',
  SUCCESS = 'success',
  ERROR = 'error',
}

/**
 * The Record type asks for an entry for each type, so a new one needs its look here before the
 * code compiles. Without an icon the message stands alone.
 */
const looks: Record<NotificationType, { color: string; icon?: ImageSourcePropType }> = {
  [NotificationType.DEFAULT]: { color: palette.systemBackgroundPopover },
  [NotificationType.SUCCESS]: { color: palette.systemBackgroundPopover, icon: assetsImages.whiteCheck },
  [NotificationType.ERROR]: { color: palette.systemBackgroundError, icon: assetsImages.whiteError },
};

interface NotificationProps {
  /** The message. */
  children?: ReactNode;
  type?: NotificationType;
  /**
   * The cross also needs onCloseHandler; without it none is drawn.
   */
  showCloseIcon?: boolean;
  /** The banner stays until its owner takes it away, which is to happen here. */
  onCloseHandler?: () => void;
  /** Calls `onCloseHandler` by itself, `hidePopupTime` milliseconds after the banner came. */
  isTimer?: boolean;
  /**
   * Counts only together with isTimer, and only as it was on the first render.
   */
  hidePopupTime?: number;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A bar across the screen that says how something went. */
export function Notification({
  children,
  type = NotificationType.DEFAULT,
  showCloseIcon = false,
  onCloseHandler,
  isTimer = false,
  hidePopupTime = 4000,
  labelStyle,
  containerStyle,
}: NotificationProps) {
  // Drawing the banner anew must not start its time again.
  const [atFirst] = useState({ isTimer, hidePopupTime, onCloseHandler });
  useEffect(() => {
    if (!atFirst.isTimer) return;
    // Calls the handler of the first render, while the cross calls the current one. A handler that
    // relies on values from a later render would therefore see old ones from the timer.
    const timer = setTimeout(() => atFirst.onCloseHandler?.(), atFirst.hidePopupTime);
    return () => clearTimeout(timer);
  }, [atFirst]);

  // JSX such as "Saved {count}" gives an array and not a string, so a message built like that
  // isn't announced; a template string is.
  useAnnouncement(typeof children === 'string' ? children : undefined);

  const { color, icon } = looks[type];
  return (
    <View role="alert" style={[styles.banner, { backgroundColor: color }, containerStyle]}>
      {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      <Text style={[styles.message, showCloseIcon && styles.messageBesideCross, labelStyle]}>{children}</Text>
      {showCloseIcon && onCloseHandler && (
        <CloseButton icon="whiteClose" size={16} style={styles.cross} onPress={onCloseHandler} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  icon: { width: 22, height: 19, marginRight: 14 },
  message: {
    flexShrink: 1,
    color: palette.textNotification,
    fontFamily,
    fontSize: 14,
    fontWeight: '400',
    letterSpacing: 0.5,
  },
  messageBesideCross: { maxWidth: '80%' },
  cross: { position: 'absolute', top: 20, right: 20 },
});
