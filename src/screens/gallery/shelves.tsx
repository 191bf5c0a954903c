import { noop } from '@src/common/views';
import { ConnectedRecommendedForCarousel } from '@src/widgets/shelves/ConnectedRecommendedForCarousel';
import { CtlCarousel } from '@src/widgets/shelves/CtlCarousel';
import { StylesByYouCarousel } from '@src/widgets/shelves/StylesByYouCarousel';
import { useCTLProducts } from '@src/widgets/shelves/use-ctl-products';
import { useRecommendedProducts } from '@src/widgets/shelves/use-recommended-products';
import { EmptyWishlist } from '@src/widgets/wishlist/EmptyWishlist';
import { useHeart } from '@src/widgets/wishlist/use-heart';
import { WishlistCarousel } from '@src/widgets/wishlist/WishlistCarousel';
import type { Exhibits } from './samples';

/** Of the demo shop. */
const LEGGINGS = 'LG402_SGE';
/** So few cards are soon there. */
const MOST = 3;

function CompleteTheLook() {
  const press = useHeart();
  const products = useCTLProducts(LEGGINGS)?.slice(0, MOST);
  return <CtlCarousel items={products} moveToWishlist={press} removeWishlistFromPDP={press} />;
}

function Recommended() {
  const press = useHeart();
  const products = useRecommendedProducts(LEGGINGS)?.slice(0, MOST);
  return (
    <ConnectedRecommendedForCarousel
      isFromPDP
      recommendedProducts={products}
      moveToWishlist={press}
      removeWishlistFromPDP={press}
    />
  );
}

/** Rows of products, which the shop fills. */
export const shelves: Exhibits = {
  CtlCarousel: { 'of leggings': <CompleteTheLook /> },
  ConnectedRecommendedForCarousel: { 'of leggings': <Recommended /> },
  StylesByYouCarousel: {
    'of leggings': <StylesByYouCarousel productId={LEGGINGS} handleUploadYourLookPress={noop} />,
  },
  WishlistCarousel: {
    // A guest has none.
    'in the bag': <WishlistCarousel isFromBag peekSize={100} />,
    'in the account': <WishlistCarousel isFromAccount />,
    empty: <EmptyWishlist onPress={noop} />,
  },
};
