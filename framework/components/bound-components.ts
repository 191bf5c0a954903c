import { FilterListDrilldown } from '../commerce-widgets/FilterListDrilldown';
import { ProductItem } from '../commerce-widgets/ProductItem';
import { ProductItemBrand } from '../commerce-widgets/ProductItemBrand';
import { ProductItemButton } from '../commerce-widgets/ProductItemButton';
import { ProductItemFavoriteButton } from '../commerce-widgets/ProductItemFavoriteButton';
import { ProductItemImage } from '../commerce-widgets/ProductItemImage';
import { ProductItemPrice } from '../commerce-widgets/ProductItemPrice';
import { ProductItemPromos } from '../commerce-widgets/ProductItemPromos';
import { ProductItemReviews } from '../commerce-widgets/ProductItemReviews';
import { ProductItemSwatches } from '../commerce-widgets/ProductItemSwatches';
import { ProductItemTitle } from '../commerce-widgets/ProductItemTitle';
import { ProductItemVariant } from '../commerce-widgets/ProductItemVariant';
import { ProductMetadata } from '../commerce-widgets/ProductMetadata';
import { RefineActionBar } from '../commerce-widgets/RefineActionBar';
import { ReviewIndicator } from '../commerce-widgets/ReviewIndicator';
import { ReviewItem } from '../commerce-widgets/ReviewItem';
import { ReviewsList } from '../commerce-widgets/ReviewsList';
import { ReviewsSummary } from '../commerce-widgets/ReviewsSummary';
import { SearchModal } from '../commerce-widgets/SearchModal';
import { SearchScreen } from '../commerce-widgets/SearchScreen';
import { SelectableList } from '../commerce-widgets/SelectableList';
import { inEdition, type KitEdition } from './edition';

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
