/*
 * Runs pipes the way an expression does, from text through the evaluator to a result, instead of
 * calling descriptors directly. One table pairs expressions with the values they give, the other
 * with the exact text of their failures. Both go through evaluate, which reads from one shared set
 * of data.
 */
import { fail, ok } from '@framework/cellary/result';
import { addContext, noContexts } from '@framework/query-language/contexts';
import { makeRawDataResolver } from '@framework/query-language/evaluator';
import { loadPatterns } from '@framework/query-language/pattern';
import Decimal from 'decimal.js';

// Runs once before the first case, and a promise that it returns is waited for.
beforeAll(loadPatterns);

/**
 * one and other hold the same entries in a different order, which isEqualTo has to overlook.
 * minute is fixed when the module loads, so the cases with isFuture and isPast hold only if they
 * run within the 60 seconds after that.
 */
const data = {
  money: { value: new Decimal('1234.5'), currencyCode: 'AUD' },
  one: { a: 1, b: [2] },
  other: { b: [2], a: 1 },
  list: ['x', 'y', 'z'],
  minute: new Date(Date.now() + 60_000),
};
/**
 * Puts the braces around the text, so the tables hold bare expressions. A single context is added,
 * which is why $parent[4] finds nothing and onError has something to replace.
 */
const evaluate = (text: string) => makeRawDataResolver(`{{ ${text} }}`)(addContext(data, [], noContexts));

// The arithmetic runs from left to right: 10 / 4 = 2.5, + 1 = 3.5, * 2 = 7, - 0.5 = 6.5. In the
// case with "xaby" two groups exist, so $10 is read as $1 and a 0, which gives a0, while $5 stays
// as it is written.
test.each([
  ['"42abc" | toNumber', 42],
  ['42 | toString', '42'],
  ['"false" | toBoolean', true],
  ['null | toBoolean', false],
  ['"2021-02-28" | parseISODate', new Date(2021, 1, 28)],
  ['"2021-02-28" | parseISODate | localeFormatDate', '2/28/2021'],
  ['minute | formatDateDistanceToNow', 'in 1 minute'],
  ['minute | isFuture', true],
  ['minute | isPast', false],
  ['1 | isGreaterThan :1', false],
  ['1 | isGreaterThanOrEqualTo :1', true],
  ['1 | isLessThan :2', true],
  ['1 | isLessThanOrEqualTo :0', false],
  ['10 | divideBy :4 | add :1 | multiply :2 | subtract :0.5', 6.5],
  ['-7 | mod :3', -1],
  ['-0.5 | floor | absoluteValue', 1],
  ['0 | negate', 0],
  ['0.2 | ceiling | negate', -1],
  ['8.345 | toFixed :2.9', '8.35'],
  ['"hello  wORLD o\'neil" | titleCase', "Hello  World O'neil"],
  ['42 | sentenceCase', '42'],
  ['"straße" | capitalCase', 'STRASSE'],
  ['"ABC" | lowerCase', 'abc'],
  ['"a-b-c" | replace :"-" :"+"', 'a+b-c'],
  ['"a-b-c" | replace :/-/g :"+"', 'a+b+c'],
  ['"a-b-c" | replaceAll :"-" :"+"', 'a+b+c'],
  ['"abc" | replaceAll :"" :"."', '.a.b.c.'],
  ['"ab" | replace :/(?<one>a)|(?<other>c)/ :"[$<one>$<other>$<none>]"', '[a$<none>]b'],
  ['"xaby" | replace :/(a)(?<last>b)/ :"[$2$1$<last>$10$5$$$&$`]"', 'x[baba0$5$abx]y'],
  ['" a " | trim | insertTextBefore :" " | trimStart | insertTextAfter :" " | trimEnd | stringLength', 1],
  ['"ABC" | matches :/b/i', true],
  ['"xab" | matches :/ab/y', false],
  ['"abc" | matches :""', true],
  ['"a/b c" | encodeURI', 'a/b%20c'],
  ['"a/b c" | encodeURIComponent', 'a%2Fb%20c'],
  ['"a%2Fb%20c" | decodeURI', 'a%2Fb c'],
  ['"a%2Fb%20c" | decodeURIComponent', 'a/b c'],
  ['one | isEqualTo :other', true],
  ['list | isNotEqualTo :list', false],
  ['$parent[4] | onError :"none"', 'none'],
  ['0 | onNullish :1 | onFalsy :2', 2],
  ['missing | defaultIfNull :3', 3],
  ['list | ifElse :"some" :"none"', 'some'],
  ['"abcdef" | slice :-2', 'ef'],
  ['list | slice :1 :2', ['y']],
  ['money | currency', '$1,234.50'],
  ['"5" | currency :"GBP"', '£5.00'],
  ['"[1,2]" | parseJSON', [1, 2]],
])('%s gives %j', (text, expected) => {
  // toEqual tells 0 from -0, so the case with negate would fail on -0.
  expect(evaluate(text)).toEqual(ok(expected));
});

// A failure names the pipe it comes from. In the last case that of trim runs on to the end of the
// chain: toString and onNullish put their names in front of it, toNumber doesn't.
test.each([
  ['42 | toNumber', 'toNumber: expected string, got 42'],
  ['"abc" | toNumber', 'toNumber: cannot parse string abc'],
  ['"abc" | parseISODate', 'parseISODate: Invalid date string: abc'],
  ['"2021-02-28" | isPast', 'isPast: expected Date, got 2021-02-28'],
  ['"5" | add :1', 'add: expected number, got 5'],
  ['5 | divideBy :-0', 'divideBy: divide by 0'],
  ['5 | toFixed :101', 'toFixed: Parameter digits: expected number from 0 to 100, got 101'],
  ['"a" | replace :5 :""', 'replace: Parameter searchStringOrRegExp: expected RegExp, got 5'],
  ['"a" | replace :"a" :5', 'replace: Parameter replaceString: expected string, got 5'],
  ['"a" | matches', 'matches: Parameter searchPattern is required'],
  ['"a" | matches :/a(?=b)/', 'error parsing regexp: invalid or unsupported Perl syntax: `(?=`'],
  ['"100%" | decodeURIComponent', 'URI malformed'],
  ['5 | slice :1', 'slice: expected string | Array, got 5'],
  ['5 | currency :5', 'currency: Parameter currencyCode: expected undefined, got 5'],
  ['"x" | currency :"AUD"', 'Not an amount of money: "x"'],
  ['5 | trim | toNumber | toString | onNullish :1', 'onNullish: toString: trim: expected string, got 5'],
])('%s fails: %s', (text, failure) => {
  // The whole text is compared, so rewording a failure breaks its case here.
  expect(evaluate(text)).toEqual(fail(failure));
});
