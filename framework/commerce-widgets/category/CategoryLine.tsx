import type { CommerceCategory } from '@framework/commerce/records';
import { TouchableHighlightLink } from '@framework/components/buttons/link-touchables';
import { memo, type ReactNode } from 'react';
import {
  type AccessibilityRole,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

/** A category, with how it is drawn. All of it is given back on a press. */
export interface CategoryLineProps extends Partial<Omit<CommerceCategory, 'image'>> {
  href?: string;
  onPress?: (category: CategoryLineProps) => void;
  image?: ImageSourcePropType;
  showImage?: boolean;
  /** A picture at the end of the row. */
  accessorySrc?: ImageSourcePropType;
  showAccessory?: boolean;
  /** Drawn after that picture. */
  renderAccessory?: () => ReactNode;
  /** Colour of the row while it is pressed. */
  underlayColor?: string;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  accessoryStyle?: StyleProp<ImageStyle>;
}

/** A category as a row across the screen. */
export const CategoryLine = memo(function CategoryLine(props: CategoryLineProps) {
  const { title, image, showImage = true, accessorySrc, showAccessory = true } = props;
  return (
    <TouchableHighlightLink
      href={props.href}
      accessibilityLabel={props.accessibilityLabel || title}
      accessibilityRole={props.accessibilityRole || 'link'}
      underlayColor={props.underlayColor || '#eee'}
      onPress={() => props.onPress?.(props)}
      style={[CategoryLineStyles.container, props.style]}
    >
      <View style={CategoryLineStyles.rowInner}>
        {showImage && image && <Image source={image} style={props.imageStyle} />}
        <Text style={[CategoryLineStyles.buttonText, props.titleStyle]}>{title}</Text>
        {showAccessory && accessorySrc && (
          <Image
            source={accessorySrc}
            resizeMode="contain"
            style={[styles.accessory, props.accessoryStyle]}
          />
        )}
        {props.renderAccessory?.()}
      </View>
    </TouchableHighlightLink>
  );
});

export const CategoryLineStyles = StyleSheet.create({
  container: {
    padding: 10,
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#cdcdcd',
  },
  rowInner: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  buttonText: { flex: 1, paddingLeft: 10, fontSize: 15, fontWeight: '500' },
});

const styles = StyleSheet.create({ accessory: { marginLeft: 10 } });
