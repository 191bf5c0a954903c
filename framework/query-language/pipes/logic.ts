/*
 * Defines the pipes that compare, choose between values, cut out a part, write money and read
 * JSON. Those that only pick or compare plain values go through `valuePipe`, which wraps what
 * `choose` returns as a success. The rest call `definePipe` directly because they need narrower
 * guards or, like `onError`, have to see a failed input.
 */
import { isOk, ok, type Result } from '@framework/cellary/result';
import builderI18n from '@framework/i18n/builder';
import {
  anyType,
  decimalType,
  listOf,
  nothingType,
  numberType,
  oneOf,
  recordOf,
  textType,
} from '@framework/query-language/runtime-types';
import type { DqlValue } from '@framework/query-language/tokens';
import equal from 'fast-deep-equal';
import { definePipe, type PipeParameterDescriptor } from './descriptor';
import { alt, asInputGuard, asParameterGuard, ensureNumber, ensureString, inputString } from './guards';

/**
 * Uses `asParameterGuard` rather than a guard that requires its argument, so an absent one is
 * tested as undefined.
 */
const anything = (name: string, description: string): PipeParameterDescriptor => ({
  name,
  description,
  type: 'unknown',
  guard: asParameterGuard(anyType),
});

interface ValuePipe {
  identifier: string;
  aliases?: readonly string[];
  operator?: string;
  description: string;
  outputType?: 'boolean';
  parameters: PipeParameterDescriptor[];
  choose: (input: DqlValue, ...values: DqlValue[]) => DqlValue;
}

/**
 * `texts` comes after the two types, so that a pipe can replace the output type 'unknown' by
 * 'boolean'. The guards come after `texts` and can't be replaced.
 */
const valuePipe = ({ parameters, choose, ...texts }: ValuePipe) =>
  definePipe({
    pipedInputType: 'unknown',
    outputType: 'unknown',
    ...texts,
    inputGuard: asInputGuard(anyType),
    parameterDescriptors: parameters,
    pipe: (input, ...values) => ok(choose(input, ...values)),
  });

const comparand = anything('comparand', 'The value to compare the input with');

const nothing = asParameterGuard(nothingType);
/**
 * For arguments that may be left out. If a value is neither a number nor nothing, the failure
 * names the type of `nothing`, as the guard asked last.
 */
const numberIfAny = alt(() => nothing)(ensureNumber());
const textIfAny = alt(() => nothing)(ensureString());

/**
 * Both kinds have a `slice` method with the same arguments, which is what lets the pipe treat them
 * alike.
 */
const textOrList = asInputGuard(oneOf(textType, listOf(anyType)));

/**
 * An amount that carries its own currency has to have both fields.
 */
const money = recordOf({ value: decimalType, currencyCode: textType });
const amount = asInputGuard(oneOf(numberType, textType, decimalType, money));

export const logicPipes = [
  valuePipe({
    identifier: 'isEqualTo',
    operator: '===',
    description: 'Tells whether the input and the comparand are alike in everything that they hold.',
    outputType: 'boolean',
    parameters: [comparand],
    choose: equal,
  }),
  valuePipe({
    identifier: 'isNotEqualTo',
    operator: '!==',
    description: 'Tells whether the input and the comparand differ in anything that they hold.',
    outputType: 'boolean',
    parameters: [comparand],
    // Contents are compared, not identity: two separate lists [1, 2] don't differ, but 1 and '1'
    // do.
    choose: (input, other) => !equal(input, other),
  }),
  definePipe({
    identifier: 'onError',
    description: 'Takes another value when the input has failed.',
    pipedInputType: 'unknown',
    outputType: 'unknown',
    // Wraps the whole result in a success. Otherwise the run would end at a failed input, and the
    // pipe could never replace it.
    inputGuard:
      () =>
      (piped): Result<Result<DqlValue, string>, string> =>
        ok(piped),
    parameterDescriptors: [anything('defaultIfError', 'The value to take then')],
    // `piped` is still a result here. A success is returned as it came, not wrapped a second time.
    pipe: (piped, other) => (isOk(piped) ? piped : ok(other)),
  }),
  valuePipe({
    identifier: 'onNullish',
    aliases: ['defaultIfNull'],
    description: 'Takes another value when the input is missing.',
    parameters: [anything('defaultIfNull', 'The value to take then')],
    // Only null and undefined are replaced; 0, false and an empty text stay.
    choose: (input, other) => input ?? other,
  }),
  valuePipe({
    identifier: 'onFalsy',
    aliases: ['defaultIfFalsy'],
    description: 'Takes another value when the input is missing, false, zero or an empty text.',
    parameters: [anything('defaultIfFalsy', 'The value to take then')],
    // NaN is replaced too, while an empty list stays.
    choose: (input, other) => input || other,
  }),
  valuePipe({
    identifier: 'ifElse',
    description: 'Chooses between two values by whether there is something in the input.',
    parameters: [
      anything('ifTrue', 'The value if there is'),
      anything('ifFalse', 'The value if there isn’t'),
    ],
    // Both values have passed their guards before the choice is made, so a failure in the one not
    // chosen still counts.
    choose: (input, ifTrue, ifFalse) => (input ? ifTrue : ifFalse),
  }),
  definePipe({
    identifier: 'slice',
    description:
      'Takes a part of a text or a list. Positions count from zero, and the one at the end is left out.',
    pipedInputType: 'string | unknown[]',
    outputType: 'string | unknown[]',
    inputGuard: textOrList,
    parameterDescriptors: [
      { name: 'start', description: 'Where the part begins', type: 'number', guard: ensureNumber() },
      {
        name: 'end',
        description: 'Where it ends',
        type: 'number | undefined',
        guard: numberIfAny,
      },
    ],
    // 'abcde' from 1 to 3 gives 'bc'. A negative position counts from the end, so -2 gives 'de',
    // and without an end the part runs to the last item.
    pipe: (input, start, end) => ok(input.slice(start, end)),
  }),
  definePipe({
    identifier: 'currency',
    description: 'Writes an amount of money. One that knows its currency needs no code.',
    pipedInputType: 'number | string | CurrencyObject',
    outputType: 'string',
    inputGuard: amount,
    parameterDescriptors: [
      {
        name: 'currencyCode',
        description: 'The code of the currency, such as AUD',
        type: 'string | undefined',
        guard: textIfAny,
      },
    ],
    // Inside this function, `amount` is the checked input and hides the guard of the same name.
    pipe: (amount, currencyCode) => ok(builderI18n.currency(amount, currencyCode)),
  }),
  definePipe({
    identifier: 'parseJSON',
    description: 'Reads the input as JSON.',
    pipedInputType: 'string',
    outputType: 'unknown',
    inputGuard: inputString({ coerce: true }),
    parameterDescriptors: [],
    // `JSON.parse` throws on malformed text, and it is the `attempt` around each pipe call that
    // this relies on. The guard turns other inputs into text first: the number 5 becomes '5' and
    // is read as 5 again.
    pipe: (text) => ok(JSON.parse(text)),
  }),
];
