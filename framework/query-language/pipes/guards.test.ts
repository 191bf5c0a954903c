/*
 * Checks the guards by themselves, with and without coercion, and the rest guard within a whole
 * pipe. Guards for arguments get merged data or literals, those for inputs get results, and the
 * exact wording of failures is part of what is expected.
 */
import { fail, ok } from '@framework/cellary/result';
import { makeMergedData, makeNullLiteral, makeNumberLiteral } from '@framework/query-language/tokens';
import { definePipe } from './descriptor';
import {
  ensureBoolean,
  ensureNumber,
  ensureString,
  inputArray,
  inputBoolean,
  inputNumber,
  inputString,
  pathRestParameter,
} from './guards';

const context = { pipeName: 'pipe', parameterName: 'size' };
const coerce = { coerce: true };

// ' 0x10 ' gives 16 because `Number` trims the text and reads hexadecimal. 'ten' gives NaN, so the
// strict test runs after all and names the original value in its failure.
test.each([
  ['a text of a number', ensureString(coerce), 5, ok('5')],
  ['a number of a text', ensureNumber(coerce), ' 0x10 ', ok(16)],
  ['a number of a word', ensureNumber(coerce), 'ten', fail('pipe: Parameter size: expected number, got ten')],
  ['a flag of an empty text', ensureBoolean(coerce), '', ok(false)],
  ['a flag', ensureBoolean(), 1, fail('pipe: Parameter size: expected boolean, got 1')],
])('an argument as %s', (_, guard, value, expected) => {
  expect(guard(context)(makeMergedData(value))).toEqual(expected);
});

// Literals aren't merged data, so their value is extracted from the token before it is converted.
test('a literal stands for itself', () => {
  expect(ensureString(coerce)(context)(makeNumberLiteral(5))).toEqual(ok('5'));
  expect(ensureBoolean(coerce)(context)(makeNullLiteral())).toEqual(ok(false));
});

// Undefined is written as an empty text, which is why that message ends after 'got '. An empty
// list counts as true, as every object does.
test.each([
  ['a list of one', inputArray(coerce), 'abc', ok(['abc'])],
  ['a list', inputArray(), 'abc', fail('pipe: expected Array, got abc')],
  ['a number of nothing', inputNumber(coerce), undefined, fail('pipe: expected number, got ')],
  ['a flag of a list', inputBoolean(coerce), [], ok(true)],
])('an input as %s', (_, guard, value, expected) => {
  expect(guard({ pipeName: 'pipe' })(ok(value))).toEqual(expected);
});

test('a pipe can take all arguments that are left, as texts', () => {
  const join = definePipe({
    identifier: 'join',
    description: '',
    pipedInputType: 'string',
    outputType: 'string',
    inputGuard: inputString(),
    parameterDescriptors: [],
    restParameterDescriptor: { name: 'part', guard: pathRestParameter },
    pipe: (input, ...parts: string[]) => ok([input, ...parts].join('/')),
  });
  expect(join.run(ok('a'), [1, true].map(makeMergedData))).toEqual(ok('a/1/true'));
  // No arguments are left here, and an empty list of them is no failure.
  expect(join.run(ok('a'), [])).toEqual(ok('a'));
});
