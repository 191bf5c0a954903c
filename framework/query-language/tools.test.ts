/*
 * Checks the helpers that find what a parsed expression reads and tell expressions apart by shape.
 * Texts become token lists through parse, and the roots found are written back through print, so
 * both sides of a case are plain template text.
 */
import { extract, fail, ok } from '@framework/cellary/result';
import { addContext, noContexts } from './contexts';
import { parseMixedExpression } from './parser';
import { formatAST } from './printer';
import { makeMergeField, makeStringLiteral, type Root } from './tokens';
import {
  ensurePureExpression,
  evaluateDataRoots,
  getDataRoots,
  isExpression,
  isSimpleExpression,
  isStatic,
} from './tools';

/**
 * Throws on a text that doesn't parse, so a broken case can't pass as an expression without roots.
 */
const parse = (text: string) =>
  extract(
    (expression: Parameters<typeof getDataRoots>[0]) => expression,
    (failure: string) => {
      throw new Error(failure);
    },
  )(parseMixedExpression(text));

const print = (root: Root) => formatAST([makeMergeField(root)]);

// The first case is walked as a, b, a: the value comes before its arguments, and a repeated root
// keeps its first place. $this.a and a count as one root.
test.each([
  ['{{ a | ifElse :b :a }}', ['{{ a }}', '{{ b }}']],
  [
    '{{ 3 | add :{{ quantity | onError :$parent[1].quantity }} }}',
    ['{{ quantity }}', '{{ $parent[1].quantity }}'],
  ],
  ['{{ a }} and {{ $this.a }} and {{ a.b }}', ['{{ a }}', '{{ a.b }}']],
  ['plain', []],
])('%s reads at %j', (text, roots) => {
  expect(getDataRoots(parse(text)).map(print)).toEqual(roots);
});

test('roots are read in their order, each with its own failure', () => {
  const roots = getDataRoots(parse('{{ a }}{{ $parent[1] }}{{ b }}'));
  // A failed read doesn't stop those after it, and the missing b is ok(undefined), not a failure.
  expect(evaluateDataRoots(roots)(addContext({ a: 1 }, [], noContexts))).toEqual([
    ok(1),
    fail('Nothing is published at $parent[1]'),
    ok(undefined),
  ]);
});

test('expressions are told from plain values, and constant ones from others', () => {
  const [token = makeStringLiteral('')] = parse('{{ price }}');
  // The last one has a tag but no pipes, which isExpression also asks for.
  expect([[token], token, [], 'price', [{ _tag: 'StringLiteral' }]].map(isExpression)).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
  // A pipe leaves a literal static; null isn't counted as static, nor is a literal with text
  // beside it.
  expect(['{{ "a" | trim }}', '{{ a }}', '{{ null }}', 'a {{ 1 }}'].map(parse).map(isStatic)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect([token, ...parse('{{ a | trim }}')].map(isSimpleExpression)).toEqual([true, false]);
  expect(ensurePureExpression(token)).toEqual(ok(token));
  expect(ensurePureExpression(parse('Price: {{ price }}'))).toEqual(
    fail('Expression is not pure. Please remove any characters outside of the expression.'),
  );
});
