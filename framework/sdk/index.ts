import { componentsOf } from './bound-components';
import { builderEdition } from './edition';

/** The component kit as the builder draws it. */
export * from './common-exports';
export const { i18n: tr, keys: trKeys } = builderEdition;
export const {
  FilterListDrilldown,
  ProductItem,
  ProductItemBrand,
  ProductItemButton,
  ProductItemFavoriteButton,
  ProductItemImage,
  ProductItemPrice,
  ProductItemPromos,
  ProductItemReviews,
  ProductItemSwatches,
  ProductItemTitle,
  ProductItemVariant,
  ProductMetadata,
  RefineActionBar,
  ReviewIndicator,
  ReviewItem,
  ReviewsList,
  ReviewsSummary,
  SearchModal,
  SearchScreen,
  SelectableList,
} = componentsOf(builderEdition);
