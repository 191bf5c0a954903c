import type { CommerceSelectedRefinements } from '@framework/commerce/records';
import { useCommerceData } from '@framework/commerce/use-commerce-data';
import type { CarouselController } from '@framework/components/carousel/MultiCarousel';
import { logError } from '@src/common/log-error';
import type { Choice } from '@src/widgets/products/choice';
import { loadMoreCount } from '@src/widgets/products/load-more-count';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useState } from 'react';
import { fetchOutfitRow, type OutfitRow, typeIn } from './outfit-rows';
import { useRowFilters } from './use-row-filters';

/** The products of a row, and the one that the shopper has swiped to. */
export function useOutfitRow(row: OutfitRow) {
  const [carousel, setCarousel] = useState<CarouselController>();
  const [place, setPlace] = useState(0);
  /** Each listing begins at its start, while a further page leaves the shopper where they are. */
  const [listingNumber, setListingNumber] = useState(0);
  const { commerceData: listing, ...loader } = useCommerceData(
    (query) => fetchOutfitRow(row, query),
    ({ page }) => {
      if (page !== 1) return;
      setPlace(0);
      setListingNumber((count) => count + 1);
    },
  );
  const { products: loaded = [], total = 0, start = 0, page = 1, selectedRefinements } = listing ?? {};
  const products = loaded.filter(({ isSetProduct }) => row.hasSets || !isSetProduct);
  const nextCount = listing?.hasNextPage ? loadMoreCount(total, start + loaded.length) : 0;
  const lastPlace = nextCount > 0 ? products.length : products.length - 1;

  const filter = async (refinements: CommerceSelectedRefinements) => {
    const filtered = await loader.commerceLoadQuery({ refinements });
    if (!filtered) showFailure();
    return filtered;
  };
  const loadMore = async () => {
    try {
      await loader.commerceProviderLoadMore({ refinements: selectedRefinements, page: page + 1 });
    } catch (error) {
      logError(error);
      showFailure();
    }
  };

  return {
    ...row,
    ...useRowFilters({ title: row.title, listing, filter }),
    type: typeIn(row, selectedRefinements),
    total,
    products,
    isLoading: loader.commerceLoading || loader.commerceMoreLoading,
    /** There is nothing to show. What fails later leaves the row as it is. */
    hasFailed: loader.commerceLoadFailed && !listing,
    retry: loader.commerceRetry,
    /** How many products the next page brings. The way to it stands behind those that are there. */
    nextCount,
    loadMore,
    /** The product in the middle; nothing while that is the way to more. */
    chosen: products[Math.min(place, lastPlace)],
    choosePlace: setPlace,
    listingNumber,
    setCarousel,
    /** Brings what was chosen to the middle, in whatever size. What stood there stays, wherever the row has gone since. */
    moveTo: (choice?: Choice) => {
      const isChosen = ({ id }: Pick<Choice, 'id'>) => id === choice?.id;
      const index = products.findIndex((product) => isChosen(product) || product.variants?.some(isChosen));
      if (index >= 0 && index !== place) void carousel?.goTo(index, { animated: false });
    },
  };
}

export type OutfitRowState = ReturnType<typeof useOutfitRow>;
