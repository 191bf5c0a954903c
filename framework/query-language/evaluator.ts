/*
 * Turns parsed expressions into values, and values into text or data, for the contexts around a
 * place. Each token is resolved on its own to a `Result`, so one that fails leaves its neighbours
 * as they are. Text that can't be parsed fails as a whole, before anything is resolved.
 */
import { fail, flatMap, isOk, ok, type Result, type Success } from '@framework/cellary/result';
import { attempt } from './attempt';
import { type DataContexts, selectRootContext } from './contexts';
import { MAX_DEPTH, MAX_TEXT_LENGTH } from './limits';
import { extractValueFromConstantLiteralToken } from './literals';
import { parseMixedExpression, parsePureExpression } from './parser';
import { findPipe } from './pipes/registry';
import {
  type DqlExpression,
  type DqlValue,
  isMergeFieldLiteral,
  type MergedData,
  type MergeField,
  makeMergedData,
  type ValueToken,
} from './tokens';
import { memberOf, outputToString } from './values';

type ValueResult = Result<DqlValue, string>;

/** What lies at the end of a merge field's path. */
export function readField(field: Pick<MergeField, 'value'>, contexts: DataContexts): ValueResult {
  const context = selectRootContext(field, contexts);
  if (!isOk(context)) return context;
  // The path is walked one name at a time from the context: `$parent[1].title` takes the context
  // at 1, then its `title`.
  return ok(field.value.paths.reduce((value, { name }) => memberOf(value, name), context.ok));
}

function resolveArguments(args: DqlExpression, contexts: DataContexts, depth: number) {
  const operands: MergedData[] = [];
  for (const arg of args) {
    const result = resolve(arg, contexts, depth);
    if (!isOk(result)) return result;
    operands.push(makeMergedData(result.ok));
  }
  return ok(operands);
}

/** Pipes run once all of their arguments are there: one that fails is the failure of the whole token. */
function resolve(token: ValueToken, contexts: DataContexts, depth: number): ValueResult {
  // Counts arguments within arguments. Tokens can also be made without the parser, so its limit on
  // groups isn't enough here.
  if (depth > MAX_DEPTH) return fail('The expression is nested too deeply');
  // A literal that throws becomes a failed value rather than ending the token, so the pipes after
  // it still receive it.
  let value = isMergeFieldLiteral(token)
    ? readField(token, contexts)
    : attempt(() => ok(extractValueFromConstantLiteralToken(token)));
  const calls: Array<{ name: string; operands: MergedData[] }> = [];
  for (const { name, args } of token.pipes) {
    const operands = resolveArguments(args, contexts, depth + 1);
    if (!isOk(operands)) return operands;
    calls.push({ name, operands: operands.ok });
  }
  for (const { name, operands } of calls) {
    const pipe = findPipe(name);
    // Pipes are given the whole `Result`, not just a value. An unknown pipe puts its failure in
    // the value's place, and `title | nosuch | onError :0` still comes to 0.
    value = isOk(pipe) ? pipe.ok.run(value, operands) : pipe;
  }
  return value;
}

/**
 * The outer `attempt` catches what a pipe throws while it runs; that ends the token, and later
 * pipes don't see it.
 */
export const resolveAST =
  (contexts: DataContexts) =>
  (token: ValueToken): ValueResult =>
    attempt(() => resolve(token, contexts, 0));

/** The value of each token. */
export const makeResolver =
  (expression: DqlExpression) =>
  (contexts: DataContexts): ValueResult[] =>
    expression.map(resolveAST(contexts));

export const resolveToJoinedString =
  (errorText = '!error') =>
  (results: readonly ValueResult[]): Success<string> =>
    ok(
      results.reduce((text, result) => {
        const piece = isOk(result) ? outputToString(result.ok) : errorText;
        // A piece that doesn't fit is replaced by the error text, and a shorter one after it may
        // still join.
        return text + (text && text.length + piece.length > MAX_TEXT_LENGTH ? errorText : piece);
      }, ''),
    );

export const resolveToData =
  () =>
  ([first = fail('The expression is empty')]: readonly ValueResult[]): ValueResult =>
    first;

/**
 * The text is parsed anew with each call for contexts. To resolve one text often, parse it once
 * and keep what `makeResolver` gives.
 */
export const makeStringResolver =
  (text: string) =>
  (contexts: DataContexts): Result<string, string> =>
    flatMap(
      (expression: DqlExpression): Result<string, string> =>
        resolveToJoinedString()(makeResolver(expression)(contexts)),
    )(parseMixedExpression(text));

export const makeRawDataResolver =
  (text: string) =>
  (contexts: DataContexts): ValueResult =>
    flatMap((expression: DqlExpression) => resolveToData()(makeResolver(expression)(contexts)))(
      parsePureExpression(text),
    );
