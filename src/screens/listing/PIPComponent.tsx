import { useActivatedRoute, useNavigator } from '@framework/app-shell/router';
import type {
  CommerceProduct,
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceSelectedRefinements,
} from '@framework/commerce/records';
import { mergeOptions } from '@platform/navigation';
import { logError } from '@src/common';
import { commerceDataSource } from '@src/data/instances';
import { shopPaths } from '@src/routes/paths';
import { useCallback, useRef, useState } from 'react';
import { LoadMore } from './LoadMore';
import { PIPRefineActionBar } from './PIPRefineActionBar';
import { ProductIndex } from './ProductIndex';
import { WishlistSheets, type WishlistSheetsHandle } from './WishlistSheets';

interface PIPComponentProps {
  query: CommerceProductQuery;
  title: string;
  defaultRefinements?: CommerceSelectedRefinements;
}

/** The listing's category is a filter for the shop, but none for the shopper. */
const hiddenFilters = ['cgid'];

/** The products of a category or a search. */
export function PIPComponent({ query, title, defaultRefinements }: PIPComponentProps) {
  const { id } = useActivatedRoute();
  const navigator = useNavigator();
  /** With the filters that are hidden: they are chosen too. */
  const [listing, setListing] = useState<CommerceProductIndex>();
  const sheets = useRef<WishlistSheetsHandle>(null);

  // The tiles keep their handlers, so that none is drawn again without need.
  const openProduct = useCallback(
    (product: CommerceProduct) => {
      navigator.open(`/${shopPaths.product}/${product.id}`, { title: product.title }).catch(logError);
    },
    [navigator],
  );
  const pressHeart = useCallback((product: CommerceProduct) => {
    sheets.current?.pressHeart(product).catch(logError);
  }, []);

  const receive = (loaded: CommerceProductIndex) => {
    setListing(loaded);
    if (!loaded.total) return;
    // By its id: the shopper may be on another screen by now.
    mergeOptions(id, { topBar: { title: { text: `${title || loaded.title} (${loaded.total})` } } });
  };

  return (
    <>
      <ProductIndex
        productQuery={query}
        defaultRefinements={defaultRefinements}
        title={title}
        commerceDataSource={commerceDataSource}
        refinementBlacklist={hiddenFilters}
        onDataLoaded={receive}
        onProductPress={openProduct}
        onWishlistPress={pressHeart}
        renderRefineActionBar={(handleSortChange, _, handleFilterApply, handleFilterReset) =>
          listing && (
            <PIPRefineActionBar
              productIndex={listing}
              onSort={handleSortChange}
              onFilter={handleFilterApply}
              onClearFilterPress={handleFilterReset}
            />
          )
        }
        renderLoadMore={(loadMore, isMoreLoading) =>
          listing && <LoadMore listing={listing} isLoading={isMoreLoading} onPress={loadMore} />
        }
      />
      <WishlistSheets ref={sheets} />
    </>
  );
}
