/*
 * Lays suggested products side by side in a row that scrolls sideways, with a last tile that leads
 * to all of them when there are too many. A press on a product opens it by its id and closes the
 * search, while the last tile leaves the next step to viewAll.
 */
import { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import { useAppWindow } from '@platform/app-window';
import { keys, TLi18n } from '@src/i18n';
import { textStyles } from '@src/theme';
import { TextButton } from '@src/widgets/buttons/TextButton';
import { useOpenProduct } from '@src/widgets/products/use-open-product';
import { StyleSheet } from 'react-native';
import { HeadingText } from './HeadingText';
import { ProductSuggestionItem } from './ProductSuggestionItem';
import type { SearchSuggestionItem } from './suggestions';

/**
 * With 6 products there is no last tile; with 7, six are shown and the last tile follows them.
 */
const MAX_PRODUCTS = 6;

interface ProductSuggestionsCarouselProps {
  products: readonly SearchSuggestionItem[];
  onClose: () => void;
  viewAll: () => void;
}

/** The first of the suggested products, and a way to the others. */
export function ProductSuggestionsCarousel({ products, onClose, viewAll }: ProductSuggestionsCarouselProps) {
  const openProduct = useOpenProduct();
  const { width, height } = useAppWindow();
  // The tiles follow the size of the window: at 390 by 844 a picture is 130 wide and 211 high. The
  // last tile gets the same size.
  const size = { width: width / 3, height: height / 4 };
  // This has to stay below the hooks, which React needs in the same order on each render. Without
  // products the heading is left out too.
  if (products.length === 0) return null;
  return (
    <>
      <HeadingText>{TLi18n.string(keys.search.products)}</HeadingText>
      <HorizontalRow keyboardShouldPersistTaps="handled" contentContainerStyle={styles.row}>
        {products.slice(0, MAX_PRODUCTS).map(({ productId = '', title }) => (
          <ProductSuggestionItem
            key={productId}
            productId={productId}
            title={title}
            size={size}
            onPress={() => {
              void openProduct({ id: productId });
              onClose();
            }}
          />
        ))}
        {products.length > MAX_PRODUCTS && (
          <TextButton
            text={TLi18n.string(keys.search.viewAll)}
            reach={0}
            style={[styles.viewAll, size]}
            textStyle={textStyles.common}
            onPress={viewAll}
          />
        )}
      </HorizontalRow>
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: 16, paddingHorizontal: 20 },
  viewAll: { alignItems: 'center', justifyContent: 'center' },
});
