import type { CommerceDataSource } from '@framework/commerce/data-source';
import type {
  CommerceProduct,
  CommerceProductIndex,
  CommerceProductQuery,
} from '@framework/commerce/records';
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ProductIndexGrid, type ProductIndexGridProps } from './ProductIndexGrid';
import { ProductIndexStyles } from './ProductIndexStyles';
import { withProductIndexData } from './with-product-index-data';

interface ProductIndexProps extends Omit<ProductIndexGridProps, 'onPress' | 'headerWithCancelButton'> {
  /** "list" for one column; anything else for a grid. */
  format?: string;
  /** Is told how many products there are. */
  setTitleTotalItem?: (total: number) => void;
  onNavigate?: (product: CommerceProduct) => void;
  /** Closes the lists of orders and filters with a cross instead of a word. */
  modalCancelButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A listing without what loads it. */
export function UnwrappedProductIndex({
  format,
  setTitleTotalItem,
  onNavigate,
  modalCancelButton,
  style,
  ...props
}: ProductIndexProps) {
  const total = props.commerceData?.total;
  const tell = useEffectEvent((products: number) => setTitleTotalItem?.(products));
  useEffect(() => {
    if (total !== undefined) tell(total);
  }, [total]);
  return (
    <View style={[ProductIndexStyles.container, style]}>
      <ProductIndexGrid
        columns={format === 'list' ? 1 : undefined}
        {...props}
        headerWithCancelButton={modalCancelButton}
        onPress={(product) => onNavigate && (() => onNavigate(product))}
      />
    </View>
  );
}

interface ListingRequest {
  productQuery: CommerceProductQuery;
  /** Asked in place of the data source. */
  fetchProducts?: (query: CommerceProductQuery) => Promise<CommerceProductIndex>;
}

/** Without one there has to be `fetchProducts`. */
type ListingSource = Pick<CommerceDataSource, 'fetchProductIndex'> | undefined;

/** The products of a category, or of any other query. */
export const ProductIndex = withProductIndexData(
  async (source: ListingSource, { productQuery, fetchProducts }: ListingRequest) => {
    if (fetchProducts) return fetchProducts(productQuery);
    if (source) return source.fetchProductIndex(productQuery);
    throw new Error(
      'TLProductIndex: [props.fetchProducts] or [props.commerceDataSource.fetchProductIndex] is required',
    );
  },
)(UnwrappedProductIndex);
