/*
 * Checks which actions asyncAction sends for a promise, and what text getErrorMessage finds in a
 * failure.
 */
import { actionTypeGenerator, asyncAction, getErrorMessage } from './async-action';

const types = actionTypeGenerator('CART').async('GET');

async function report(promise: Promise<unknown>, dispatch = (_: { type: string }) => {}) {
  const actions: object[] = [];
  asyncAction(promise, types, (action) => {
    actions.push(action);
    dispatch(action);
  });
  // The start is sent before asyncAction returns, even when the promise is already settled.
  expect(actions).toEqual([{ type: 'CART_GET_START' }]);
  // setImmediate comes after the waiting promise callbacks, so the end has been reported by then.
  await new Promise(setImmediate);
  return actions.slice(1);
}

test('a request is reported when it starts and when it ends', async () => {
  expect(await report(Promise.resolve(5))).toEqual([{ type: 'CART_GET_DONE', value: 5 }]);
  expect(await report(Promise.reject('Unauthorized'))).toEqual([
    { type: 'CART_GET_FAIL', error: 'Unauthorized' },
  ]);
});

test('an answer that the store fails on is a failure too', async () => {
  const error = new Error('No reducer is perfect');
  const actions = await report(Promise.resolve(5), ({ type }) => {
    // Only the done action throws. It has been recorded by then, so the failure comes second.
    if (type === types.done) throw error;
  });
  expect(actions.at(-1)).toEqual({ type: 'CART_GET_FAIL', error });
});

// Whatever has no text to show gives an empty message instead of undefined.
test.each([
  ['Unauthorized', 'Unauthorized'],
  [new Error('No connection'), 'No connection'],
  [{ status: 400 }, ''],
  [undefined, ''],
])('the message of %p is "%s"', (error, message) => {
  expect(getErrorMessage({ type: types.fail, error })).toBe(message);
});
