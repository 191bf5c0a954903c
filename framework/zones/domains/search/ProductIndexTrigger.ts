import { textBinding } from '@framework/data-binding/bindings';
import { useSearch } from '@framework/domains/search';
import { getZoneId } from '@framework/zones/domains/get-zone-id';
import { trigger } from '@framework/zones/trigger';
import { namesPage, readRefinements, toListingQuery } from './listing-query';
import { type ProductIndexProps, productIndexBindings } from './ProductIndexZoneV2';

/** Adds the page that it names to a listing, or has the listing begin anew. What is chosen there stays. */
export const ProductIndexTrigger = trigger(
  { ...productIndexBindings, instanceId: textBinding },
  ({
    instanceId,
    productIndexId,
    productIndexDefaultId,
    limit,
    page,
    nextCursor,
    ...given
  }: ProductIndexProps) => {
    const id = getZoneId(productIndexId, productIndexDefaultId);
    const index = useSearch().getSearchInstance(instanceId)?.getProductIndex(id);
    if (!id || !index) return undefined;
    const sortBy = given.sortBy ?? index.selectedSort;
    const refinements = readRefinements(given.refinements) ?? index.selectedRefinements;
    return () => {
      if (namesPage({ page, nextCursor }))
        index.fetch(toListingQuery({ limit, page, nextCursor, sortBy, refinements }));
      else index.replace(toListingQuery({ limit, sortBy, refinements }));
    };
  },
);
