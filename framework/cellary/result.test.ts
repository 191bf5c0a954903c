/*
 * Checks how several results become one, with the first failure winning, and how a thrown value
 * becomes a failure.
 */
import { fail, flatMapAll, flatten, flattenRecord, isOk, ok, type Result, tryCatch } from './result';

/**
 * The tuple type lets the compiler know both values as numbers in the callback.
 */
const sum = (...results: [Result<number, string>, Result<number, string>]) =>
  flatMapAll(...results, (one, other) => ok(one + other));

test('several results give the values of all or the first failure', () => {
  expect(sum(ok(1), ok(2))).toEqual(ok(3));
  expect(sum(fail('first'), fail('second'))).toEqual(fail('first'));
  expect(flatten([ok(1), fail('first'), fail('second')])).toEqual(fail('first'));
  expect(flatten([ok(2), ok(1)])).toEqual(ok([2, 1]));
  expect(flattenRecord({ one: ok(1), two: fail('first'), three: fail('second') })).toEqual(fail('first'));
  expect(flattenRecord({ one: ok(1), two: ok(2) })).toEqual(ok({ one: 1, two: 2 }));
});

test('a success may hold nothing, a failure whatever was thrown', () => {
  // The success is `{ ok: undefined }` here: the key decides, not its value.
  expect(isOk(tryCatch(() => undefined))).toBe(true);
  expect(
    tryCatch(() => {
      throw 'text';
    }),
  ).toEqual(fail('text'));
});
