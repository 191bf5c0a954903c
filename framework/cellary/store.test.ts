/*
 * Checks the order in which a store serves actions, how long an effect lives and what a failing
 * reducer does to the rest. The state is a single number that `add` and `double` change, so the
 * sum gives away the order in which the actions were served. Effects and handlers dispatch while
 * an action is still being served, and that action is finished first.
 */
import { ignoreElements, map, tap, withLatestFrom } from 'rxjs';
import { createActionCreator, matches } from './actions';
import { type Effect, ofType } from './effects';
import { on } from './reducers';
import { createHandler, initializeCellary, Store } from './store';

const add = createActionCreator({ actionKey: 'add', callback: (amount: number) => amount });
const double = createActionCreator({ actionKey: 'double', callback: () => undefined });
const addReducer = on(
  matches(add),
  ({ payload }) =>
    (sum: number) =>
      sum + payload,
);
const doubleReducer = on(matches(double), () => (sum: number) => sum * 2);

test('the state comes first, then effects, then handlers, and what they dispatch waits for its turn', () => {
  const log: string[] = [];
  // The state has already been reduced when an effect hears of the action, so `sum` includes the
  // amount just added. The returned action is dispatched by the store.
  const doubleEachSum: Effect<number> = (action$, state$) =>
    action$.pipe(
      ofType(add),
      withLatestFrom(state$),
      map(([{ payload }, sum]) => {
        log.push(`effect +${payload} =${sum}`);
        return double.create();
      }),
    );
  const store = initializeCellary({
    initialState: 0,
    reducers: [addReducer, doubleReducer],
    effects: [doubleEachSum],
    handlers: [
      createHandler(matches(add), ({ payload }) => {
        log.push(`handler +${payload}`);
        // Only an amount of 1 leads to another `add`; without the condition the added 10 would
        // dispatch itself without end.
        if (payload === 1) store.dispatch(add.create(10));
      }),
      createHandler(matches(double), () => log.push('handler *2')),
    ],
  });
  store.state$.subscribe((sum) => log.push(`state ${sum}`));

  store.dispatch(add.create(1));

  // The first action queues `double` through the effect, then `add` of 10 through the handler: 0 +
  // 1 = 1, 1 * 2 = 2, 2 + 10 = 12, and the second `double` gives 24.
  expect(log).toEqual([
    'state 0',
    ...['state 1', 'effect +1 =1', 'handler +1'],
    ...['state 2', 'handler *2'],
    ...['state 12', 'effect +10 =12', 'handler +10'],
    ...['state 24', 'handler *2'],
  ]);
});

test('an effect begins with the current state and ends with its subscription', () => {
  const store = new Store(0);
  store.registerReducer(addReducer);
  store.dispatch(add.create(5));
  const seen: number[] = [];
  // What an effect emits is dispatched as an action, so the plain numbers have to be held back.
  const effect = store.registerEffect((_, state$) =>
    state$.pipe(
      tap((sum) => seen.push(sum)),
      ignoreElements(),
    ),
  );
  store.dispatch(add.create(1));
  effect.unsubscribe();
  store.dispatch(add.create(1));
  // The last `add` takes the state to 7, which the ended effect no longer sees.
  expect(seen).toEqual([5, 6]);
});

test('a reducer that fails is reported, and all else goes on', () => {
  const report = jest.spyOn(console, 'error').mockReturnValue();
  const store = new Store(0);
  store.registerReducer(addReducer);
  store.registerReducer(
    on(matches(double), () => () => {
      throw new Error('broken');
    }),
  );
  store.registerReducer(doubleReducer);
  store.registerHandler(matches(add), ({ payload }) => {
    if (payload > 1) return;
    store.dispatch(double.create());
    store.dispatch(add.create(10));
  });
  store.dispatch(add.create(1));
  // The reducer after the broken one still doubles: 1 * 2 = 2, then 2 + 10 = 12.
  expect(store.state).toBe(12);
  expect(report.mock.calls).toEqual([[expect.stringContaining('double'), new Error('broken')]]);
});
