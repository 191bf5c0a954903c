/*
 * Joins the reducer and the effects of one product index. A fetch adds a page to the listing that
 * is held, while a replace puts a new listing in its place. Both write to the same async record,
 * so a replace has to end a fetch that is still on its way. The rules for filters and orders come
 * from the selection module, which reaches this listing through toRefinedListing.
 */
import {
  type ActionReducer,
  combineActionReducers,
  combineEffects,
  type Effect,
  matches,
  pipe,
} from '@framework/cellary';
import {
  buildAsyncEffectWithLens,
  buildCombinedLensedReducers,
  withAsyncCallback,
  withEnableLoadingMore,
  withEndingActionFilter,
  withMapOnFailure,
  withMapOnSuccess,
  withTriggerActionFilter,
} from '@framework/cellary/async';
import { failureText } from '@framework/domains/machinery/failure-text';
import { mergeMap } from '@framework/domains/machinery/streams';
import {
  createProductIndexAsyncBuilder,
  createProductIndexLens,
  createSelectedRefinementsLens,
  createSelectedSortLens,
  type ProductIndexPlace,
  productIndexStateLens,
} from './adaptors';
import { appendPage } from './append-page';
import {
  createInternalProductIndexActionCreators,
  createProductIndexActionSpecifiers,
  type ProductIndexParameters,
} from './commands';
import type { ProductIndexQuery } from './records';
import { demandChoices } from './refinements';
import { createSelectionEffects, createSelectionReducer, type RefinedListing } from './selection';

interface Flag {
  willFetchProductIndex?: boolean;
}

const toRefinedListing = <Root>(place: ProductIndexPlace<Root>): RefinedListing<Root, Flag> => ({
  listing: createProductIndexLens(place),
  selectedRefinements: createSelectedRefinementsLens(place),
  selectedSort: createSelectedSortLens(place),
  commands: {
    ...createProductIndexActionSpecifiers(place),
    ...createInternalProductIndexActionCreators(place),
  },
  asksAgain: ({ willFetchProductIndex }) => willFetchProductIndex,
  // Asks with replace and not with fetch, because a page under a new filter must not be added to
  // the products of the old one. Without state at the place there is no action.
  askAgain: (state, { id }, query) =>
    productIndexStateLens(place)
      .get(state)
      ?.actionCreators.replaceProductIndex.create({ id, ...query }),
});

export const createProductIndexReducer = <Root>(place: ProductIndexPlace<Root>): ActionReducer<Root> =>
  combineActionReducers(
    buildCombinedLensedReducers(createProductIndexAsyncBuilder(place)),
    createSelectionReducer(toRefinedListing(place)),
  );

export function createProductIndexEffect<Root>(place: ProductIndexPlace<Root>): Effect<Root> {
  const { fetchProductIndex, replaceProductIndex } = createProductIndexActionSpecifiers(place);
  const { setSelectedRefinements } = createInternalProductIndexActionCreators(place);
  // The common part of both effects. The choices are checked inside the callback, so an answer
  // that breaks the check rejects the call and is mapped to a failure text.
  const call = pipe(
    createProductIndexAsyncBuilder(place),
    withAsyncCallback(({ instance, input }: ProductIndexParameters & { input: ProductIndexQuery }) =>
      demandChoices(instance.fetchProductIndex(input)),
    ),
    withMapOnFailure(failureText),
  );
  // A replace ends this effect's call. Otherwise page 2 of the unfiltered listing could arrive
  // after a filter and be added to the filtered products.
  const fetchEffect = buildAsyncEffectWithLens(
    pipe(
      call,
      withTriggerActionFilter(matches(fetchProductIndex)),
      withEndingActionFilter(matches(replaceProductIndex)),
      withEnableLoadingMore(true),
      withMapOnSuccess(appendPage),
    ),
  );
  // Has no appendPage, so the answer takes the place of the products held before.
  const replaceEffect = buildAsyncEffectWithLens(
    pipe(call, withTriggerActionFilter(matches(replaceProductIndex))),
  );
  // Within the pair the step goes first, so the reducer has handled it before the selection is
  // set.
  return combineEffects<Root>(
    fetchEffect,
    // What is chosen follows the marks of the new listing.
    (action$, state$) =>
      replaceEffect(action$, state$).pipe(mergeMap((step) => [step, setSelectedRefinements.create()])),
    ...Object.values(createSelectionEffects(toRefinedListing(place))),
  );
}
