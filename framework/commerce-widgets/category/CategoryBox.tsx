import type { CommerceCategory } from '@framework/commerce/records';
import { memo } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableHighlight,
  View,
  type ViewStyle,
} from 'react-native';

/** A category, with how it is drawn. All of it is given back on a press. */
export interface CategoryBoxProps extends Partial<Omit<CommerceCategory, 'image'>> {
  image?: ImageSourcePropType;
  showImage?: boolean;
  onPress?: (category: CategoryBoxProps) => void;
  /** Colour of the tile while it is pressed. */
  underlayColor?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** The picture has no size of its own. */
  imageStyle?: StyleProp<ImageStyle>;
}

/** A category as a tile: its picture over its title. */
export const CategoryBox = memo(function CategoryBox(props: CategoryBoxProps) {
  const {
    title,
    image,
    showImage = true,
    onPress,
    underlayColor = '#eee',
    style,
    titleStyle,
    imageStyle,
  } = props;
  return (
    <TouchableHighlight
      accessibilityRole="button"
      underlayColor={underlayColor}
      onPress={() => onPress?.(props)}
      style={[CategoryBoxStyles.boxOuter, style]}
    >
      <View style={CategoryBoxStyles.boxInner}>
        {showImage && image && <Image source={image} style={imageStyle} />}
        <Text style={[CategoryBoxStyles.boxText, styles.title, titleStyle]}>{title}</Text>
      </View>
    </TouchableHighlight>
  );
});

export const CategoryBoxStyles = StyleSheet.create({
  boxOuter: { padding: 10, backgroundColor: '#fff' },
  boxInner: { alignItems: 'center' },
  boxText: { fontSize: 15, fontWeight: '500' },
});

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
