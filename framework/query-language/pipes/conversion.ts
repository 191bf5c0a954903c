/*
 * Defines the pipes that turn an input into a number, a text or a boolean. Their guards see the
 * input first, so a conversion never has to deal with an input that has failed. Only `toNumber`
 * returns a failure of its own.
 */
import { fail, ok } from '@framework/cellary/result';
import { anyType } from '@framework/query-language/runtime-types';
import { outputToString } from '@framework/query-language/values';
import { definePipe } from './descriptor';
import { asInputGuard, inputString } from './guards';

export const conversionPipes = [
  definePipe({
    identifier: 'toNumber',
    description: 'Converts the input text to a number if possible.',
    pipedInputType: 'string',
    outputType: 'number',
    inputGuard: inputString(),
    parameterDescriptors: [],
    pipe: (text) => {
      // `parseFloat` reads as far as the number goes: '12px' gives 12, while 'px12' and an empty
      // text give NaN and so fail.
      const number = Number.parseFloat(text);
      return Number.isNaN(number) ? fail(`toNumber: cannot parse string ${text}`) : ok(number);
    },
  }),
  definePipe({
    identifier: 'toString',
    description: 'Converts the input to a text.',
    pipedInputType: 'unknown',
    outputType: 'string',
    inputGuard: asInputGuard(anyType),
    parameterDescriptors: [],
    pipe: (value) => ok(outputToString(value)),
  }),
  definePipe({
    identifier: 'toBoolean',
    description: 'Tells whether there is something in the input: a text, a number other than zero, a list.',
    pipedInputType: 'unknown',
    outputType: 'boolean',
    inputGuard: asInputGuard(anyType),
    parameterDescriptors: [],
    // This is JavaScript's truthiness: an empty list and the text 'false' both give true.
    pipe: (value) => ok(Boolean(value)),
  }),
];
