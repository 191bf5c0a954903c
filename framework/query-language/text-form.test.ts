/*
 * Checks the parser and the printer against each other. Texts in their canonical form have to give
 * the expected tokens and come back from them unchanged; other spellings have to parse like their
 * canonical form. Faulty texts have to fail with a message and a place, and nesting has to stop at
 * a fixed depth.
 */
import { fail, ok } from '@framework/cellary/result';
import { parseEmbeddedExpression, parseMixedExpression, parsePureExpression } from './parser';
import { formatAST } from './printer';
import {
  addPath,
  addPipes,
  type DataContext,
  makeBooleanLiteral,
  makeEmptyRootToken,
  makeMergeField,
  makeNumberLiteral,
  makePipeToken,
  makeRegExpLiteral,
  makeRootScope,
  makeStringLiteral,
  makeTaggedIndexedScope,
  makeThisScope,
  makeUndefinedLiteral,
  type ValueToken,
} from './tokens';

/**
 * Adds the names from left to right to an empty root. Without a scope the default of
 * makeEmptyRootToken applies, the nearest context.
 */
const field = (path: string[], scope?: DataContext) =>
  makeMergeField(path.reduce((root, name) => addPath(name)(root), makeEmptyRootToken(scope)));

const piped = (token: ValueToken, name: string, ...args: ValueToken[]) =>
  addPipes(token, [makePipeToken(name, args)]);

// A row is the text followed by its tokens, so [''] stands for a text without any. Outside of
// braces, $this and a closing }} are plain text.
test.each<[text: string, ...tokens: ValueToken[]]>([
  [''],
  ['$this }} is "plain"', makeStringLiteral('$this }} is "plain"')],
  ['Hello {{ firstName }}!', makeStringLiteral('Hello '), field(['firstName']), makeStringLiteral('!')],
  [
    '{{ $(ProductIndexZone) | onError :undefined }}',
    piped(field([], makeTaggedIndexedScope('ProductIndexZone', 0)), 'onError', makeUndefinedLiteral()),
  ],
  ['{{ $(ProductZone[2]).title }}', field(['title'], makeTaggedIndexedScope('ProductZone', 2))],
  [
    "{{ $parent[1].items[0]['display name'] }}",
    field(['items', '0', 'display name'], { _tag: 'IndexedContext', value: 1 }),
  ],
  ['{{ $this[0].title }}', field(['0', 'title'])],
  ['{{ $this }}', field([], makeThisScope())],
  ['{{ $root.cart.items }}', field(['cart', 'items'], makeRootScope())],
  ["{{ ['true'].null[-1] }}", field(['true', 'null', '-1'])],
  [
    '{{ 3 | add :{{ quantity | toNumber }} }}',
    piped(makeNumberLiteral(3), 'add', piped(field(['quantity']), 'toNumber')),
  ],
  [
    '{{ list | slice :-0 :1.5e-7 }}',
    piped(field(['list']), 'slice', makeNumberLiteral(-0), makeNumberLiteral(1.5e-7)),
  ],
  [
    String.raw`{{ code | matches :/^[/"]\/}}$/gi }}`,
    piped(field(['code']), 'matches', makeRegExpLiteral(/^[/"]\/}}$/gi)),
  ],
  ['{{ "a | b }} c" | upperCase }}', piped(makeStringLiteral('a | b }} c'), 'upperCase')],
  [String.raw`{{ 'a "b" \'c\' \d' | trim }}`, piped(makeStringLiteral(String.raw`a "b" 'c' \d`), 'trim')],
  ['{{ true }}{{ trueName }}', makeBooleanLiteral(true), field(['trueName'])],
])('%s reads as its tokens, and they print as the text', (text, ...tokens) => {
  expect(parseMixedExpression(text)).toEqual(ok(tokens));
  // Holds for canonical spelling only, which is why texts with other spacing or a needless $this
  // are in the next table.
  expect(formatAST(tokens)).toBe(text);
});

test.each([
  ['{{$(CategoryZone[0])}}', '{{ $(CategoryZone) }}'],
  ['{{ $this.title|add:1 }}', '{{ title | add :1 }}'],
  ['$this', '{{ $this }}'],
  ['name | trim', '{{ name | trim }}'],
])('%s is understood as %s', (text, canonical) => {
  // The printer is left out: both texts have to give the same result. The braces may be missing in
  // the first, but not in the second.
  expect(parseEmbeddedExpression(text)).toEqual(parsePureExpression(canonical));
});

// Places count from 0 at the start of the whole text, braces included. In '{{ title' the closing
// braces are missed at 8, which is the length of the text.
test.each([
  ['{{ title | }}', 'The name of a pipe expected at 11'],
  ['{{ }}', 'A value expected at 3'],
  ['{{ title', '"}}" expected at 8'],
  ['{{ title. }}', 'The name of a field expected at 9'],
  ["{{ 'title }}", 'A text in quotes expected at 3'],
  ['{{ title }}!', 'The end expected at 11'],
  ['!{{ title }}', '"{{" expected at 0'],
])('%s is refused with the place', (text, failure) => {
  expect(parsePureExpression(text)).toEqual(fail(failure));
});

test('groups lie in each other a hundred times at most', () => {
  // One level opens with 12 characters, so a hundred take up 0 to 1199. The next "{{" ends before
  // 1202, the place that the failure names.
  const nested = (depth: number) => `${'{{ 1 | add :'.repeat(depth)}1${' }}'.repeat(depth)}`;
  expect(parsePureExpression(nested(100))).toHaveProperty('ok');
  // With 20,000 levels the parser has to give up with a failure, not run out of stack.
  expect(parsePureExpression(nested(20_000))).toEqual(fail('Less nesting expected at 1202'));
});
