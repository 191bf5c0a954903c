/**
 * The component kit as the app draws it, for the builder to hand on. The app itself imports single components from
 * their files, since this entry loads them all.
 */

import { componentsOf } from './bound-components';
import { appEdition } from './edition';

export { Alert } from './Alert';
export * from './common-exports';
export { ShareButton } from './ShareButton';
export const { i18n: tr, keys: trKeys } = appEdition;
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
} = componentsOf(appEdition);
