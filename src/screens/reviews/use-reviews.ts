import type { CommerceSortingOption, ReviewDetails } from '@framework/commerce/records';
import { logError } from '@src/common/log-error';
import { bazaarvoiceDataSource } from '@src/data/reviews';
import { filterExpressions, type ReviewFilterOption } from '@src/widgets/reviews/review-filters';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useEffect, useState } from 'react';
import { FETCH_AMOUNT } from './paging';
import { mostRelevant } from './sorting-options';

interface ReviewsRequest {
  sort: CommerceSortingOption;
  /** Absent until the shopper filters for the first time. */
  filter?: readonly ReviewFilterOption[];
  /** Every answer begins at the first review. */
  limit: number;
}

/** A product's reviews, and what a shopper can do with them. Each change asks anew, and only the last one counts. */
export function useReviews({ productId }: { productId: string }) {
  const [request, setRequest] = useState<ReviewsRequest>({ sort: mostRelevant, limit: FETCH_AMOUNT });
  const [progress, setProgress] = useState<'loading' | 'failed' | 'done'>('loading');
  const [reviewDetails, setReviewDetails] = useState<ReviewDetails>();
  const { sort, filter } = request;

  useEffect(() => {
    let isLast = true;
    const { limit } = request;
    setProgress('loading');
    bazaarvoiceDataSource
      .fetchReviews({
        ids: productId,
        sort: request.sort.id,
        limit,
        filter: filterExpressions(request.filter),
      })
      .then((details) => {
        if (!isLast) return;
        setReviewDetails(details);
        setProgress('done');
      })
      .catch((error) => {
        logError(error);
        if (!isLast) return;
        // The reviews on the screen are still the right ones when only more of them were wanted.
        const wantedMore = limit > FETCH_AMOUNT;
        if (wantedMore) showFailure();
        setProgress(wantedMore ? 'done' : 'failed');
      });
    return () => {
      isLast = false;
    };
  }, [productId, request]);

  const ask = (changes: Partial<ReviewsRequest> = {}) =>
    setRequest((last) => ({ ...last, limit: FETCH_AMOUNT, ...changes }));

  const state = {
    sort,
    filter,
    reviewDetails,
    isLoading: progress === 'loading',
    hasFailed: progress === 'failed',
  };
  const handlers = {
    handleSort: (option: CommerceSortingOption) => ask({ sort: option }),
    handleAddFilter: (options: readonly ReviewFilterOption[]) => ask({ filter: options }),
    handleClearFilter: () => ask({ filter: [] }),
    handleRemoveFilter: (optionId: string) => ask({ filter: filter?.filter(({ id }) => id !== optionId) }),
    handleLoadMore: (count: number) => ask({ limit: (reviewDetails?.limit || FETCH_AMOUNT) + count }),
    retry: () => ask(),
  };
  return [state, handlers] as const;
}
