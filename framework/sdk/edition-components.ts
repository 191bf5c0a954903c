/** The components that an edition can make look or speak differently. */
export { AddToCart } from '@framework/commerce-widgets/bag/AddToCart';
export { CartCount } from '@framework/commerce-widgets/bag/CartCount';
export { CartItem } from '@framework/commerce-widgets/bag/CartItem';
export { CartItemDetails } from '@framework/commerce-widgets/bag/CartItemDetails';
export { VariantCartItem } from '@framework/commerce-widgets/bag/VariantCartItem';
export { CMSFeedback } from '@framework/commerce-widgets/feedback/CMSFeedback';
export { FilterListDrilldown } from '@framework/commerce-widgets/filters/FilterListDrilldown';
export { RefineActionBar } from '@framework/commerce-widgets/filters/RefineActionBar';
export { SelectableList } from '@framework/commerce-widgets/filters/SelectableList';
export { ProductItem } from '@framework/commerce-widgets/products/ProductItem';
export { ProductItemBrand } from '@framework/commerce-widgets/products/ProductItemBrand';
export { ProductItemButton } from '@framework/commerce-widgets/products/ProductItemButton';
export { ProductItemFavoriteButton } from '@framework/commerce-widgets/products/ProductItemFavoriteButton';
export { ProductItemImage } from '@framework/commerce-widgets/products/ProductItemImage';
export { ProductItemPrice } from '@framework/commerce-widgets/products/ProductItemPrice';
export { ProductItemPromos } from '@framework/commerce-widgets/products/ProductItemPromos';
export { ProductItemReviews } from '@framework/commerce-widgets/products/ProductItemReviews';
export { ProductItemSwatches } from '@framework/commerce-widgets/products/ProductItemSwatches';
export { ProductItemTitle } from '@framework/commerce-widgets/products/ProductItemTitle';
export { ProductItemVariant } from '@framework/commerce-widgets/products/ProductItemVariant';
export { ProductMetadata } from '@framework/commerce-widgets/products/ProductMetadata';
export { ReviewIndicator } from '@framework/commerce-widgets/reviews/ReviewIndicator';
export { ReviewItem } from '@framework/commerce-widgets/reviews/ReviewItem';
export { ReviewsList } from '@framework/commerce-widgets/reviews/ReviewsList';
export { ReviewsSummary } from '@framework/commerce-widgets/reviews/ReviewsSummary';
export { SearchModal } from '@framework/commerce-widgets/search/SearchModal';
export { SearchScreen } from '@framework/commerce-widgets/search/SearchScreen';
export { ProductIndex, UnwrappedProductIndex } from '@framework/product-index/ProductIndex';
export { ProductIndexGrid } from '@framework/product-index/ProductIndexGrid';
export {
  ProductIndexSearch,
  UnwrappedProductIndexSearch,
} from '@framework/product-index/ProductIndexSearch';
