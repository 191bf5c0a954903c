/*
 * Finds out which product is meant, asks a review service about it, and publishes the details with
 * a list of the reviews. The id is resolved first, an effect then asks, and `fetchReviews` fills
 * in what the first answer lacks. The status of the load picks the value to publish.
 */
import type { ReviewDataSource, ReviewQuery } from '@framework/commerce';
import type { ReviewDetails } from '@framework/commerce/records';
import { useProductDetail } from '@framework/data-binding';
import { emptyArray } from '@framework/zones/iterable';
import { type DataSourceChoice, useDataSource, useDataSources } from '@framework/zones/use-data-source';
import { useLoad } from '@framework/zones/use-load';
import { useZoneId } from '@framework/zones/use-zone-id';
import { type ZoneModel, zone } from '@framework/zones/zone';
import { useEffect, useEffectEvent, useMemo } from 'react';

interface ReviewsZoneProps extends Pick<ReviewQuery, 'limit' | 'filter' | 'sort'> {
  reviewDataSource?: DataSourceChoice;
  idParam?: string;
}

/** Not every service tells everything at once. */
async function fetchReviews(source: ReviewDataSource, query: ReviewQuery): Promise<ReviewDetails> {
  const [details] = await source.fetchReviewDetails(query);
  if (!details) throw new Error('Details could not be found');
  // The summary and the statistics are asked for only where the details lack them, one after the
  // other. If either request fails, the whole answer does.
  return {
    ...details,
    summary: details.summary ?? (await source.fetchReviewSummary(query))[0],
    statistics: details.statistics ?? (await source.fetchReviewStatistics(query))[0],
  };
}

const nothing = { id: '', reviews: emptyArray };

/** The product around the zone comes before what the editors have set, and the page's address before both. */
function useReviewId(id: ReturnType<typeof useDataSource>['id'], idParam: string) {
  // `Object` turns a missing product into an empty object, so the two ids can be read without a
  // check.
  const product: { id?: string; reviewId?: string } = Object(useProductDetail());
  // With `||` an empty `reviewId` gives way too: beside the id `TK1`, the value is `TK1`.
  return useZoneId({ ...id, value: product.reviewId || product.id || id?.value }, idParam);
}

function useReviewsZone({
  reviewDataSource,
  idParam = 'productReviewId',
  ...choice
}: ReviewsZoneProps): ZoneModel {
  const { dataSource, id } = useDataSource<ReviewDataSource>(reviewDataSource, useDataSources());
  const productReviewId = useReviewId(id, idParam);
  const { status, payload, failure, load } = useLoad<ReviewDetails>();
  const ask = useEffectEvent((source: typeof dataSource, ids?: string) => {
    // Read when a question is asked, so a change to one of these alone asks nothing.
    const { limit, filter, sort } = choice;
    if (source?.fetchReviewDetails && ids)
      load(() => fetchReviews(source as ReviewDataSource, { ids, page: 0, limit, filter, sort }));
    else console.warn('selected source or query not found');
  });
  useEffect(() => ask(dataSource, productReviewId), [dataSource, productReviewId]);
  // Memoized so that the value published while waiting changes only with the id.
  const loading = useMemo(() => ({ productReviewId, loading: true, firstLoad: true }), [productReviewId]);
  const values = { idle: nothing, loading, 'loading-more': loading, success: payload, failure };
  return {
    state: status,
    tags: ['ReviewsZone', status],
    value: values[status],
    list: status === 'success' ? payload?.reviews : undefined,
  };
}

/** Shows what shoppers say of a product. */
export const ReviewsZone = zone({}, useReviewsZone);
