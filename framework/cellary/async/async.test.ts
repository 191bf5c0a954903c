/*
 * Runs the same expectations against two ways of declaring an asynchronous record, the adaptor and
 * the builder with its pipe of options, to keep them alike. Each test starts a store, dispatches
 * fetches and then settles the calls by hand, in whatever order it needs. Results are read from
 * the state and from a log of the subtypes that were dispatched. A last test, for the adaptor
 * alone, follows each state of a call whose result is shown in advance.
 */
import {
  type Action,
  createActionCreator,
  createLens,
  initializeCellary,
  matches,
  pipe,
} from '@framework/cellary';
import {
  type AsyncState,
  asyncBuilder,
  buildAsyncEffectWithLens,
  buildCombinedLensedReducers,
  createAsyncAdaptor,
  createIdleState,
  createSuccessState,
  withActionKey,
  withAsyncCallback,
  withEnableLoadingMore,
  withEndingActionFilter,
  withMapOnFailure,
  withMapOnSuccess,
  withStructureLens,
  withTriggerActionFilter,
} from '.';

interface State {
  pages: AsyncState<string[]>;
}

const lens = createLens<State>().fromPath('pages');
const fetchPage = createActionCreator({
  actionKey: 'fetchPage',
  // The payload is a tuple because it is spread as the arguments of the call.
  callback: (page: string): [string] => [page],
});
const reset = createActionCreator({ actionKey: 'reset', callback: () => undefined });

/** Calls that the test answers, each by the name of its page. */
function startCalls() {
  const calls = new Map<string, PromiseWithResolvers<string>>();
  // A timer fires after the pending promise callbacks have run, so the store has dealt with the
  // answer once this resolves.
  const settled = () => new Promise((resolve) => setTimeout(resolve));
  return {
    load(page: string): Promise<string> {
      // Thrown before there is a promise, unlike a refusal, which rejects one later.
      if (page === 'broken') throw new Error(page);
      const call = Promise.withResolvers<string>();
      calls.set(page, call);
      return call.promise;
    },
    answer(page: string) {
      // For a page without a call, such as "broken", nothing is resolved and this just waits.
      calls.get(page)?.resolve(page);
      return settled();
    },
    refuse(page: string) {
      calls.get(page)?.reject(new Error(page));
      return settled();
    },
  };
}

const append =
  (page: string) =>
  (pages: string[] = []) => {
    // Fails while the update is applied, after the call itself has succeeded.
    if (page === 'unreadable') throw new TypeError(page);
    return [...pages, page];
  };
/**
 * Takes the failure first and then ignores the payload and the older failure that the second step
 * offers.
 */
const asText = (failure: unknown) => () => String(failure);

const adaptor = createAsyncAdaptor({ actionKey: 'pages.async', lens });
/**
 * Has the same key and lens as the adaptor, so the action creators of the adaptor drive a store
 * declared with the builder as well.
 */
const base = pipe(asyncBuilder(), withActionKey('pages.async'), withStructureLens(lens));

type Load = ReturnType<typeof startCalls>['load'];

const styles = {
  adaptor: (load: Load) => ({
    reducers: [adaptor.combinedReducer],
    effects: [
      adaptor.createEffect({
        when: matches(fetchPage),
        endedBy: matches(reset),
        do: load,
        loadingMore: true,
        mapOnSuccess: append,
        mapOnFail: asText,
      }),
    ],
  }),
  builder: (load: Load) => ({
    reducers: [buildCombinedLensedReducers(base)],
    effects: [
      buildAsyncEffectWithLens(
        pipe(
          base,
          withTriggerActionFilter(matches(fetchPage)),
          withEndingActionFilter(matches(reset)),
          withAsyncCallback(([page]: [string]) => load(page)),
          withEnableLoadingMore(true),
          withMapOnSuccess(append),
          withMapOnFailure(asText),
        ),
      ),
    ],
  }),
};

describe.each(Object.entries(styles))('a record told by its %s', (_, declare) => {
  // Without pages the state starts as an empty object, which differs from one with an idle record.
  const start = (pages?: AsyncState<string[]>) => {
    const calls = startCalls();
    const log: string[] = [];
    // The actions fetchPage and reset have no subtype, so the log holds just the steps of the
    // record.
    const store = initializeCellary<Partial<State>>({
      initialState: pages ? { pages } : {},
      ...declare(calls.load),
      handlers: [({ subtype }: Action) => subtype && log.push(subtype)],
    });
    return { ...calls, log, store, fetch: (page: string) => store.dispatch(fetchPage.create(page)) };
  };

  test('the latest call wins, and the payload stays readable until then', async () => {
    const { store, log, fetch, answer } = start({ status: 'failure', payload: ['old'], failure: 'Error' });
    fetch('1');
    fetch('2');
    // The old failure goes as soon as a call starts, while the payload stays.
    expect(store.state.pages).toEqual({ status: 'loading', payload: ['old'] });
    await answer('2');
    // The first call is answered last and is dropped: page 1 is missing from the payload, and the
    // log has two loads but one success.
    await answer('1');
    expect(store.state.pages).toEqual({ status: 'success', payload: ['old', '2'] });
    expect(log).toEqual(['async:load', 'async:load', 'async:succeed']);
  });

  test.each([
    ['refused', 'refused', 'Error: refused'],
    ['that throws at once', 'broken', 'Error: broken'],
    ['with an answer that can’t be read', 'unreadable', 'TypeError: unreadable'],
  ])('a call %s fails alone', async (_, page, failure) => {
    const { store, log, fetch, answer, refuse } = start(createSuccessState(['1']));
    fetch(page);
    // The unreadable page has to be answered, since its error arises from the answer; the broken
    // one has failed already.
    await (page === 'refused' ? refuse(page) : answer(page));
    expect(store.state.pages).toEqual({ status: 'failure', payload: ['1'], failure });
    fetch('2');
    await answer('2');
    expect(store.state.pages).toEqual(createSuccessState(['1', '2']));
    // The first call starts from a success and counts as loading more. The second starts from a
    // failure and is a plain load, though there is a payload.
    expect(log).toEqual(['async:load-more', 'async:fail', 'async:load', 'async:succeed']);
  });

  test('a state without the record gets it with a call, not with a failure alone', async () => {
    const { store, fetch, answer } = start();
    store.dispatch(adaptor.actionCreators.revert.create(['1']));
    store.dispatch(adaptor.actionCreators.fail.create('Error'));
    // Neither action creates the record, since there was no call that they could belong to.
    expect(store.state).toEqual({});
    fetch('1');
    expect(store.state.pages?.status).toBe('loading');
    await answer('1');
    expect(store.state.pages).toEqual(createSuccessState(['1']));
  });

  test('an answer that something else has ended changes nothing', async () => {
    const { store, log, fetch, answer } = start(createIdleState());
    fetch('1');
    store.dispatch(reset.create());
    await answer('1');
    // Neither a success nor a failure follows the load, as the reset came before the answer.
    expect(log).toEqual(['async:load']);
  });
});

test('what was shown in advance is put back before the failure is told', async () => {
  const { load, refuse } = startCalls();
  const seen: unknown[] = [];
  const store = initializeCellary<State>({
    initialState: { pages: createSuccessState(['1']) },
    reducers: [adaptor.combinedReducer],
    effects: [
      adaptor.createEffect({
        when: matches(fetchPage),
        do: load,
        predict: ([page], pages = []) => [...pages, page],
        // Keeps the payload as it is, because the prediction has already added the page.
        mapOnSuccess: () => (pages) => pages,
        mapOnFail: asText,
      }),
    ],
  });
  store.state$.subscribe(({ pages }) => seen.push(pages));
  store.dispatch(fetchPage.create('2'));
  await refuse('2');
  // The third state is the point: the payload is back to ['1'] while the record is still loading,
  // so the failure never appears beside the predicted page.
  expect(seen).toEqual([
    { status: 'success', payload: ['1'] },
    { status: 'loading', payload: ['1', '2'] },
    { status: 'loading', payload: ['1'] },
    { status: 'failure', payload: ['1'], failure: 'Error: 2' },
  ]);
});
