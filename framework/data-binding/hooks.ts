import { extract, fail, flatMap, isOk, ok, type Result } from '@framework/cellary/result';
import { InjectionToken, Injector, useDependency } from '@framework/injector';
import type { DataContexts } from '@framework/query-language/contexts';
import { makeResolver } from '@framework/query-language/evaluator';
import { parseEmbeddedExpression } from '@framework/query-language/parser';
import type { DqlExpression, DqlValue } from '@framework/query-language/tokens';
import { getDataRoots } from '@framework/query-language/tools';
import { useMemo } from 'react';
import { useInjectedSelectiveContext } from './selective-context';
import { usePatterns } from './use-patterns';

/** Another parser may tell its results in two other records. */
type Outcome<Value> = Result<Value, unknown> | { right: Value } | { left: unknown };

interface ExpressionParser {
  parseEmbeddedExpression: (text: string) => Outcome<DqlExpression>;
  makeResolver: (expression: DqlExpression) => (contexts: DataContexts) => Array<Outcome<DqlValue>>;
}

export const PARSER = new InjectionToken<ExpressionParser>('PARSER');
Injector.provide({ provide: PARSER, useValue: { parseEmbeddedExpression, makeResolver } });

function toResult<Value>(outcome: Outcome<Value>): Result<Value, unknown> {
  if ('right' in outcome) return ok(outcome.right);
  return 'left' in outcome ? fail(outcome.left) : outcome;
}

/** The value of an expression, or of a text with one, at the caller's place. */
export function useDQL(expression: DqlExpression | string): Result<DqlValue, unknown> {
  const parser = useDependency(PARSER);
  const parsed = useMemo((): Result<DqlExpression, unknown> => {
    if (typeof expression !== 'string') return ok(expression);
    return parser ? toResult(parser.parseEmbeddedExpression(expression)) : fail('Nothing reads expressions');
  }, [parser, expression]);
  const roots = useMemo(() => (isOk(parsed) ? getDataRoots(parsed.ok) : []), [parsed]);
  const contexts = useInjectedSelectiveContext(roots);
  const canRead = usePatterns(parsed);
  return useMemo(
    () =>
      flatMap((tokens: DqlExpression): Result<DqlValue, unknown> => {
        if (!canRead) return fail('The patterns are still on their way');
        const [first = fail('The expression is empty')] = parser?.makeResolver(tokens)(contexts) ?? [];
        return toResult(first);
      })(parsed),
    [parser, parsed, contexts, canRead],
  );
}

const valueIfAny = extract<DqlValue, unknown, DqlValue>(
  (value) => value,
  () => undefined,
);

export const useDQLData = (expression: DqlExpression | string): DqlValue => valueIfAny(useDQL(expression));

export const useDQLContext = () => useDQL('$this');

interface ZoneOptions {
  /** How many zones of the kind lie between. */
  index?: number;
}

const zoneHook =
  (tag: string) =>
  ({ index = 0 }: ZoneOptions = {}): DqlValue =>
    useDQLData(`{{ $(${tag}[${index}])}}`);

export const useProductDetail = zoneHook('ProductZone');
export const useProductIndex = zoneHook('ProductIndexZone');
export const useProductCategories = zoneHook('CategoryZone');
