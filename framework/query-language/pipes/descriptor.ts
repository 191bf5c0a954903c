/*
 * Turns the definition of a pipe into a descriptor that can be run on results and arguments of
 * unknown type. `definePipe` prepares the guards once. Each run then checks the input, the
 * arguments in order and the remaining arguments, and calls the pipe only if all of them pass. The
 * values reach the pipe in that same order.
 */
import { fail, isOk, type Result } from '@framework/cellary/result';
import { attempt } from '@framework/query-language/attempt';
import { MAX_TEXT_LENGTH } from '@framework/query-language/limits';
import type { DqlValue, MergedData } from '@framework/query-language/tokens';
import type { InputGuard, ParameterGuard, RestGuard } from './guards';

type TypeName =
  | 'string'
  | 'number'
  | 'boolean'
  | 'Date'
  | 'unknown'
  | 'string | RegExp'
  | 'number | undefined'
  | 'string | undefined'
  | 'string | unknown[]'
  | 'number | string | CurrencyObject';

export interface PipeParameterDescriptor<Value = unknown> {
  name: string;
  description: string;
  /**
   * Has no part in a run: what is accepted is up to `guard` alone, so the two have to be kept in
   * step by hand.
   */
  type: TypeName;
  guard: ParameterGuard<Value>;
}

interface PipeTexts {
  /** Its name in expressions. */
  identifier: string;
  aliases?: readonly string[];
  /** Only tells editors what it does. */
  operator?: string;
  description: string;
  pipedInputType: TypeName;
  outputType: TypeName;
}

interface PipeDefinition<Input, Values extends readonly unknown[], Rest> extends PipeTexts {
  inputGuard: InputGuard<Input>;
  /**
   * One descriptor for each element of `Values`, in the same order. This ties the type a guard
   * yields to the argument that `pipe` gets at that place.
   */
  parameterDescriptors: { [Index in keyof Values]: PipeParameterDescriptor<Values[Index]> };
  /** Takes every argument after the others. */
  restParameterDescriptor?: { name: string; guard: RestGuard<Rest> };
  pipe: (input: Input, ...values: [...Values, ...Rest[]]) => Result<DqlValue, string>;
}

export interface PipeDescriptor extends PipeTexts {
  parameterDescriptors: readonly PipeParameterDescriptor[];
  /** Runs the pipe behind its guards. The first failure counts: that of the input, then those of the arguments. */
  run: (input: Result<DqlValue, string>, args: readonly MergedData[]) => Result<DqlValue, string>;
}

/**
 * Only a result that is itself a text is measured, and one of exactly MAX_TEXT_LENGTH still
 * passes.
 */
const isTooLong = (result: Result<DqlValue, string>) =>
  isOk(result) && typeof result.ok === 'string' && result.ok.length > MAX_TEXT_LENGTH;

export function definePipe<Input, const Values extends readonly unknown[] = [], Rest = never>(
  definition: PipeDefinition<Input, Values, Rest>,
): PipeDescriptor {
  const {
    identifier: pipeName,
    inputGuard,
    parameterDescriptors,
    restParameterDescriptor: rest,
    pipe,
  } = definition;
  // The guards get their context here, once per pipe, and not on each run.
  const checkInput = inputGuard({ pipeName });
  const checks = parameterDescriptors.map(({ name, guard }) => guard({ pipeName, parameterName: name }));
  const checkRest = rest?.guard({ pipeName, parameterName: rest.name });
  return {
    ...definition,
    run: (piped, args) => {
      const input = checkInput(piped);
      if (!isOk(input)) return input;
      const values: unknown[] = [];
      for (const [index, check] of checks.entries()) {
        // An argument that wasn't given is undefined here, and its guard decides whether that will
        // do. Without a rest guard, surplus arguments are ignored.
        const value = check(args[index]);
        if (!isOk(value)) return value;
        values.push(value.ok);
      }
      // With one descriptor and three arguments, the rest guard gets the last two. With none left
      // it gets an empty list.
      const others = checkRest?.(args.slice(checks.length));
      if (others && !isOk(others)) return others;
      // The cast holds because `values` was filled in the order of the descriptors, one value for
      // each.
      const result = attempt(() => pipe(input.ok, ...(values as unknown as Values), ...(others?.ok ?? [])));
      return isTooLong(result) ? fail(`${pipeName}: The text is too long`) : result;
    },
  };
}
