import { ConnectedRecommendedForCarousel } from '@src/widgets/shelves/ConnectedRecommendedForCarousel';
import { CtlCarousel } from '@src/widgets/shelves/CtlCarousel';
import { useCTLProducts } from '@src/widgets/shelves/use-ctl-products';
import { useRecommendedProducts } from '@src/widgets/shelves/use-recommended-products';
import type { LoadedDetails } from './use-product-details';

interface ProductShelvesProps {
  /** Of the product that they stand below. */
  id: string;
  details: LoadedDetails;
}

/** Where shoppers go on to from a product. */
export function ProductShelves({ id, details }: ProductShelvesProps) {
  const recommended = useRecommendedProducts(id);
  const companions = useCTLProducts(id);
  const { addWishlistFromPDP: moveToWishlist, removeWishlistFromPDP } = details;
  return (
    <>
      <ConnectedRecommendedForCarousel
        isFromPDP
        recommendedProducts={recommended}
        {...{ moveToWishlist, removeWishlistFromPDP }}
      />
      <CtlCarousel items={companions} {...{ moveToWishlist, removeWishlistFromPDP }} />
    </>
  );
}
