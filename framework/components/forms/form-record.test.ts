/*
 * Runs single entries through readRecord and findErrors, one after the other as a form would, and
 * looks only for an error under the name `field`. The first table goes through the kinds of
 * fields, the second through a password and its repetition.
 */
import { type FieldType, repetitionOf } from './field-kinds';
import { findErrors, readRecord } from './form-record';

/** Whether a form takes what one of its fields holds. */
function accepts(type: FieldType, entry: unknown, others: Record<string, FieldType> = {}, value = {}) {
  const types = { ...others, field: type };
  // Reading comes first because it turns entries into what the checks get: 800 becomes '800', and
  // '' becomes undefined.
  const errors = findErrors(types, readRecord(types, { ...value, field: entry }), {});
  // The name has to be looked up, not the message, since a field that fails without any message is
  // entered with ''.
  return !('field' in errors);
}

test.each([
  ['text', 'Ada', true],
  ['text', ' ', false],
  ['text', undefined, false],
  ['optionalText', undefined, true],
  ['number', '0800', true],
  ['number', 800, true],
  ['number', '08o0', false],
  ['number', '', false],
  ['yesNo', undefined, true],
  ['password', 'secret', true],
  ['password', 'secre', false],
  ['email', ' ada@solvane.example ', true],
  ['email', 'ada@solvane.e', false],
  ['email', 'ada@solvane.ex4', false],
  ['email', 'ada@solvane', false],
  ['email', 'ada..l@solvane.example', false],
  ['email', 'ada l@solvane.example', false],
  ['email', '"ada l@home"@solvane.example', true],
  ['email', 'ada@[999.0.0.1]', true],
] as const)('a field of the kind %s takes %j: %s', (type, entry, isTaken) => {
  expect(accepts(type, entry)).toBe(isTaken);
});

// Two empty passwords are equal and still don't pass.
test.each([
  ['secret', 'secret', true],
  ['secret', 'secres', false],
  ['', '', false],
])('the password %j is repeated by %j: %s', (password, repeated, isRepeated) => {
  const repetition = repetitionOf('password', String, 'mismatch');
  expect(accepts(repetition, repeated, { password: 'text' }, { password })).toBe(isRepeated);
});
