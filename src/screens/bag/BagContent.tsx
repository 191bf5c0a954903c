import type { CommerceCart } from '@framework/commerce/records';
import { MINI_CART_SHOW_DURATION } from '@src/common/constants';
import { fetchRecommendedProducts } from '@src/store/catalogue/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { ConnectedRecommendedForCarousel } from '@src/widgets/shelves/ConnectedRecommendedForCarousel';
import { useRecommendedProducts } from '@src/widgets/shelves/use-recommended-products';
import { useWishlistConfirmation } from '@src/widgets/wishlist/use-wishlist-confirmation';
import { WishlistCarousel } from '@src/widgets/wishlist/WishlistCarousel';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CartItemList } from './CartItemList';
import { EmptyBag } from './EmptyBag';
import { PromoAccordion } from './promo-codes/PromoAccordion';
import { Totals } from './Totals';
import { useShelfHeart } from './use-shelf-heart';

interface BagContentProps {
  cart: CommerceCart;
  isMiniCart: boolean;
}

/** What can be seen of the next card of a shelf. */
const PEEK_SIZE = 100;

export function BagContent({ cart, isMiniCart }: BagContentProps) {
  const { dispatch } = useAppStore();
  const { items, productDetails = [] } = cart;
  const firstProduct = productDetails[0]?.productIdColor;
  const shelfHeart = useShelfHeart();
  const confirmChange = useWishlistConfirmation();
  const recommended = useRecommendedProducts(firstProduct);
  // Its page has what goes with it at once then.
  useEffect(() => {
    if (firstProduct) void fetchRecommendedProducts(dispatch, firstProduct);
  }, [dispatch, firstProduct]);
  return (
    <>
      {items.length > 0 ? <CartItemList items={items} isMiniCart={isMiniCart} /> : <EmptyBag />}
      {items.some(({ isGiftCertificateItem }) => !isGiftCertificateItem) && <PromoAccordion />}
      {items.length > 0 && !isMiniCart && <Totals cart={cart} />}
      <WishlistCarousel
        isFromBag
        peekSize={PEEK_SIZE}
        onRemoveItem={() => confirmChange(false, MINI_CART_SHOW_DURATION)}
        style={styles.shelf}
      />
      <ConnectedRecommendedForCarousel
        isFromCartRecommended
        recommendedProducts={recommended}
        peekSize={PEEK_SIZE}
        {...shelfHeart}
        style={styles.shelf}
      />
    </>
  );
}

const styles = StyleSheet.create({ shelf: { marginTop: 40 } });
