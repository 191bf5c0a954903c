import { isOk, ok, type Result } from '@framework/cellary/result';
import type { DataContexts } from '@framework/query-language/contexts';
import { makeResolver, resolveToData, resolveToJoinedString } from '@framework/query-language/evaluator';
import {
  anyType,
  booleanType,
  type ListType,
  numberType,
  type RecordType,
  type RuntimeType,
  textType,
} from '@framework/query-language/runtime-types';
import type { DqlExpression, DqlValue, Root } from '@framework/query-language/tokens';
import { getDataRoots, isBound, isExpression, uniqueRoots } from '@framework/query-language/tools';
import { isPlainRecord } from '@framework/query-language/values';

/** How a property of one kind follows the data around it. */
export interface Binding {
  expressionsIn: (given: unknown) => readonly DqlExpression[];
  bind: (given: unknown, contexts: DataContexts) => unknown;
}

/** By the names of the properties. */
export type Bindings = ReadonlyMap<string, Binding>;

interface ValueKind {
  type: RuntimeType;
  /** Makes one value of those of all tokens. */
  read?: (results: readonly Result<DqlValue, string>[]) => Result<DqlValue, string>;
  /** Stands for what can't be had. It is given what the document has there. */
  fallback?: (given: unknown) => unknown;
  /** Plain values of another type are read by the fallback, too. */
  mendsPlainValues?: boolean;
}

const valueBinding = ({ type, read = resolveToData(), fallback, mendsPlainValues }: ValueKind): Binding => ({
  expressionsIn: (given) => (isBound(given) ? [given] : []),
  bind: (given, contexts) => {
    const value = isBound(given) ? read(makeResolver(given)(contexts)) : ok(given);
    if (isOk(value) && type.test(value.ok)) return value.ok;
    return isBound(given) || mendsPlainValues ? fallback?.(given) : given;
  },
});

/** What fails reads "!error" in its own place. */
export const textBinding = valueBinding({ type: textType, read: resolveToJoinedString() });

export const numberBinding = valueBinding({
  type: numberType,
  fallback: (given) => (typeof given === 'string' ? Number.parseFloat(given) : 0),
  mendsPlainValues: true,
});

export const booleanBinding = valueBinding({ type: booleanType, fallback: () => false });

export const unknownBinding = valueBinding({ type: anyType });

function parseList(text: string, type: RuntimeType): unknown {
  try {
    const list: unknown = JSON.parse(text);
    return type.test(list) ? list : [];
  } catch {
    return [];
  }
}

export const arrayBinding = (type: RuntimeType): Binding =>
  valueBinding({
    type,
    fallback: (given) => (typeof given === 'string' ? parseList(given, type) : []),
    mendsPlainValues: true,
  });

/** An expression within a list or a record gives its first value, or a text when there is none. */
function readPart(expression: DqlExpression, contexts: DataContexts): DqlValue {
  const results = makeResolver(expression)(contexts);
  const [first] = results;
  return first && isOk(first) ? first.ok : resolveToJoinedString()(results).ok;
}

const isBoundList = (given: unknown): given is DqlExpression[] =>
  Array.isArray(given) && given.every(isBound);

/** For a list with an expression in each place. One wrong value empties all places. */
export const multiArrayBinding = ({ element }: ListType<unknown>): Binding => ({
  expressionsIn: (given) => (isBoundList(given) ? given : []),
  bind: (given, contexts) => {
    if (!isBoundList(given)) return given;
    const values = given.map((expression) => readPart(expression, contexts));
    return values.every(element.test) ? values : given.map(() => undefined);
  },
});

/** For a record with expressions among its values. One wrong value empties it. */
export const recordBinding = (type: RecordType<unknown>): Binding => ({
  expressionsIn: (given) => (isPlainRecord(given) ? Object.values(given).filter(isExpression) : []),
  bind: (given, contexts) => {
    if (!isPlainRecord(given)) return given;
    const bound: Record<string, unknown> = {};
    for (const [name, value] of Object.entries(given)) {
      bound[name] = isExpression(value) ? readPart(value, contexts) : value;
      if (isExpression(value) && !type.entry(name)?.test(bound[name])) return {};
    }
    return bound;
  },
});

type Props = Readonly<Record<string, unknown>>;

/** Where the properties read, each place once. */
export const getPropsRoots = (bindings: Bindings, props: Props): Root[] =>
  uniqueRoots(
    [...bindings].flatMap(([name, { expressionsIn }]) => expressionsIn(props[name]).flatMap(getDataRoots)),
  );

/** The properties with values in place of their expressions. One that isn't there stays away. */
export function mergePropsWithData(bindings: Bindings, props: Props, contexts: DataContexts): Props {
  const merged = { ...props };
  for (const [name, { bind }] of bindings) {
    if (props[name] !== undefined) merged[name] = bind(props[name], contexts);
  }
  return merged;
}
