/*
 * Draws the content of a toast as one alert: a row of icon, message, close button and wishlist
 * button, over the colour of its type or over a picture. It doesn't take itself off the screen. A
 * press calls `onClose`, so the caller must wire that to whatever dismisses the toast, as `Toast`
 * does when it hands its `close` to the content function.
 */
import { fillingPicture } from '@framework/components/filling-picture';
import { useAnnouncement } from '@framework/components/use-announcement';
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme/fonts';
import { assetsImages } from '@src/theme/images';
import palette from '@src/theme/palette';
import { HIT_SLOP } from '@src/theme/sizes';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ToastStatusBar } from './ToastStatusBar';

/**
 * The keys are also the allowed values of `type`, so a colour added here widens that prop by
 * itself.
 */
const typeColors = {
  ERROR: palette.systemBackgroundError,
  SUCCESS: palette.textSuccess,
  INFO: palette.systemBackgroundPopover,
};

export interface ToastBannerProps {
  message?: string;
  type?: keyof typeof typeColors;
  /** Drawn in place of the type's colour. */
  background?: ImageSourcePropType;
  /**
   * Comes last in the list of styles, so it wins over the banner's own text styles.
   */
  messageStyle?: StyleProp<TextStyle>;
  /**
   * Goes on the whole row, so it moves the icon and the buttons as well as the message.
   */
  messageContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Gets no size from the banner. A picture from the network needs one in `leftIconStyle` to be
   * seen.
   */
  leftIcon?: ImageSourcePropType;
  leftIconStyle?: StyleProp<ImageStyle>;
  /**
   * Shown unless this is false. Without `onClose` the button is still drawn, but a press does
   * nothing.
   */
  showClose?: boolean;
  /** Drawn in place of the close picture. */
  customClose?: ReactNode;
  onClose?: () => void;
  /** Offers the way to the wishlist, which also closes the toast. */
  showTextCTA?: boolean;
  onAction?: () => void;
}

const dimWhilePressed = ({ pressed }: { pressed: boolean }) => ({ opacity: pressed ? 0.7 : 1 });

/** The usual content of a toast: a coloured bar with a message. */
export function ToastBanner({
  message,
  type = 'INFO',
  background,
  messageStyle,
  messageContainerStyle,
  leftIcon,
  leftIconStyle,
  showClose = true,
  customClose,
  onClose,
  showTextCTA = false,
  onAction,
}: ToastBannerProps) {
  useAnnouncement(message);

  return (
    <View role="alert" style={[styles.banner, !background && { backgroundColor: typeColors[type] }]}>
      <ToastStatusBar />
      {background && <Image source={background} style={styles.background} />}
      <View style={[styles.row, messageContainerStyle]}>
        {leftIcon && <Image source={leftIcon} style={leftIconStyle} />}
        <Text style={[styles.text, styles.message, messageStyle]}>{message}</Text>
        {showClose && (
          <Pressable
            role="button"
            aria-label={TLi18n.string(keys.tessel.selector.close)}
            hitSlop={HIT_SLOP}
            style={dimWhilePressed}
            onPress={onClose}
          >
            {customClose ?? <Image source={assetsImages.whiteClose} style={styles.close} />}
          </Pressable>
        )}
        {showTextCTA && (
          <Pressable
            role="button"
            hitSlop={HIT_SLOP}
            style={dimWhilePressed}
            onPress={() => {
              // The action runs first and isn't awaited. If it throws, `onClose` isn't reached and
              // this press doesn't close the toast.
              onAction?.();
              onClose?.();
            }}
          >
            <Text style={styles.text}>View Wishlist</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * The blue of `banner` counts only when a `background` is given. Otherwise the type's colour
 * follows it in the list of styles and replaces it.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 64,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: palette.accessoryBlue,
  },
  background: fillingPicture,
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  message: { flex: 1 },
  text: {
    color: palette.white,
    fontFamily: fonts.ghotamMedium,
    fontWeight: '500',
    lineHeight: 20,
    letterSpacing: 0.25,
  },
  close: { width: 16, height: 16 },
});
