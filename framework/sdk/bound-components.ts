import { FilterListDrilldown } from '@framework/commerce-widgets/filters/FilterListDrilldown';
import { RefineActionBar } from '@framework/commerce-widgets/filters/RefineActionBar';
import { SelectableList } from '@framework/commerce-widgets/filters/SelectableList';
import { ProductItem } from '@framework/commerce-widgets/products/ProductItem';
import { ProductItemBrand } from '@framework/commerce-widgets/products/ProductItemBrand';
import { ProductItemButton } from '@framework/commerce-widgets/products/ProductItemButton';
import { ProductItemFavoriteButton } from '@framework/commerce-widgets/products/ProductItemFavoriteButton';
import { ProductItemImage } from '@framework/commerce-widgets/products/ProductItemImage';
import { ProductItemPrice } from '@framework/commerce-widgets/products/ProductItemPrice';
import { ProductItemPromos } from '@framework/commerce-widgets/products/ProductItemPromos';
import { ProductItemReviews } from '@framework/commerce-widgets/products/ProductItemReviews';
import { ProductItemSwatches } from '@framework/commerce-widgets/products/ProductItemSwatches';
import { ProductItemTitle } from '@framework/commerce-widgets/products/ProductItemTitle';
import { ProductItemVariant } from '@framework/commerce-widgets/products/ProductItemVariant';
import { ProductMetadata } from '@framework/commerce-widgets/products/ProductMetadata';
import { ReviewIndicator } from '@framework/commerce-widgets/reviews/ReviewIndicator';
import { ReviewItem } from '@framework/commerce-widgets/reviews/ReviewItem';
import { ReviewsList } from '@framework/commerce-widgets/reviews/ReviewsList';
import { ReviewsSummary } from '@framework/commerce-widgets/reviews/ReviewsSummary';
import { SearchModal } from '@framework/commerce-widgets/search/SearchModal';
import { SearchScreen } from '@framework/commerce-widgets/search/SearchScreen';
import { inEdition, type KitEdition } from '@framework/components/edition';

/**
 * The components that an edition can make look or speak differently. Each entry of the kit exports them bound to
 * its own, so that they keep to it also inside a component of the other.
 */
export const componentsOf = (edition: KitEdition) => ({
  FilterListDrilldown: inEdition(edition, FilterListDrilldown),
  ProductItem: inEdition(edition, ProductItem),
  ProductItemBrand: inEdition(edition, ProductItemBrand),
  ProductItemButton: inEdition(edition, ProductItemButton),
  ProductItemFavoriteButton: inEdition(edition, ProductItemFavoriteButton),
  ProductItemImage: inEdition(edition, ProductItemImage),
  ProductItemPrice: inEdition(edition, ProductItemPrice),
  ProductItemPromos: inEdition(edition, ProductItemPromos),
  ProductItemReviews: inEdition(edition, ProductItemReviews),
  ProductItemSwatches: inEdition(edition, ProductItemSwatches),
  ProductItemTitle: inEdition(edition, ProductItemTitle),
  ProductItemVariant: inEdition(edition, ProductItemVariant),
  ProductMetadata: inEdition(edition, ProductMetadata),
  RefineActionBar: inEdition(edition, RefineActionBar),
  ReviewIndicator: inEdition(edition, ReviewIndicator),
  ReviewItem: inEdition(edition, ReviewItem),
  ReviewsList: inEdition(edition, ReviewsList),
  ReviewsSummary: inEdition(edition, ReviewsSummary),
  SearchModal: inEdition(edition, SearchModal),
  SearchScreen: inEdition(edition, SearchScreen),
  SelectableList: inEdition(edition, SelectableList),
});
