import type { CommerceProduct } from '@framework/commerce/records';
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { fetchListing } from './fetch-listing';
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

/** The products of a category, or of any other query. */
export const ProductIndex = withProductIndexData(fetchListing)(UnwrappedProductIndex);
