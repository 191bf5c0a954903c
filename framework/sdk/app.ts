/**
 * The component kit as the app draws it, for the builder to hand on. The app itself imports single components from
 * their files, since this entry loads them all.
 */

import { appEdition } from '@framework/components/edition';
import { componentsOf } from './bound-components';

export { Alert } from '@framework/components/Alert';
export { ShareButton } from '@framework/components/ShareButton';
export * from './common-exports';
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
