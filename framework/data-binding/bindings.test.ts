/*
 * Checks what each kind of binding makes of expressions, plain values and failures, and which
 * places in the data the bound properties read. Expressions are parsed once up front and read
 * against a single context.
 */
import { isOk } from '@framework/cellary/result';
import { addContext, noContexts } from '@framework/query-language/contexts';
import { parseMixedExpression } from '@framework/query-language/parser';
import {
  dictionaryOf,
  listOf,
  numberType,
  recordOf,
  textType,
} from '@framework/query-language/runtime-types';
import {
  arrayBinding,
  booleanBinding,
  getPropsRoots,
  mergePropsWithData,
  multiArrayBinding,
  numberBinding,
  recordBinding,
  textBinding,
  unknownBinding,
} from './bindings';

/**
 * `price` and `title` differ in type, so that either can stand in as the wrong value for the
 * other's binding.
 */
const contexts = addContext({ price: 20, title: 'Tank', sizes: ['S', 'M'], soldOut: true }, [], noContexts);

function parse(text: string) {
  const result = parseMixedExpression(text);
  if (!isOk(result)) throw new Error(result.failure);
  return result.ok;
}

const numbers = listOf(numberType);
const prices = dictionaryOf(numberType);
/**
 * A dictionary takes a number under any name, while this record knows `name` alone; `other`
 * therefore empties it, even with a text.
 */
const named = recordOf({ name: textType });
/**
 * There is one context, so `$parent[1]` finds nothing. It serves as the expression that parses but
 * fails when read.
 */
const [price, title, missing] = ['{{ price }}', '{{ title }}', '{{ $parent[1] }}'].map(parse);

test.each([
  ['a text', textBinding, parse('Price: {{ price }} or {{ $parent[1] }}'), 'Price: 20 or !error'],
  ['a plain text', textBinding, 'Price', 'Price'],
  ['a number', numberBinding, price, 20],
  ['a number that is a text', numberBinding, title, 0],
  ['a plain number in a text', numberBinding, '24px', 24],
  ['a plain number that is none', numberBinding, 'many', Number.NaN],
  ['a flag', booleanBinding, parse('{{ soldOut }}'), true],
  ['a flag that is a number', booleanBinding, price, false],
  ['a plain flag of another type', booleanBinding, 'yes', 'yes'],
  ['anything', unknownBinding, parse('{{ sizes }}'), ['S', 'M']],
  ['anything that fails', unknownBinding, missing, undefined],
  ['a list', arrayBinding(listOf(textType)), parse('{{ sizes }}'), ['S', 'M']],
  ['a list of the wrong things', arrayBinding(numbers), parse('{{ sizes }}'), []],
  ['a plain list in a text', arrayBinding(numbers), '[1,2]', [1, 2]],
  ['a plain list in a broken text', arrayBinding(numbers), '[1,', []],
  ['a list of expressions', multiArrayBinding(numbers), [price, price], [20, 20]],
  ['a list with a wrong one', multiArrayBinding(numbers), [price, title], [undefined, undefined]],
  ['an empty list of expressions', multiArrayBinding(numbers), [], []],
  ['a record', recordBinding(prices), { a: price, b: 'kept' }, { a: 20, b: 'kept' }],
  ['a record with a wrong value', recordBinding(prices), { a: title, b: 5 }, {}],
  ['a record with a name that it can’t have', recordBinding(named), { name: title, other: title }, {}],
])('%s', (_, binding, given, expected) => {
  const bindings = new Map([['prop', binding]]);
  // `other` has no binding and must come back as the expression it was. In the records, plain
  // values such as 'kept' pass unchecked, since the type is tested just for expressions.
  expect(mergePropsWithData(bindings, { prop: given, other: price }, contexts)).toEqual({
    prop: expected,
    other: price,
  });
});

test('each place is read once, and what isn’t bound is not read', () => {
  const bindings = new Map([
    ['first', textBinding],
    ['second', numberBinding],
    ['absent', numberBinding],
  ]);
  // `price` is read twice but listed once. `other` has an expression without a binding, and
  // `absent` a binding without a value, so neither adds a place.
  const props = { first: parse('{{ price }} {{ title }}'), second: price, other: missing };
  expect(getPropsRoots(bindings, props).map(({ paths }) => paths[0]?.name)).toEqual(['price', 'title']);
  // Absent properties have to be skipped, not bound: `numberBinding` would turn a missing value
  // into 0.
  expect(mergePropsWithData(bindings, {}, contexts)).toEqual({});
});
