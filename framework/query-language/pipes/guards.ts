/*
 * Makes the guards that stand between untyped values and the typed function of a pipe. A guard
 * first takes its context, for the messages, and then what it tests, and answers with the typed
 * value or a failure. Guards for arguments read an operand, which may be absent; guards for inputs
 * take the result of what came before, which may have failed already. With `coerce`, they convert
 * values as well as test them.
 */
import { fail, flatMap, flatten, isOk, ok, type Result } from '@framework/cellary/result';
import { attempt } from '@framework/query-language/attempt';
import { extractValueFromConstantLiteralToken } from '@framework/query-language/literals';
import {
  anyType,
  booleanType,
  dateType,
  listOf,
  numberType,
  patternType,
  type RuntimeType,
  textType,
} from '@framework/query-language/runtime-types';
import {
  type DqlValue,
  isMergedData,
  type MergedData,
  type ValueToken,
} from '@framework/query-language/tokens';
import { outputToString } from '@framework/query-language/values';

export interface PipeGuardContext {
  pipeName: string;
  /** Only while an argument is looked at. */
  parameterName?: string;
}

/** Lets through what a pipe can work with. It is made ready once, for its place in a pipe. */
type Guard<Tested, Value> = (context: PipeGuardContext) => (tested: Tested) => Result<Value, string>;

/** What an argument has come to. A literal may stand for itself; an argument that isn't there is nothing. */
type Operand = MergedData | ValueToken | undefined;

/**
 * An absent operand and merged data that holds undefined both read as undefined, so a guard that
 * has to tell them apart must look at the operand itself.
 */
const readOperand = (operand: Operand): DqlValue =>
  !operand || isMergedData(operand) ? operand?.value : extractValueFromConstantLiteralToken(operand);

export type ParameterGuard<Value> = Guard<Operand, Value>;
export type InputGuard<Value> = Guard<Result<DqlValue, string>, Value>;
export type RestGuard<Value> = Guard<readonly Operand[], Value[]>;

interface GuardOptions {
  /** Makes what is needed out of other values, too. */
  coerce?: boolean;
}

/**
 * Gives 'slice' for an input and 'slice: Parameter start' for an argument.
 */
const contextString = ({ pipeName, parameterName }: PipeGuardContext) =>
  parameterName === undefined ? pipeName : `${pipeName}: Parameter ${parameterName}`;

const mismatch = (context: PipeGuardContext, { name }: RuntimeType, got: string) =>
  fail(`${contextString(context)}: expected ${name}, got ${got}`);

/**
 * `Number` alone would also read lists and dates, such as 5 from ['5']; here they give NaN, as
 * undefined does. Null and an empty text give 0, and true gives 1.
 */
function toNumber(value: DqlValue): number {
  const isReadable = value === null || typeof value === 'string' || typeof value === 'boolean';
  return isReadable || typeof value === 'number' ? Number(value) : Number.NaN;
}

export const asParameterGuard =
  <Value>(type: RuntimeType<Value>): ParameterGuard<Value> =>
  (context) =>
  (operand) =>
    attempt(() => {
      const value = readOperand(operand);
      if (type.test(value)) return ok(value);
      // The word is written out for an absent argument, since undefined as output would leave the
      // end of the message empty.
      return mismatch(context, type, operand ? outputToString(value) : 'undefined');
    });

/**
 * With `convert`, the type isn't tested at all: whatever the conversion returns is taken. Without
 * it, the strict test decides.
 */
const required =
  <Value>(type: RuntimeType<Value>, convert?: (value: DqlValue) => Value): ParameterGuard<Value> =>
  (context) => {
    const test = asParameterGuard(type)(context);
    return (operand) => {
      // Only an absent argument is caught here. One that is there but holds null or undefined goes
      // on to the conversion or the test.
      if (!operand) return fail(`${contextString(context)} is required`);
      return convert ? attempt(() => ok(convert(readOperand(operand)))) : test(operand);
    };
  };

export const ensureString = ({ coerce }: GuardOptions = {}) =>
  required(textType, coerce ? outputToString : undefined);

export const ensureBoolean = ({ coerce }: GuardOptions = {}) =>
  required(booleanType, coerce ? Boolean : undefined);

export const ensureRegExp = () => required(patternType);

/**
 * Not built on `required`: an absent argument goes to the strict test, which reports 'got
 * undefined' instead of 'is required'.
 */
export const ensureNumber =
  ({ coerce }: GuardOptions = {}): ParameterGuard<number> =>
  (context) => {
    const test = asParameterGuard(numberType)(context);
    return (operand) => {
      // NaN stands for "not converted", also when coercion is off. The strict test then decides on
      // the original operand, so its message shows what was given.
      const converted = coerce ? toNumber(readOperand(operand)) : Number.NaN;
      return Number.isNaN(converted) ? test(operand) : ok(converted);
    };
  };

/**
 * Tests first and converts only what doesn't fit, so a value of the right type stays as it is. An
 * input that has failed passes through with its message unchanged, unlike in `asInputGuard`.
 */
const input =
  <Value>(type: RuntimeType<Value>, convert?: (value: DqlValue) => Value | undefined): InputGuard<Value> =>
  (context) =>
    flatMap((value: DqlValue) => {
      if (type.test(value)) return ok(value);
      const converted = convert?.(value);
      // Only undefined means that nothing could be made of the value; false, 0 and an empty text
      // are valid conversions.
      return converted === undefined ? mismatch(context, type, outputToString(value)) : ok(converted);
    });

export const inputString = ({ coerce }: GuardOptions = {}) =>
  input(textType, coerce ? outputToString : undefined);

export const inputBoolean = ({ coerce }: GuardOptions = {}) =>
  input(booleanType, coerce ? Boolean : undefined);

const anyList = listOf(anyType);

/**
 * `input` knows a failed conversion by undefined, and would let NaN through as a number.
 */
const toNumberIfAny = (value: DqlValue) => {
  const converted = toNumber(value);
  return Number.isNaN(converted) ? undefined : converted;
};

export const inputNumber = ({ coerce }: GuardOptions = {}) =>
  input(numberType, coerce ? toNumberIfAny : undefined);

/**
 * A list stays as it is, and any other value becomes the single item of a new one, even undefined.
 */
export const inputArray = ({ coerce }: GuardOptions = {}) =>
  input(anyList, coerce ? (value) => [value] : undefined);

export const inputDate = input(dateType);

/** What has failed before gets the name of this pipe in front. */
export const asInputGuard =
  <Value>(type: RuntimeType<Value>): InputGuard<Value> =>
  (context) =>
  (piped) => {
    if (!isOk(piped)) return fail(`${contextString(context)}: ${piped.failure}`);
    const value = piped.ok;
    return type.test(value) ? ok(value) : mismatch(context, type, outputToString(value));
  };

/** What the first guard refuses, the other one is asked about. */
export const alt =
  <Tested, Other>(alternative: () => Guard<Tested, Other>) =>
  <Value>(primary: Guard<Tested, Value>): Guard<Tested, Value | Other> =>
  (context) => {
    const test = primary(context);
    return (tested) => {
      const result = test(tested);
      // The first failure is dropped, so if both guards refuse, the message is that of the
      // alternative. The alternative isn't even made before it is needed.
      return isOk(result) ? result : alternative()(context)(tested);
    };
  };

/** Takes all arguments that are left, as texts. */
export const pathRestParameter: RestGuard<string> =
  ({ pipeName, parameterName }) =>
  (operands) =>
    flatten(
      operands.map((operand, index) =>
        ensureString({ coerce: true })({ pipeName, parameterName: `${parameterName}[${index}]` })(operand),
      ),
    );
