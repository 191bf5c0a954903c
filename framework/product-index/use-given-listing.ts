import type { CommerceProductIndex } from '@framework/commerce/records';
import { type CommerceDataProps, useCommerceData } from '@framework/commerce/use-commerce-data';
import equal from 'fast-deep-equal';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { fetchListing, type ListingRequest, type ListingSource } from './fetch-listing';
import { type HiddenFilters, hideFilters } from './hidden-filters';

type Loader = CommerceDataProps<CommerceProductIndex>;

export interface GivenListing
  extends ListingRequest,
    HiddenFilters,
    Partial<Pick<Loader, 'commerceData' | 'commerceLoadData' | 'commerceProviderLoadMore'>> {
  commerceDataSource?: ListingSource;
}

/** Stands in for a loader where the owner of a grid holds the listing: it hears of each other one that has come. */
export function useGivenListing(props: GivenListing): Loader {
  const { commerceDataSource, commerceData, commerceLoadData, commerceProviderLoadMore: loadMore } = props;
  const canFetch = Boolean(props.fetchProducts ?? commerceDataSource?.fetchProductIndex);
  const loader = useCommerceData<CommerceProductIndex>(
    (productQuery = props.productQuery) => fetchListing(commerceDataSource, { ...props, productQuery }),
    (listing) => {
      if (listing !== commerceData) commerceLoadData?.(listing);
    },
    { data: commerceData, loadMore },
  );
  const followed = useRef(commerceData);
  const follow = useEffectEvent((listing: CommerceProductIndex) => {
    // Some owners give a copy each time that they are drawn.
    if (equal(listing, followed.current)) return;
    followed.current = listing;
    loader.commerceLoadData(listing);
  });
  const [isTakenBack, setTakenBack] = useState(false);
  useEffect(() => {
    if (commerceData) follow(commerceData);
    else followed.current = undefined;
    setTakenBack(!commerceData && !canFetch);
  }, [commerceData, canFetch]);

  const held = isTakenBack ? undefined : loader.commerceData;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the ids may stand in a new list each time.
  const shown = useMemo(() => held && hideFilters(held, props), [held]);
  return {
    ...loader,
    commerceData: shown,
    // Without anything to ask, it is the owner who answers another query.
    commerceLoadData: canFetch ? loader.commerceLoadData : (listing) => commerceLoadData?.(listing),
  };
}
