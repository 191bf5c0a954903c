/*
 * Publishes a product's reviews, with the single reviews as the list to repeat over. The list and
 * the instance come from the review domain's hooks, their action creators are bound to the store,
 * and useWanted calls add or fetch depending on the list's status.
 */
import { useGlobalActionCreator } from '@framework/cellary';
import { numberBinding, textBinding } from '@framework/data-binding/bindings';
import { useReviewInstance, useReviewList } from '@framework/domains/review';
import { useWanted } from '@framework/zones/domains/use-wanted';
import { emptyArray } from '@framework/zones/iterable';
import { zone } from '@framework/zones/zone';
import { useMemo } from 'react';

interface ReviewsZoneProps {
  instanceId?: string;
  /** The product's. */
  reviewListId?: string;
  sortBy?: string;
  limit?: number;
  page?: number;
}

const bindings = {
  reviewListId: textBinding,
  sortBy: textBinding,
  limit: numberBinding,
  page: numberBinding,
};

/** Publishes what shoppers say about a product. Its children are there from the start. */
export const ReviewsZoneV2 = zone(
  bindings,
  ({ instanceId, reviewListId, limit, page, sortBy }: ReviewsZoneProps) => {
    const list = useReviewList({ instanceId, reviewListId });
    // Hooks have to run on every render, so this one is called even while there is no instance and
    // its argument is undefined.
    const add = useGlobalActionCreator(useReviewInstance({ instanceId })?.actionCreators.addReviewListData);
    const fetch = useGlobalActionCreator(list?.actionCreators.fetchReviewList);
    useWanted({
      id: reviewListId || undefined,
      record: list?.reviewListData,
      add,
      // Asked for while the list is idle. Another sortBy, limit or page alone doesn't fetch a list
      // again that has been loaded.
      load: () => fetch({ limit, page, sortBy }),
    });
    // Undefined until reviews have arrived. The state is success even so, and the list to repeat
    // over is empty.
    const details = list?.reviewListData.payload;
    const value = useMemo(() => ({ reviewList: details, id: reviewListId }), [details, reviewListId]);
    return {
      state: 'success',
      tags: ['EnhancedReviewZone', 'success'],
      value,
      list: details?.reviews ?? emptyArray,
    };
  },
);
