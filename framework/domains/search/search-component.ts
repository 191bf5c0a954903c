/*
 * Joins the reducer and the effects of one search component. Each kind of suggestions has its own
 * async record and effect, while a new search and a further page share the record of the results.
 * The term lies beside them and is set by an effect of its own as soon as a command asks for
 * something. The two resets empty their records, clear the term and end calls that are still on
 * their way. Filters and orders follow the selection rules that product listings use too.
 */
import {
  type Action,
  type ActionReducer,
  combineActionReducers,
  combineEffects,
  type Effect,
  EMPTY_ENTITY_STATE,
  type EntityState,
  matches,
  ofType,
  on,
  pipe,
} from '@framework/cellary';
import {
  buildAsyncEffectWithLens,
  buildCombinedLensedReducers,
  buildInitActionCreator,
  withActionKey,
  withAsyncCallback,
  withEnableLoadingMore,
  withEndingActionFilter,
  withMapOnFailure,
  withMapOnSuccess,
  withTriggerActionFilter,
} from '@framework/cellary/async';
import { failureText } from '@framework/domains/machinery/failure-text';
import { mergeMap } from '@framework/domains/machinery/streams';
import { map } from '@framework/streams';
import {
  type ComponentPlace,
  componentLens,
  createProductResultsAsyncBuilder,
  createResultsAdaptor,
  createSearchIndexLens,
  createSearchSelectedRefinementsLens,
  createSearchSelectedSortLens,
  createSuggestionsAdaptor,
  createSuggestionsAsyncBuilder,
  type SuggestionKey,
} from './adaptors';
import { appendPage } from './append-page';
import {
  createInternalSearchComponentActionCreators,
  createSearchComponentActionSpecifiers,
  type SearchComponentParameters,
} from './commands';
import type { ProductResultsQuery, Suggestion } from './records';
import { demandChoices } from './refinements';
import { createSelectionEffects, createSelectionReducer, type RefinedListing } from './selection';

/** Each kind of suggestions with the command that fetches it, which sources know by the same name. */
const suggestionCommands = {
  brandSuggestions: 'fetchBrandSuggestions',
  categorySuggestions: 'fetchCategorySuggestions',
  productSuggestions: 'fetchProductSuggestions',
  querySuggestions: 'fetchQuerySuggestions',
} as const satisfies Record<SuggestionKey, string>;

/**
 * Object.keys gives plain strings. The cast holds because the map above must have each suggestion
 * key and can have no other.
 */
const suggestionKeys = Object.keys(suggestionCommands) as SuggestionKey[];

interface Flag {
  willFetchSearchIndex?: boolean;
}

const toRefinedListing = <Root>(place: ComponentPlace<Root>): RefinedListing<Root, Flag> => ({
  listing: createSearchIndexLens(place),
  selectedRefinements: createSearchSelectedRefinementsLens(place),
  selectedSort: createSearchSelectedSortLens(place),
  commands: {
    ...createSearchComponentActionSpecifiers(place),
    ...createInternalSearchComponentActionCreators(place),
  },
  asksAgain: ({ willFetchSearchIndex }) => willFetchSearchIndex,
  // Repeats the search under the term it is handed, so a search for 'leggings' refined by black
  // stays a search for 'leggings'. Without state at the place there is no action.
  askAgain: (state, { searchTerm }, query) =>
    componentLens(place)
      .get(state)
      ?.actionCreators.fetchProductResults.create(searchTerm, { searchTerm, ...query }),
});

export function createSearchComponentReducer<Root>(place: ComponentPlace<Root>): ActionReducer<Root> {
  const { setSearchTerm } = createInternalSearchComponentActionCreators(place);
  // Used twice below: two action keys lead to the same record of results.
  const results = createProductResultsAsyncBuilder(place);
  return combineActionReducers(
    ...suggestionKeys.map((suggestionKey) =>
      buildCombinedLensedReducers(createSuggestionsAsyncBuilder({ ...place, suggestionKey })),
    ),
    buildCombinedLensedReducers(results),
    // Published scripts may know the results by this name too.
    buildCombinedLensedReducers(pipe(results, withActionKey('search:component:productResults.async'))),
    on(matches(setSearchTerm), ({ payload }) =>
      componentLens(place).extendWithPath('searchTerm').set(payload.searchTerm),
    ),
    createSelectionReducer(toRefinedListing(place)),
  );
}

/**
 * Fetches one kind of suggestions. Without a term the source isn't called and the list becomes
 * empty. A reset ends the call, so that a late answer can't fill a field that was emptied.
 */
function createSuggestionsEffect<Root>(
  place: ComponentPlace<Root>,
  suggestionKey: SuggestionKey,
): Effect<Root> {
  const commands = createSearchComponentActionSpecifiers(place);
  // The same name picks the action that starts the effect and the method of the source, so the two
  // must stay alike.
  const command = suggestionCommands[suggestionKey];
  // Replaces the suggestions that are held. Adding to them would leave those for 'leg' among those
  // for 'legg'.
  const { setAll } = createSuggestionsAdaptor({ ...place, suggestionKey }).entity.reducers;
  return buildAsyncEffectWithLens(
    pipe(
      createSuggestionsAsyncBuilder({ ...place, suggestionKey }),
      withTriggerActionFilter(matches(commands[command])),
      withEndingActionFilter(matches(commands.resetSuggestions)),
      withAsyncCallback(({ instance, searchTerm }: SearchComponentParameters & { searchTerm?: string }) =>
        searchTerm === undefined ? [] : instance[command](searchTerm),
      ),
      withMapOnSuccess(
        (suggestions: Suggestion[]) =>
          (held: EntityState<Suggestion> = EMPTY_ENTITY_STATE) =>
            setAll(suggestions)(held),
      ),
      withMapOnFailure(failureText),
    ),
  );
}

/** Empties the records, and forgets what was searched for. */
function createResetEffect<Root>(place: ComponentPlace<Root>): Effect<Root> {
  const { resetSuggestions, resetResults } = createSearchComponentActionSpecifiers(place);
  const { setSearchTerm } = createInternalSearchComponentActionCreators(place);
  // These actions don't depend on the reset that asks for them, so they are made once and sent
  // again each time.
  const emptySuggestions = suggestionKeys.map((suggestionKey) =>
    buildInitActionCreator(createSuggestionsAsyncBuilder({ ...place, suggestionKey })).create(
      EMPTY_ENTITY_STATE,
    ),
  );
  // Made without a payload, so the results become undefined, while emptied suggestions keep an
  // empty entity state.
  const emptyResults = createResultsAdaptor(place).async.actionCreators.init.create();
  // Both resets clear the one term that suggestions and results share. Resetting the suggestions
  // therefore also forgets the term of a search whose results stay.
  return combineEffects<Root>(
    (action$) =>
      action$.pipe(
        ofType(resetSuggestions),
        mergeMap(() => [...emptySuggestions, setSearchTerm.create()]),
      ),
    (action$) =>
      action$.pipe(
        ofType(resetResults),
        mergeMap(() => [emptyResults, setSearchTerm.create()]),
      ),
  );
}

/**
 * Notes the term when it is asked for, without waiting for an answer, so it is also set when the
 * call fails. Suggestions for 'leg' followed by a search for 'leggings' leave 'leggings'. Loading
 * more isn't among the commands, so a further page leaves the term alone.
 */
function createTermEffect<Root>(place: ComponentPlace<Root>): Effect<Root> {
  const commands = createSearchComponentActionSpecifiers(place);
  const { setSearchTerm } = createInternalSearchComponentActionCreators(place);
  return (action$) =>
    action$.pipe(
      ofType(
        ...Object.values(suggestionCommands).map((command) => commands[command]),
        commands.fetchProductResults,
      ),
      map(({ payload }) => setSearchTerm.create(payload.searchTerm)),
    );
}

/**
 * The input may be missing. The request then consists of the term alone.
 */
type ResultsRequest = SearchComponentParameters & { searchTerm?: string; input?: ProductResultsQuery };

/**
 * Gives the effects by name, so that one can be picked out. The component's own effect takes the
 * values and combines them.
 */
export function createProductResultsEffects<Root>(place: ComponentPlace<Root>) {
  const { fetchProductResults, loadMoreProductResults, resetResults } =
    createSearchComponentActionSpecifiers(place);
  // Both effects below start from this, and so write to the same record and word their failures
  // alike.
  const call = pipe(createProductResultsAsyncBuilder(place), withMapOnFailure(failureText));
  // Tells when a further page has lost its listing. If page 2 of 'leggings' is on its way when
  // 'tempo' is searched for, its products must not be added to those of 'tempo'.
  const beginsAnew = (action: Action) =>
    matches(fetchProductResults)(action) || matches(resetResults)(action);
  // A new search spreads the input after the term, so a term in the input wins. Loading more sends
  // the input alone, which therefore has to carry the term, the page and the filters itself. Only
  // loading more appends its answer; a new search replaces what is held.
  return {
    productResultsEffect: buildAsyncEffectWithLens(
      pipe(
        call,
        withTriggerActionFilter(matches(fetchProductResults)),
        withEndingActionFilter(matches(resetResults)),
        withAsyncCallback(({ instance, searchTerm, input }: ResultsRequest) =>
          demandChoices(instance.fetchProductResults({ searchTerm, ...input })),
        ),
      ),
    ),
    loadMoreProductResultsEffect: buildAsyncEffectWithLens(
      pipe(
        call,
        withTriggerActionFilter(matches(loadMoreProductResults)),
        withEndingActionFilter(beginsAnew),
        withEnableLoadingMore(true),
        withAsyncCallback(({ instance, input }: SearchComponentParameters & { input: ProductResultsQuery }) =>
          demandChoices(instance.fetchProductResults(input)),
        ),
        withMapOnSuccess(appendPage),
      ),
    ),
    ...createSelectionEffects(toRefinedListing(place)),
  };
}

/**
 * The suggestions get one effect for each kind, so an answer or a failure of one kind leaves the
 * records of the others as they are.
 */
export const createSearchComponentEffect = <Root>(place: ComponentPlace<Root>): Effect<Root> =>
  combineEffects(
    ...suggestionKeys.map((suggestionKey) => createSuggestionsEffect(place, suggestionKey)),
    createResetEffect(place),
    createTermEffect(place),
    ...Object.values(createProductResultsEffects(place)),
  );
