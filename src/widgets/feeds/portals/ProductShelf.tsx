import type { CommerceProduct } from '@framework/commerce/records';
import { CarouselHeader } from '@src/widgets/frame/CarouselHeader';
import { ProductCarousel } from '@src/widgets/shelves/ProductCarousel';
import { StyleSheet, View } from 'react-native';

interface ProductShelfProps {
  title: string;
  products: readonly CommerceProduct[];
  /** Told before the product's page opens. */
  handleProductPress: (product: CommerceProduct) => void;
}

/** Products under a title, if there are any. */
export function ProductShelf({ title, products, handleProductPress }: ProductShelfProps) {
  if (products.length === 0) return null;
  return (
    <View style={styles.shelf}>
      <CarouselHeader text={title} style={styles.header} textStyle={styles.title} />
      <ProductCarousel items={products} isFeeds handleProductPress={handleProductPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  shelf: { marginVertical: 32 },
  header: { marginTop: 0, marginBottom: 15, marginHorizontal: 20 },
  title: { fontSize: 25, lineHeight: 27 },
});
