import { isOk } from '@framework/cellary/result';
import { makeResolver, resolveToData } from '@framework/query-language/evaluator';
import { getDataRoots, isExpression } from '@framework/query-language/tools';
import { outputToString } from '@framework/query-language/values';
import { useMemo } from 'react';
import { useSelectiveContext } from './selective-context';

type GivenRecord = Readonly<Record<string, unknown>>;

/** The record with texts in place of its expressions. One that fails has none. */
export function useParseDqlRecord(record: GivenRecord | undefined): GivenRecord | undefined {
  const roots = useMemo(
    () =>
      Object.values(record ?? {})
        .filter(isExpression)
        .flatMap(getDataRoots),
    [record],
  );
  const contexts = useSelectiveContext(roots);
  return useMemo(() => {
    const parse = (value: unknown) => {
      if (!isExpression(value)) return value;
      const result = resolveToData()(makeResolver(value)(contexts));
      return isOk(result) ? outputToString(result.ok) : undefined;
    };
    return record && Object.fromEntries(Object.entries(record).map(([name, value]) => [name, parse(value)]));
  }, [record, contexts]);
}
