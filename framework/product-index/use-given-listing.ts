import type { CommerceProductIndex } from '@framework/commerce/records';
import { type CommerceDataProps, useCommerceData } from '@framework/commerce/use-commerce-data';
import { useEffect, useEffectEvent } from 'react';
import { fetchListing, type ListingRequest, type ListingSource } from './fetch-listing';

type Loader = CommerceDataProps<CommerceProductIndex>;

export interface GivenListing
  extends ListingRequest,
    Partial<Pick<Loader, 'commerceData' | 'commerceLoadData' | 'commerceProviderLoadMore'>> {
  commerceDataSource?: ListingSource;
}

/** Stands in for a loader where the owner of a grid holds the listing: it hears of each other one that has come. */
export function useGivenListing(props: GivenListing): Loader {
  const { commerceDataSource, commerceData, commerceLoadData, commerceProviderLoadMore: loadMore } = props;
  const loader = useCommerceData<CommerceProductIndex>(
    (productQuery = props.productQuery) => fetchListing(commerceDataSource, { ...props, productQuery }),
    (listing) => {
      if (listing !== commerceData) commerceLoadData?.(listing);
    },
    { data: commerceData, loadMore },
  );
  const follow = useEffectEvent(loader.commerceLoadData);
  useEffect(() => {
    if (commerceData) follow(commerceData);
  }, [commerceData]);
  return loader;
}
