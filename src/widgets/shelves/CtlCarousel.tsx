/*
 * Draws a heading over a carousel of the products that complete a look. Each card gets a stock
 * alert, a bag button and a heart, and the heart works through the wishlist callbacks that arrive
 * with the other props.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { AddToBagButton } from '@src/widgets/bag/AddToBagButton';
import { CarouselHeader } from '@src/widgets/frame/CarouselHeader';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductCarousel } from './ProductCarousel';
import { ShelfHeart, type WishlistActions } from './ShelfHeart';

interface CtlCarouselProps extends WishlistActions {
  /**
   * Missing counts as empty: no room is kept while the products load, and the shelf appears once
   * they are there.
   */
  items?: readonly CommerceProduct[];
  style?: StyleProp<ViewStyle>;
}

/** What goes with a product, to be worn together. */
export function CtlCarousel({ items = [], style, ...wishlistActions }: CtlCarouselProps) {
  // Without this the heading would stand over an empty row.
  if (items.length === 0) return null;
  return (
    <View style={style}>
      <CarouselHeader
        text={TLi18n.string(keys.pdp.completeTheLook)}
        style={styles.header}
        textStyle={styles.title}
      />
      <ProductCarousel
        items={items}
        showStockAlert
        renderHeart={(product) => <ShelfHeart product={product} {...wishlistActions} />}
        renderButton={(product) => <AddToBagButton product={product} style={styles.button} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginTop: 0, marginBottom: 15, marginHorizontal: 20 },
  title: { fontSize: 23, lineHeight: 28 },
  button: { marginVertical: 23 },
});
