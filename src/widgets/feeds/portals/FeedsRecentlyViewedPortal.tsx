import type { CommerceProduct } from '@framework/commerce/records';
import { appAnalytics } from '@src/analytics/app-analytics';
import { keys, TLi18n } from '@src/i18n';
import { recommendedProductsSelectors } from '@src/store/catalogue/selectors';
import { loadRecentlyViewed } from '@src/store/recently-viewed/thunks';
import type { AppStoreState } from '@src/store/reducers';
import { useAppStore } from '@src/store/use-app-store';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ProductShelf } from './ProductShelf';

/** What the shopper has looked at; before that, what is new. */
export function FeedsRecentlyViewedPortal() {
  const { dispatch } = useAppStore();
  const viewed = useSelector((state: AppStoreState) => state.recentlyViewed.list.value);
  const newIn = useSelector(recommendedProductsSelectors.newIn);
  const isLoaded = viewed !== undefined;
  useEffect(() => {
    if (!isLoaded) void loadRecentlyViewed(dispatch);
  }, [dispatch, isLoaded]);
  if (!isLoaded) return null;

  const report = (event: string) => (product: CommerceProduct) =>
    appAnalytics.screen.logViewItem(event, product);
  return viewed.length > 0 ? (
    <ProductShelf
      title={TLi18n.string(keys.recentlyViewed.header)}
      products={viewed}
      handleProductPress={report('for_you_recently_viewed_view_item')}
    />
  ) : (
    <ProductShelf
      title={TLi18n.string(keys.wishlist.newIn)}
      products={newIn}
      handleProductPress={report('for_you_new_view_item')}
    />
  );
}
