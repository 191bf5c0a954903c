import { keys, TLi18n } from '@src/i18n';
import { assetsImages, type ImageName, CarouselHeaderStyles as styles } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Image, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';

interface CarouselHeaderProps {
  text: string;
  /** Without it there is no "View All". */
  onViewAllPress?: () => void;
  /** Stands after it. */
  arrow?: ImageName;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The title of a shelf of products, pictures or categories. */
export const CarouselHeader = ({
  text,
  onViewAllPress,
  arrow = 'wishlistArrow',
  style,
  textStyle,
}: CarouselHeaderProps) => (
  <View style={[styles.container, style]}>
    <Text role="heading" style={[styles.carouselHeaderTitle, { flexShrink: 1 }, textStyle]}>
      {text}
    </Text>
    {onViewAllPress && (
      <Touchable style={styles.viewAllContainer} onPress={onViewAllPress}>
        <Text style={styles.viewAllText}>{TLi18n.string(keys.ymal.viewAll)}</Text>
        <Image source={assetsImages[arrow]} />
      </Touchable>
    )}
  </View>
);
