/*
 * Draws one product: its picture and, if it has a name, the name and price below. The height
 * follows from the width by `tileHeight`, which the loading boxes use too, so a tile takes the
 * place that was kept for it.
 */
import { fillingPicture } from '@framework/components/filling-picture';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { openLink } from '@framework/engagement/open-link';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ProductTileData } from './fetch-products';
import { TEXT_HEIGHT, tileHeight } from './widths';

/** What all products of a block have in common. */
export interface ProductTileFields {
  /** The id of the product completes it. Without one the tiles lead nowhere. */
  deepLinkUrl?: string;
  titleStyle?: TextStyle;
  priceStyle?: TextStyle;
  /** Closes the screen. */
  onBack?: () => void;
}

interface RenderProductProps extends ProductTileFields {
  data: ProductTileData;
  /**
   * Sets the width and the height. A width in `style` comes later and wins, but the height still
   * follows from this one.
   */
  itemWidth: number;
  style?: StyleProp<ViewStyle>;
}

export function RenderProduct({
  data: { productId, name, price, image },
  deepLinkUrl,
  titleStyle,
  priceStyle,
  onBack,
  itemWidth,
  style,
}: RenderProductProps) {
  // The id is appended as it stands, so the link must end right where the id begins: "product/"
  // and "LG401_SGE" give "product/LG401_SGE".
  const press = deepLinkUrl ? () => openLink(deepLinkUrl + productId, { makeWay: onBack }) : undefined;
  // A tile without a name gives the room of the texts to its picture, which keeps it as high as
  // its neighbours. The box has this height even without a picture, so the names still line up.
  const height = tileHeight(itemWidth) - (name ? TEXT_HEIGHT : 0);
  return (
    <PressArea activeOpacity={1} onPress={press} style={[{ width: itemWidth }, style]}>
      <View style={{ height }}>{image && <Image source={{ uri: image.url }} style={styles.image} />}</View>
      {name && (
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[styles.title, titleStyle]}>
            {name}
          </Text>
          <Text style={[styles.subtitle, priceStyle]}>{price?.formattedValue}</Text>
        </View>
      )}
    </PressArea>
  );
}

/**
 * The texts have a least height, not a fixed one: a long name or a larger font makes the tile grow
 * instead of being cut off.
 */
const styles = StyleSheet.create({
  image: fillingPicture,
  texts: { minHeight: TEXT_HEIGHT, paddingTop: 10, paddingHorizontal: 16 },
  title: { color: '#1a1917', fontSize: 12, letterSpacing: 0.5 },
  subtitle: { marginTop: 6, color: '#1a1917', fontSize: 12, fontFamily: 'Arial', fontWeight: 'bold' },
});
