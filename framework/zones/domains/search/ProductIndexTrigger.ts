/*
 * Gives a handler that sends a query to a product listing. It takes the same bindings as the
 * listing's zone, plus instanceId, and finds its listing by the same id rule, so that both reach
 * the same one.
 */
import { textBinding } from '@framework/data-binding/bindings';
import { useSearch } from '@framework/domains/search';
import { getZoneId } from '@framework/zones/domains/get-zone-id';
import { trigger } from '@framework/zones/trigger';
import { sendQuery, toListingQuery } from './listing-query';
import { type ProductIndexProps, productIndexBindings } from './ProductIndexZoneV2';

/** Adds the page that it names to a listing, or has the listing begin anew. */
export const ProductIndexTrigger = trigger(
  { ...productIndexBindings, instanceId: textBinding },
  ({ instanceId, productIndexId, productIndexDefaultId, ...request }: ProductIndexProps) => {
    const id = getZoneId(productIndexId, productIndexDefaultId);
    const index = useSearch().getSearchInstance(instanceId)?.getProductIndex(id);
    // No handler is given until there is both an id and a listing.
    if (!id || !index) return undefined;
    const query = toListingQuery(request, index);
    // With page 2 the query goes to index.fetch, unless the listing is loading. With neither page
    // nor cursor it goes to index.replace.
    return () => sendQuery(query, index.productIndex, index.fetch, index.replace);
  },
);
