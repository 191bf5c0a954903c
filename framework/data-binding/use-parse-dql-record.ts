import { isOk } from '@framework/cellary/result';
import { makeResolver, resolveToData } from '@framework/query-language/evaluator';
import { getDataRoots, isExpression } from '@framework/query-language/tools';
import { isPlainRecord, outputToString } from '@framework/query-language/values';
import { useMemo } from 'react';
import { useSelectiveContext } from './selective-context';

/** A record has texts in place of its expressions, and none where one fails. What is no record stays as it is. */
export function useParseDqlRecord(given: unknown): unknown {
  const roots = useMemo(
    () => (isPlainRecord(given) ? Object.values(given).filter(isExpression).flatMap(getDataRoots) : []),
    [given],
  );
  const contexts = useSelectiveContext(roots);
  return useMemo(() => {
    const parse = (value: unknown) => {
      if (!isExpression(value)) return value;
      const result = resolveToData()(makeResolver(value)(contexts));
      return isOk(result) ? outputToString(result.ok) : undefined;
    };
    if (!isPlainRecord(given)) return given;
    return Object.fromEntries(Object.entries(given).map(([name, value]) => [name, parse(value)]));
  }, [given, contexts]);
}
