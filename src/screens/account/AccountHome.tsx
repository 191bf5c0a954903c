import { getCurrentRegion } from '@src/environment/regions';
import { accountSelectors, getCustomerId } from '@src/store/account/selectors';
import { fetchAccountDetails } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { ShopByCollection } from '@src/widgets/categories/ShopByCollection';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { WishlistCarousel } from '@src/widgets/wishlist/WishlistCarousel';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AccountHeader } from './AccountHeader';
import { AccountMenu } from './AccountMenu';
import { LogOutButton } from './LogOutButton';
import { getAccountMenuItems } from './menu-items';

const items = getAccountMenuItems(getCurrentRegion());

/** All that a customer has with the shop. */
export function AccountHome() {
  const { dispatch } = useAppStore();
  const firstName = useSelector(accountSelectors.firstName);
  const customerId = useSelector(getCustomerId);
  useEffect(() => {
    if (customerId) void fetchAccountDetails(dispatch, customerId);
  }, [dispatch, customerId]);
  return (
    <ScreenWrapper scroll>
      <AccountHeader name={firstName} />
      <AccountMenu items={items} />
      <WishlistCarousel isFromAccount style={styles.wishlist} />
      <ShopByCollection isShopCategories category="clothing" />
      <LogOutButton style={styles.logOut} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  wishlist: { marginTop: 34 },
  logOut: { marginVertical: 34, marginHorizontal: 20 },
});
