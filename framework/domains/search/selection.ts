/*
 * Turns a shopper's choice of filter or order into a changed listing and, where wanted, a new
 * request. A choice first marks the option inside the held listing; an effect then sends the
 * matching set command, whose reducer works out the selection from those marks and stores it
 * beside the listing. A second effect answers that set command by asking again if its flag says
 * so. The steps build on each other: the selection is derived from marks already made, and the
 * request reads the selection already stored.
 */
import {
  type Action,
  type ActionCreator,
  type ActionReducer,
  type ComposableLens,
  combineActionReducers,
  type Effect,
  type Lens,
  matches,
  ofType,
  on,
  withLens,
} from '@framework/cellary';
import type { CommerceSelectedRefinements } from '@framework/commerce/records';
import { mergeMap, withLatestFrom } from '@framework/domains/machinery/streams';
import { map } from '@framework/streams';
import type { DomainProductIndex, ListingQuery } from './records';
import { createSelectedRefinements, findSelectedSort, setSort, toggleRefinement } from './refinements';

/**
 * Packs the optional answer into a Flag payload; asksAgain below reads it back out, so the two
 * must agree on the form.
 */
type Derive<Flag> = ActionCreator<[asksAgain?: boolean], Flag>;

/** A listing with filters and orders to choose from: where it is kept, and what asks for it again. */
export interface RefinedListing<Root, Flag> {
  /**
   * Undefined while no listing is held. Toggling then leaves the refinements undefined, and no
   * request is made.
   */
  readonly listing: ComposableLens<Root, DomainProductIndex | undefined>;
  readonly selectedRefinements: Lens<Root, CommerceSelectedRefinements | undefined>;
  readonly selectedSort: Lens<Root, string | undefined>;
  readonly commands: {
    readonly toggleRefinement: ActionCreator<
      never[],
      Flag & { input: CommerceSelectedRefinements; isSelected?: boolean }
    >;
    readonly selectSortOption: ActionCreator<never[], Flag & { selectedSort: string }>;
    readonly setSelectedRefinements: Derive<Flag>;
    readonly setSelectedSort: Derive<Flag>;
  };
  readonly asksAgain: (flag: Flag) => boolean | undefined;
  /**
   * May return undefined to decline, in which case nothing is sent.
   */
  readonly askAgain: (state: Root, listing: DomainProductIndex, query: ListingQuery) => Action | undefined;
}

/** Marks what is chosen in the listing itself, and keeps beside it what the marks come to. */
export const createSelectionReducer = <Root, Flag>({
  listing,
  selectedRefinements,
  selectedSort,
  commands,
}: RefinedListing<Root, Flag>): ActionReducer<Root> =>
  combineActionReducers<Root>(
    on(matches(commands.toggleRefinement), ({ payload: { input, isSelected } }) =>
      withLens(listing.extendWithPath('refinements'))(
        (refinements) => refinements && toggleRefinement(refinements, input, isSelected),
      ),
    ),
    on(matches(commands.selectSortOption), ({ payload }) =>
      withLens(listing.extendWithPath('sortingOptions'))((options) => setSort(payload.selectedSort, options)),
    ),
    on(
      matches(commands.setSelectedRefinements),
      () => (state) =>
        selectedRefinements.set(createSelectedRefinements(listing.get(state)?.refinements))(state),
    ),
    on(
      matches(commands.setSelectedSort),
      () => (state) => selectedSort.set(findSelectedSort(listing.get(state)?.sortingOptions))(state),
    ),
  );

/** Asks for the listing with what is chosen by now, where the choice wants that. */
export function createSelectionEffects<Root, Flag>({
  listing,
  selectedRefinements,
  commands,
  asksAgain,
  askAgain,
}: RefinedListing<Root, Flag>) {
  // Inside this function toggleRefinement is the command, and hides the imported helper of that
  // name which the reducer uses.
  const { toggleRefinement, selectSortOption, setSelectedRefinements, setSelectedSort } = commands;

  // Gives a list of one action or none, which mergeMap flattens, so an empty list sends nothing.
  // The order is worked out afresh from the listing's options, while the refinements come from the
  // stored selection and are only as recent as the last setSelectedRefinements.
  function requery(state: Root): Action[] {
    const held = listing.get(state);
    const action =
      held &&
      askAgain(state, held, {
        pageData: held.pageData,
        sortBy: findSelectedSort(held.sortingOptions),
        refinements: selectedRefinements.get(state),
      });
    return action ? [action] : [];
  }

  // Takes the state together with the set command rather than with the choice before it, because
  // the stored selection is brought up to date by that set command. A flag of false or undefined
  // ends the chain here.
  const requeryAfter =
    (derive: Derive<Flag>): Effect<Root> =>
    (action$, state$) =>
      action$.pipe(
        ofType(derive),
        withLatestFrom(state$),
        mergeMap(([{ payload }, state]) => (asksAgain(payload) ? requery(state) : [])),
      );

  // Only carries the flag onward. A choice flagged true becomes setSelectedSort flagged true,
  // which leads to one request; one without a flag still updates the stored order, but asks for
  // nothing.
  const selectSortEffect: Effect<Root> = (action$) =>
    action$.pipe(
      ofType(selectSortOption),
      map(({ payload }) => setSelectedSort.create(asksAgain(payload))),
    );

  const toggleRefinementEffect: Effect<Root> = (action$) =>
    action$.pipe(
      ofType(toggleRefinement),
      map(({ payload }) => setSelectedRefinements.create(asksAgain(payload))),
    );

  return {
    selectSortEffect,
    setSelectedSortEffect: requeryAfter(setSelectedSort),
    toggleRefinementEffect,
    setSelectedRefinementsEffect: requeryAfter(setSelectedRefinements),
  };
}
