/*
 * Defines the pipes that compute or compare numbers, as a list of descriptors that the registry
 * adds to its own. Three small factories cover the shapes that recur: the input alone, the input
 * against a comparand, and the input with an operand. They wrap the outcome of a plain function in
 * ok, so a computation that has to refuse an operand is written out with definePipe instead.
 * Nothing is kept between calls.
 */
import { fail, ok } from '@framework/cellary/result';
import { numberWithin } from '@framework/query-language/runtime-types';
import { definePipe, type PipeParameterDescriptor } from './descriptor';
import { asParameterGuard, ensureNumber, inputNumber } from './guards';

const number = (
  name: string,
  description: string,
  guard = ensureNumber(),
): PipeParameterDescriptor<number> => ({ name, description, type: 'number', guard });

const mathPipe = (identifier: string, description: string, compute: (input: number) => number) =>
  definePipe({
    identifier,
    description,
    pipedInputType: 'number',
    outputType: 'number',
    inputGuard: inputNumber(),
    parameterDescriptors: [],
    pipe: (input) => ok(compute(input)),
  });

/**
 * The relation goes into the description, so it has to read well between "is" and "the comparand".
 */
const comparison = (
  identifier: string,
  relation: string,
  compare: (input: number, comparand: number) => boolean,
) =>
  definePipe({
    identifier,
    description: `Tells whether the input is ${relation} the comparand.`,
    pipedInputType: 'number',
    outputType: 'boolean',
    inputGuard: inputNumber(),
    parameterDescriptors: [number('comparand', 'The number to compare the input with')],
    // The piped number stands on the left: 1 | isLessThan :2 asks 1 < 2. With NaN on either side
    // the four comparisons give false.
    pipe: (input, comparand) => ok(compare(input, comparand)),
  });

/**
 * The operator is no name to call the pipe by, as the registry takes names from identifier and
 * aliases.
 */
const operation = (
  identifier: string,
  operator: string,
  description: string,
  compute: (input: number, operand: number) => number,
) =>
  definePipe({
    identifier,
    operator,
    description,
    pipedInputType: 'number',
    outputType: 'number',
    inputGuard: inputNumber(),
    parameterDescriptors: [number('operand', 'The other number')],
    pipe: (input, operand) => ok(compute(input, operand)),
  });

/**
 * In this list negate gives a zero back as it came, because -input would turn 0 into -0.
 */
export const mathPipes = [
  comparison('isGreaterThan', 'greater than', (input, comparand) => input > comparand),
  comparison('isLessThan', 'less than', (input, comparand) => input < comparand),
  comparison('isGreaterThanOrEqualTo', 'greater than or equal to', (input, comparand) => input >= comparand),
  comparison('isLessThanOrEqualTo', 'less than or equal to', (input, comparand) => input <= comparand),
  operation('add', '+', 'Adds the operand to the input.', (input, operand) => input + operand),
  operation('subtract', '-', 'Takes the operand from the input.', (input, operand) => input - operand),
  operation('multiply', '*', 'Multiplies the input by the operand.', (input, operand) => input * operand),
  definePipe({
    identifier: 'divideBy',
    operator: '/',
    description: 'Divides the input by the operand.',
    pipedInputType: 'number',
    outputType: 'number',
    inputGuard: inputNumber(),
    parameterDescriptors: [number('operand', 'The number to divide by')],
    // -0 === 0 holds, so :-0 is refused too, and a zero operand gives neither Infinity nor NaN.
    pipe: (input, operand) => (operand === 0 ? fail('divideBy: divide by 0') : ok(input / operand)),
  }),
  mathPipe('absoluteValue', 'Drops the sign of the input.', Math.abs),
  mathPipe('negate', 'Changes the sign of the input.', (input) => (input === 0 ? input : -input)),
  definePipe({
    identifier: 'modulo',
    aliases: ['mod'],
    description: 'Gives what is left of the input after a division by the modulus.',
    pipedInputType: 'number',
    outputType: 'number',
    inputGuard: inputNumber(),
    parameterDescriptors: [number('modulus', 'The number to divide by')],
    // The result takes its sign from the input, not from the modulus: -7 % 3 is -1.
    pipe: (input, modulus) => ok(input % modulus),
  }),
  mathPipe('floor', 'Rounds the input down to a whole number.', Math.floor),
  mathPipe('ceiling', 'Rounds the input up to a whole number.', Math.ceil),
  definePipe({
    identifier: 'toFixed',
    description: 'Writes the input with the given number of digits after the point, rounding half up.',
    pipedInputType: 'number',
    outputType: 'string',
    inputGuard: inputNumber(),
    parameterDescriptors: [
      number('digits', 'How many digits follow the point', asParameterGuard(numberWithin(0, 100))),
    ],
    // Number's toFixed throws a RangeError outside 0 to 100, which the guard on digits keeps out.
    // A fraction in digits is cut off: :2.9 writes two digits, and 8.345 becomes 8.35.
    pipe: (input, digits) => ok(input.toFixed(digits)),
  }),
];
