/*
 * Draws one product of a listing by handing its fields to the shared product item, with the
 * listing's own styles and a text made from the product's options.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { ProductItem, type ProductItemProps } from '@framework/commerce-widgets/products/ProductItem';
import { ProductIndexStyles } from './ProductIndexStyles';
import { variantText } from './variant-text';

interface ProductIndexTileProps {
  product: CommerceProduct;
  onPress?: () => void;
  /**
   * Spread after everything else, so a setting here replaces what the tile took from the product,
   * `onPress` and the styles included.
   */
  productItemProps?: ProductItemProps;
}

/** A product in a listing. */
export const ProductIndexTile = ({ product, onPress, productItemProps }: ProductIndexTileProps) => (
  <ProductItem
    brand={product.brand}
    images={product.images}
    title={product.title}
    price={product.price}
    originalPrice={product.originalPrice}
    promos={product.promotions}
    reviewValue={product.review?.summary?.averageRating}
    reviewCount={product.review?.summary?.reviewCount}
    imageStyle={ProductIndexStyles.productImage}
    style={ProductIndexStyles.productItem}
    onPress={onPress}
    variantText={variantText(product.options)}
    {...productItemProps}
  />
);
