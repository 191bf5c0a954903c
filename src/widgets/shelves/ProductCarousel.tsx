import type { CommerceProduct } from '@framework/commerce/records';
import { MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { useOpenProduct } from '@src/widgets/products/use-open-product';
import { StyleSheet } from 'react-native';
import { type CardProps, ProductCarouselItem } from './ProductCarouselItem';

export interface ProductCarouselProps extends CardProps {
  items: readonly CommerceProduct[];
  /** What can be seen of the next card, in points. */
  peekSize?: number;
  /** In the feed, a card without neighbours takes the whole width. */
  isFeeds?: boolean;
  /** Told before the product's page opens, also of the item that the card was made of. */
  handleProductPress?: (product: CommerceProduct, item: CommerceProduct) => void;
}

/** Products side by side. It takes the whole width of the screen and keeps its own distance from the edge. */
export function ProductCarousel({
  items,
  peekSize = 180,
  isFeeds = false,
  handleProductPress,
  ...card
}: ProductCarouselProps) {
  const openProduct = useOpenProduct();
  const isAlone = items.length === 1;
  const isWide = isAlone && isFeeds;
  const open = (product: CommerceProduct, item: CommerceProduct) => {
    handleProductPress?.(product, item);
    void openProduct(product);
  };
  return (
    <MultiCarousel
      data={items}
      itemsPerPage={1}
      peekSize={isWide ? 0 : peekSize}
      hidePageIndicator
      contentContainerStyle={styles.row}
      renderItem={({ item }) => (
        <ProductCarouselItem item={item} isAlone={isAlone} isWide={isWide} onPress={open} {...card} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  // The last card has nothing to reach into.
  row: { paddingRight: 20 },
});
