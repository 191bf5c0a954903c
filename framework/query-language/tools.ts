import { fail, isOk, ok, type Result } from '@framework/cellary/result';
import { attempt } from './attempt';
import type { DataContexts } from './contexts';
import { readField } from './evaluator';
import { MAX_DEPTH } from './limits';
import {
  type DqlExpression,
  type DqlValue,
  isBooleanLiteral,
  isMergeFieldLiteral,
  isNumberLiteral,
  isStringLiteral,
  type Root,
  type ValueToken,
} from './tokens';

/** Tells a property that holds an expression from one that is a plain value. */
export function isExpression(value: unknown): value is DqlExpression {
  const first: unknown = Array.isArray(value) ? value[0] : undefined;
  return typeof first === 'object' && first !== null && '_tag' in first && 'pipes' in first;
}

/** Whether a property is to be read as an expression: a list of tokens throughout. */
export const isBound = (value: unknown): value is DqlExpression =>
  Array.isArray(value) &&
  value.length > 0 &&
  value.every((token: unknown) => typeof token === 'object' && token !== null && '_tag' in token);

export const isPureExpression = (value: DqlExpression | ValueToken): boolean =>
  !Array.isArray(value) || value.length === 1;

export function ensurePureExpression(value: DqlExpression | ValueToken): Result<ValueToken, string> {
  const [token, ...others] = [value].flat();
  return token && others.length === 0
    ? ok(token)
    : fail('Expression is not pure. Please remove any characters outside of the expression.');
}

export const isSimpleExpression = (token: ValueToken): boolean =>
  isMergeFieldLiteral(token) && token.pipes.length === 0;

/** Whether nothing around the expression changes it. */
export const isStatic = ([token, ...others]: DqlExpression): boolean =>
  others.length === 0 && (isStringLiteral(token) || isNumberLiteral(token) || isBooleanLiteral(token));

/** Where a token reads. One that is nested too deeply isn't evaluated either. */
function rootsOf(token: ValueToken, depth = 0): Root[] {
  if (depth > MAX_DEPTH) return [];
  const inArguments = token.pipes.flatMap(({ args }) => args.flatMap((arg) => rootsOf(arg, depth + 1)));
  return isMergeFieldLiteral(token) ? [token.value, ...inArguments] : inArguments;
}

/** By their texts: a long document would take seconds if each was compared with each. */
export const uniqueRoots = (roots: readonly Root[]): Root[] => [
  ...new Map(roots.map((root) => [JSON.stringify(root), root])).values(),
];

/** Everything that an expression reads, each once. What can't be evaluated reads nothing. */
export const getDataRoots = (expression: DqlExpression): Root[] =>
  uniqueRoots(
    expression.flatMap((token) => {
      const roots = attempt(() => ok(rootsOf(token)));
      return isOk(roots) ? roots.ok : [];
    }),
  );

export const evaluateDataRoots =
  (roots: readonly Root[]) =>
  (contexts: DataContexts): Result<DqlValue, string>[] =>
    roots.map((root) => attempt(() => readField({ value: root }, contexts)));
