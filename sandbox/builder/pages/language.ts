/*
 * Shows the expression language at work: each line has an expression as written, its input where
 * there is one, and its result. `example` draws one line, and `examples` draws one for each chain
 * of calls on the same input. The sections are built as constants while the module loads, and the
 * page then sets them inside two routing zones. Most inputs are read from the page's own address,
 * so the results change with its query.
 */
import { type Expression, field, mixed, pattern, piped, textOf } from '../expressions.ts';
import { heading, looks, member, section, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';

/** What editors write, what goes in, and what comes out. */
const example = (value: Expression, input?: Expression, form = textOf(value)): Part =>
  view(
    { paddingVertical: 12, borderTopWidth: 1, borderColor: '#E7E3E3', gap: 4 },
    text('note', form),
    view(
      { flexDirection: 'row', gap: 8 },
      ...(input ? [text('note', mixed(input, ' →'))] : []),
      text('label', mixed(value), { style: { ...looks.label, flexShrink: 1 } }),
    ),
  );

/**
 * Taken from the signature of `piped`, so `examples` accepts just what `piped` does.
 */
type Input = Parameters<typeof piped>[0];

/** An example for each way of using the same input. */
const examples = (input: Input, ...uses: Array<Parameters<typeof piped>[1][]>) =>
  uses.map((calls) => example(piped(input, ...calls), piped(input)));

const name = field('query.name');
/**
 * The query holds text, so the price is converted here once, before the sums and the currency use
 * it.
 */
const price = piped(field('query.price'), ['toNumber']);
const quantity = piped(field('query.quantity'), ['toNumber']);
/**
 * The example address has no `colour`, which lets the fallbacks in `choices` show.
 */
const missing = field('query.colour');
/**
 * Already a date, so the calls in `conversions` that need one can start from it.
 */
const day = piped('2027-03-21', ['parseISODate']);

/**
 * True from four on: `quantity=4` passes and `quantity=3` doesn't.
 */
const isGenerous = mixed(piped(quantity, ['isGreaterThan', 3]));

/**
 * With `quantity=4` and `price=49.5` the sum is 198. The last two labels use the same condition,
 * one as `if` and one as `else`, so that one of them stands in for the other.
 */
const greeting = view(
  { padding: 20, gap: 8, backgroundColor: '#FFDFD7' },
  text('headline', mixed('Hello ', piped(name, ['onFalsy', 'you'])), heading),
  text(
    'text',
    mixed(quantity, ' tanks come to ', piped(price, ['multiply', quantity], ['currency', 'AUD']), '.'),
    { if: isGenerous },
  ),
  text('label', 'We bring them to you for nothing.', { if: isGenerous }),
  text('label', 'From four tanks on, we bring them to you for nothing.', { else: isGenerous }),
);

/**
 * These are plain fields with no separate input, so their lines have no arrow.
 */
const scopes = section(
  'Where values come from',
  'The nearest zone, those around it, or one by its name.',
  ...['query.name', '$parent[1].path', '$(RoutingZone).url'].map((path) => example(field(path))),
  example(field('data.dataSources[1].implementation.client')),
);

/**
 * Each use is a list of calls, hence the double brackets: one pair for the chain, one for the call
 * and its arguments. What `isFuture` and `isPast` give depends on the day of the visit.
 */
const conversions = section(
  'Numbers, texts and dates',
  'What an address tells is a text until it is converted.',
  ...examples('12px', [['toNumber']]),
  ...examples(42, [['toString']]),
  ...examples('false', [['toBoolean']]),
  ...examples('2027-03-21', [['parseISODate']]),
  ...examples(day, [['localeFormatDate']], [['formatDateDistanceToNow']], [['isFuture']], [['isPast']]),
);

/**
 * With a price of 49.5, the limits show both sides of a comparison: 49.5 is at least 49.5, but not
 * at most 49. An argument can be an expression too, as in `add`, where 3 and a quantity of 4 make
 * 7.
 */
const sums = section(
  'Sums',
  'Prices and quantities, put together on the page.',
  ...examples(
    price,
    [['isGreaterThan', 40]],
    [['isLessThan', 40]],
    [['isGreaterThanOrEqualTo', 49.5]],
    [['isLessThanOrEqualTo', 49]],
    [['subtract', 10]],
    [['multiply', 3]],
    [['divideBy', 4]],
    [['negate']],
    [['modulo', 10]],
    [['floor']],
    [['ceiling']],
    [['toFixed', 2]],
  ),
  ...examples(3, [['add', quantity]]),
  ...examples(-8, [['absoluteValue']]),
);

/**
 * The pattern `warm$` needs its `i` flag, as the input ends in capitals. Of the two decoders,
 * `decodeURI` leaves `%2F` alone because a slash is reserved, while `decodeURIComponent` turns it
 * into a slash.
 */
const texts = section(
  'Texts',
  'The same words for a title, a button and an address.',
  ...examples(
    'soft and WARM',
    [['titleCase']],
    [['sentenceCase']],
    [['lowerCase']],
    [['replace', 'soft', 'smooth']],
    [['replaceAll', pattern('[aeiou]'), '·']],
    [['insertTextAfter', ' again']],
    [['insertTextBefore', 'Still ']],
    [['stringLength']],
    [['matches', pattern('warm$', 'i')]],
    [['encodeURI']],
    [['encodeURIComponent']],
  ),
  ...examples('a | b }} c', [['upperCase']]),
  ...examples('  new  ', [['trim']], [['trimStart']], [['trimEnd']]),
  ...examples('size%20M%2FL', [['decodeURI']], [['decodeURIComponent']]),
);

const choices = section(
  'Choices',
  'A value for each case, and one for when there is none.',
  ...examples(name, [['isEqualTo', 'Ada']], [['isNotEqualTo', 'Ada']], [['slice', 0, 2]]),
  ...examples(missing, [['onNullish', 'black']], [['onFalsy', 'black']], [['ifElse', 'chosen', 'open']]),
  example(piped(field('$(BagZone).total'), ['onError', 'no bag here'])),
  ...examples(price, [['currency', 'AUD']]),
  ...examples('[1, 2]', [['parseJSON']]),
);

/**
 * `$&` stands for the whole match, so writing it twice turns `a` into `aa`.
 */
const double: Parameters<typeof piped>[1] = ['replace', pattern('.+'), '$&$&'];
/**
 * The length is two to the power of `times`: 16 calls make 65,536 letters, and 30 would make
 * 1,073,741,824.
 */
const doubled = (times: number) => piped('a', ...Array.from({ length: times }, () => double));

let nested = piped(1);
// Each turn makes the sum so far the argument of a new `add`. The text of each level is replaced
// before the next one wraps it.
for (let depth = 0; depth < 500; depth += 1) nested = { ...piped(1, ['add', nested]), text: '' };

/**
 * The last three pass `undefined` as input to leave out the arrow, and a description as `form`, so
 * `textOf` isn't called on such large expressions.
 */
const failures = section(
  'What can’t be had',
  'It fails in its own place. The rest of the page stands.',
  example(field('$(BagZone).total')),
  example(piped('new', ['shout'])),
  example(piped('five', ['add', 1])),
  example(piped(5, ['add'])),
  example(piped(5, ['divideBy', 0])),
  example(piped('soon', ['parseISODate'])),
  example(piped('warm', ['matches', pattern('w(?=a)')])),
  example(doubled(30), undefined, 'A text that doubles thirty times'),
  example(nested, undefined, 'A sum within a sum, five hundred times'),
  example(
    piped(doubled(16), ['matches', pattern('(a+)+$')]),
    undefined,
    'A pattern that others stop at, on 65,536 letters',
  ),
);

/**
 * The inner zone sits in an outer one to give `$parent` in `scopes` something to reach. The query
 * in `example` supplies the name, quantity and price that the sections read.
 */
export const page: Page = {
  path: '/demo/language',
  example: '/demo/language?name=Ada&quantity=4&price=49.5',
  name: 'Words that know you',
  about: 'Texts that follow what is around them. This one reads its own address.',
  parts: [
    member(
      'RoutingZone',
      {},
      member(
        'RoutingZone',
        { style: { paddingBottom: 40 } },
        greeting,
        scopes,
        conversions,
        sums,
        texts,
        choices,
        failures,
      ),
    ),
  ],
};
