import { notifyError, notifySuccess } from '@platform/haptics';
import { logError } from '@src/common/log-error';
import { getLabel } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fonts, palette } from '@src/theme';
import { Loader, type LoaderProps } from '@src/widgets/Loader';
import { memo, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

export enum CTAButtonTypes {
  primary,
  secondary,
  wishlist,
  apple,
  paypal,
  empty,
  underline,
}

interface Content {
  type?: CTAButtonTypes;
  /** The label, in one of three ways. */
  text?: string;
  children?: string;
  title?: string;
  /** In place of the left icon. Only the primary button draws it. */
  showLockIcon?: boolean;
  leftIcon?: ImageSourcePropType;
  leftIconStyles?: StyleProp<ImageStyle>;
  rightIcon?: ImageSourcePropType;
  rightIconStyles?: StyleProp<ImageStyle>;
  /** Fills the heart of the wishlist button. */
  wishlistSuccess?: boolean;
  styleText?: StyleProp<TextStyle>;
}

interface CTAButtonProps extends Content, LoaderProps {
  /** May return a promise. The spinner doesn't wait for it: `forceLoading` is for that. */
  handleOnPress?: () => unknown;
  disabled?: boolean;
  /** Shows the spinner for `minLoading` milliseconds after a press. While it shows, the button is disabled. */
  enableLoading?: boolean;
  minLoading?: number;
  /** Without `minLoading`: whether the spinner stays after a press. */
  loading?: boolean;
  /** Shows the spinner whatever was pressed. */
  forceLoading?: boolean;
  /** The shopper feels how the promise of `handleOnPress` ended. */
  useHaptics?: boolean;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  accessibilityLabel?: string;
  touchableOpacityProps?: TouchableProps;
}

const { primary, secondary, wishlist, apple, paypal, empty, underline } = CTAButtonTypes;

/** The app's call to action: a bar across its place. */
export const CTAButton = memo(function CTAButton({
  handleOnPress,
  disabled = false,
  enableLoading = false,
  minLoading,
  loading = false,
  forceLoading = false,
  useHaptics = false,
  typeSpinner,
  customIconSpinner = assetsImages.loaderWhite,
  style,
  activeOpacity,
  accessibilityLabel,
  touchableOpacityProps,
  ...content
}: CTAButtonProps) {
  const { type = primary } = content;
  const [isPressed, setPressed] = useState(false);
  const isLoading = forceLoading || (enableLoading && isPressed);

  const press = () => {
    setPressed(true);
    if (!handleOnPress) return;
    setTimeout(() => setPressed(minLoading === undefined && loading), minLoading);
    const action = handleOnPress();
    if (action) void follow(action, useHaptics);
  };

  return (
    <Touchable
      {...touchableOpacityProps}
      aria-label={accessibilityLabel ?? labelOf(content)}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      activeOpacity={activeOpacity || undefined}
      style={[styles.bar, bars[type], style, type === underline && styles.bare]}
      onPress={press}
    >
      {isLoading ? (
        <Loader typeSpinner={typeSpinner} customIconSpinner={customIconSpinner} />
      ) : (
        drawContent(content)
      )}
    </Touchable>
  );
});

async function follow(action: unknown, useHaptics: boolean) {
  let notify = notifySuccess;
  try {
    await action;
  } catch (error) {
    logError(error);
    notify = notifyError;
  }
  if (useHaptics) await notify().catch(logError);
}

/** Only an underlined button may be without one. */
const labelOf = ({ type, ...texts }: Content) =>
  getLabel(texts) || (type === underline ? '' : TLi18n.string(keys.CTAButton.submit));

const drawPicture = (source?: ImageSourcePropType, style?: StyleProp<ImageStyle>) =>
  source && <Image source={source} style={style} />;

function drawContent({ type = primary, ...props }: Content) {
  const { showLockIcon, leftIcon, leftIconStyles, rightIcon, rightIconStyles, styleText } = props;
  const label = labelOf({ type, ...props });
  switch (type) {
    case apple:
      return drawPicture(assetsImages.applePay);
    case paypal:
      return drawPicture(assetsImages.paypal);
    case empty:
      return null;
    case wishlist:
      return (
        <>
          {drawPicture(props.wishlistSuccess ? assetsImages.heartBlack : assetsImages.heart, styles.heart)}
          <Text style={[styles.label, styleText, styles.darkLabel]}>{label}</Text>
        </>
      );
    case underline:
      return (
        <>
          {drawPicture(leftIcon, leftIconStyles)}
          <Text style={[styles.underlined, styleText]}>{label}</Text>
          {drawPicture(rightIcon, rightIconStyles)}
        </>
      );
    default:
      return (
        <>
          {showLockIcon
            ? type === primary && drawPicture(assetsImages.lock)
            : drawPicture(leftIcon, leftIconStyles)}
          <Text style={[styles.label, type === secondary && styles.darkLabel, styleText]}>{label}</Text>
          {drawPicture(rightIcon, rightIconStyles)}
        </>
      );
  }
}

const fill = (backgroundColor: string, borderColor = backgroundColor): ViewStyle => ({
  backgroundColor,
  borderColor,
});

const bars: Record<CTAButtonTypes, ViewStyle> = {
  [primary]: fill(palette.buttonPrimary),
  [secondary]: fill(palette.buttonSecondary, palette.buttonBorderSecondary),
  [wishlist]: fill(palette.systemBackgroundPrimary, palette.buttonBorderSecondary),
  [apple]: fill(palette.systemBackgroundPrimary, '#000'),
  [paypal]: fill('#0871BB'),
  [empty]: fill('#6B6B6B'),
  [underline]: {},
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 55,
    borderWidth: 1,
  },
  bare: { backgroundColor: 'transparent', borderColor: 'transparent', borderWidth: 0 },
  label: {
    flexShrink: 1,
    marginHorizontal: 8,
    color: palette.textButtonLabelPrimary,
    fontFamily: fonts.bebasNeue,
    fontSize: 18,
    fontWeight: '400',
    lineHeight: 22,
    letterSpacing: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  darkLabel: { color: palette.textPrimary },
  underlined: {
    flexShrink: 1,
    fontFamily: fonts.gotham,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
  heart: { width: 22, height: 20 },
});
