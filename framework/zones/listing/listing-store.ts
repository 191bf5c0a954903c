/*
 * Turns the actions of a product listing into a query, and each new query into a request for
 * products. The reducers only compute the next state; `fetchEachQuery` watches the `query` in it
 * and creates a `ProductIndexFetch`, which an effect made by `fetchFrom` answers from a data
 * source. An answer that succeeds comes back through the reducers of `listingRecord`, and
 * `state.query.page` is then copied to `shownPage`, so that the page shown follows the answer and
 * not just the press.
 */
import { type Effect, initializeCellary, matches, on } from '@framework/cellary';
import type { CommerceDataSource } from '@framework/commerce';
import type { CommerceProductQuery } from '@framework/commerce/records';
import { map } from '@framework/streams';
// Not among those: the app would start with it.
import { distinctUntilChanged } from 'rxjs/internal/operators/distinctUntilChanged';
import {
  ProductIndexFetch,
  ProductIndexFilter,
  ProductIndexNextPage,
  ProductIndexNextPageStart,
  ProductIndexOpen,
  ProductIndexPreviousPage,
  ProductIndexRemoveFilter,
  ProductIndexSearch,
  ProductIndexSort,
} from './actions';
import {
  addPage,
  createListingState,
  listingRecord,
  openCategory,
  type ProductIndexZoneState,
  removeFilter,
  select,
  startNextPage,
  toNextPage,
  toPreviousPage,
} from './listing-state';

/**
 * Queries are compared by reference: a reducer that returns an equal but new `query` object causes
 * another request, while one that keeps the object and changes other fields, such as `shownPage`,
 * causes none. The first query passes in any case, as there is none before it.
 */
const fetchEachQuery: Effect<ProductIndexZoneState> = (_, state$) =>
  state$.pipe(
    map(({ query }) => query),
    distinctUntilChanged(),
    map(ProductIndexFetch.create),
  );

/** Asks for its listing anew whenever the query is another. */
export const createListingStore = (query: CommerceProductQuery) =>
  initializeCellary<ProductIndexZoneState>({
    initialState: createListingState(query),
    reducers: [
      listingRecord.combinedReducer,
      on(matches(listingRecord.actionCreators.succeed), () => (state) => ({
        ...state,
        shownPage: state.query.page,
      })),
      // Taken here, so that no listing around this one fetches it, too.
      on(matches(ProductIndexFetch), () => (state) => state),
      on(matches(ProductIndexOpen), ({ payload }) => openCategory(payload)),
      on(matches(ProductIndexFilter), ({ payload }) => select(payload)),
      on(matches(ProductIndexRemoveFilter), ({ payload: { filterId } }) => removeFilter(filterId)),
      on(matches(ProductIndexSort), ({ payload: { sortBy } }) => select({ sortBy: sortBy.id })),
      on(matches(ProductIndexSearch), ({ payload }) => select(payload)),
      on(matches(ProductIndexNextPageStart), () => startNextPage),
      on(matches(ProductIndexNextPage), () => toNextPage),
      on(matches(ProductIndexPreviousPage), () => toPreviousPage),
    ],
    effects: [fetchEachQuery],
  });

/** Answers the queries of a listing. The latest one counts. */
export const fetchFrom = (
  fetchProductIndex: CommerceDataSource['fetchProductIndex'],
  pagination?: string,
): Effect<ProductIndexZoneState> =>
  listingRecord.createEffect({
    when: matches(ProductIndexFetch),
    do: fetchProductIndex,
    loadingMore: pagination === 'concatenate',
    mapOnSuccess: addPage(pagination),
  });
