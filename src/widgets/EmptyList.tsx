/*
 * Shows a text and a button in a box laid over a picture. A press on the button hands the shop's
 * root path to the function from useOpen; the caller supplies only the words, the picture and, if
 * needed, a style for the box.
 */
import { fillingPicture } from '@framework/components/filling-picture';
import { shopPaths } from '@src/common/paths';
import { fonts, palette } from '@src/theme';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { BrandText } from './BrandText';
import { CTAButton, CTAButtonTypes } from './buttons/CTAButton';
import { useOpen } from './frame/use-open';

interface EmptyListProps {
  text: string;
  buttonText: string;
  /** Lies behind them. */
  picture: ImageSourcePropType;
  boxStyle?: StyleProp<ViewStyle>;
}

/** Stands in the place of what a customer hasn't got yet, and leads to the shop. */
export function EmptyList({ text, buttonText, picture, boxStyle }: EmptyListProps) {
  const open = useOpen();
  return (
    <View style={styles.container}>
      <Image source={picture} style={styles.picture} />
      <View style={[styles.box, boxStyle]}>
        <BrandText style={styles.text}>{text}</BrandText>
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={buttonText}
          style={styles.button}
          handleOnPress={() => open(shopPaths.root)}
        />
      </View>
    </View>
  );
}

/**
 * The picture is rendered before the box, so the box is painted on top. With the height fixed at
 * 400 and vertical margins of 30, the box has 340 points before it outgrows the container.
 */
const styles = StyleSheet.create({
  container: { height: 400 },
  picture: fillingPicture,
  box: {
    marginVertical: 30,
    marginHorizontal: 20,
    paddingVertical: 50,
    paddingHorizontal: 40,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  text: { fontFamily: fonts.bebasNeue, fontSize: 28, textAlign: 'center', textTransform: 'uppercase' },
  button: { marginVertical: 30, marginHorizontal: 20 },
});
