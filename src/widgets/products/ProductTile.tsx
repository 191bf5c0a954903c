/*
 * Draws a picture, the name, the price and the promotions of a product as one button, with the
 * wishlist icon laid out after that button and not inside it. The width comes from the owner and
 * sets the picture's height through PICTURE_RATIO. Both handlers get the whole product back. Memo
 * skips a redraw only while the product, the width, the neighbour and both handlers stay the same.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { RestingView } from '@platform/navigation';
import { assetsImages, fonts, palette, textStyles } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Price } from './Price';
import { PICTURE_RATIO } from './tile-size';
import { WishlistIcon } from './WishlistIcon';

export interface ProductTileProps {
  product: CommerceProduct;
  width: number;
  /** The name of the tile beside it. Both make room for the longer one, so that their prices are level. */
  neighbour?: string;
  /**
   * Should keep its identity between renders, as a new function makes the tile draw again.
   */
  onProductPress: (product: CommerceProduct) => void;
  onWishlistPress: (product: CommerceProduct) => void;
}

/** A product in a listing. */
export const ProductTile = memo(function ProductTile({
  product,
  width,
  neighbour,
  onProductPress,
  onWishlistPress,
}: ProductTileProps) {
  // Promotions fall back to an empty list, since their count decides whether the price keeps its
  // usual colour. They are made unique before drawing because the text itself is the key.
  const { title, images, price, originalPrice, rangePrice, promotions = [] } = product;
  // Takes the first image that has an address and passes over those without one. If none is left,
  // the placeholder stands in as the source.
  const uri = images?.find((image) => image.uri)?.uri;
  return (
    <RestingView style={[styles.tile, { width }]}>
      <Touchable onPress={() => onProductPress(product)}>
        <Image
          source={uri ? { uri } : assetsImages.imagePlaceholder}
          defaultSource={assetsImages.imagePlaceholder}
          resizeMode="contain"
          style={{ width, height: PICTURE_RATIO * width }}
        />
        <View style={styles.titles}>
          <Text style={styles.title}>{title}</Text>
          <Text aria-hidden style={[styles.title, styles.neighbour]}>
            {neighbour}
          </Text>
        </View>
        <Price
          price={price}
          originalPrice={originalPrice}
          rangePrice={rangePrice}
          withCurrency
          salesFromPromo={promotions.length > 0}
          style={styles.price}
        />
        {[...new Set(promotions)].map((promotion) => (
          <View key={promotion} style={styles.promotion}>
            <Text style={styles.promotionText}>{promotion}</Text>
          </View>
        ))}
      </Touchable>
      <WishlistIcon product={product} onWishlistPress={onWishlistPress} />
    </RestingView>
  );
});

/**
 * The two names lie on top of each other: each is as wide as the row and may not shrink, and the
 * neighbour's margin of -100% pulls it back over the first, unseen. The row grows to the taller
 * one. With a name of one line beside one of two, both tiles keep 2 x 18 = 36 for the text, plus
 * the margin of 7.
 */
const styles = StyleSheet.create({
  tile: { alignSelf: 'center', marginBottom: 40 },
  titles: { flexDirection: 'row', marginTop: 15, marginHorizontal: 8 },
  title: {
    ...textStyles.common,
    flexShrink: 0,
    width: '100%',
    marginBottom: 7,
    fontFamily: fonts.ghotamMedium,
    fontSize: 15,
    fontWeight: '500',
    lineHeight: 18,
  },
  neighbour: { marginLeft: '-100%', opacity: 0 },
  price: { flexWrap: 'wrap', marginHorizontal: 8 },
  promotion: {
    marginTop: 5,
    marginHorizontal: 8,
    paddingVertical: 5,
    paddingHorizontal: 10,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  promotionText: { ...textStyles.common, fontFamily: fonts.ghotamLight, fontSize: 13, lineHeight: 16.9 },
});
