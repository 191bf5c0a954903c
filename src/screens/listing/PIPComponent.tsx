import { useActivatedRoute, useNavigator } from '@framework/app-shell/router';
import type { CommerceProduct, CommerceProductIndex } from '@framework/commerce/records';
import { mergeOptions } from '@platform/navigation';
import { logError } from '@src/common/log-error';
import { shopPaths } from '@src/common/paths';
import { commerceDataSource } from '@src/data/shop/instances';
import { WishlistSheets, type WishlistSheetsHandle } from '@src/widgets/wishlist/WishlistSheets';
import { useRef } from 'react';
import { type ListingRequest, ProductIndex } from './ProductIndex';

interface PIPComponentProps extends ListingRequest {
  title: string;
}

/** The products of a category or a search. It keeps no state: whatever changes is drawn below, not here. */
export function PIPComponent({ title, ...request }: PIPComponentProps) {
  const { id } = useActivatedRoute();
  const navigator = useNavigator();
  const sheets = useRef<WishlistSheetsHandle>(null);

  const openProduct = (product: CommerceProduct) => {
    navigator.open(`/${shopPaths.product}/${product.id}`, { title: product.title }).catch(logError);
  };
  const pressHeart = (product: CommerceProduct) => {
    sheets.current?.pressHeart(product).catch(logError);
  };
  const updateTitle = ({ title: ownTitle, total }: CommerceProductIndex) => {
    // By the screen's id: the shopper may be on another one by now.
    if (total) mergeOptions(id, { topBar: { title: { text: `${title || ownTitle} (${total})` } } });
  };

  return (
    <>
      <ProductIndex
        {...request}
        title={title}
        commerceDataSource={commerceDataSource}
        onDataLoaded={updateTitle}
        onProductPress={openProduct}
        onWishlistPress={pressHeart}
      />
      <WishlistSheets ref={sheets} />
    </>
  );
}
