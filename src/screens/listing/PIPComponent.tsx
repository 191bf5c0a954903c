import { useActivatedRoute } from '@framework/app-shell/router';
import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';
import { mergeOptions } from '@platform/navigation';
import { commerceDataSource } from '@src/data/shop/instances';
import { useOpenProduct } from '@src/widgets/products/use-open-product';
import { useHeart } from '@src/widgets/wishlist/use-heart';
import { useKnownWishlist } from '@src/widgets/wishlist/use-known-wishlist';
import { ProductIndex } from './ProductIndex';

interface PIPComponentProps {
  productQuery: CommerceProductQuery;
  title: string;
}

/** The products of a category or a search. */
export function PIPComponent({ productQuery, title }: PIPComponentProps) {
  const { id } = useActivatedRoute();
  const openProduct = useOpenProduct();
  const pressHeart = useHeart();
  useKnownWishlist();

  const updateTitle = ({ title: ownTitle, total }: CommerceProductIndex) => {
    // By the screen's id: the shopper may be on another one by now.
    if (total) mergeOptions(id, { topBar: { title: { text: `${title || ownTitle} (${total})` } } });
  };

  return (
    <ProductIndex
      productQuery={productQuery}
      title={title}
      commerceDataSource={commerceDataSource}
      onDataLoaded={updateTitle}
      onProductPress={openProduct}
      onWishlistPress={pressHeart}
    />
  );
}
