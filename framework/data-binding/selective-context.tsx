import { isOk, type Result } from '@framework/cellary/result';
import { InjectionToken, Injector, useDependencyContext } from '@framework/injector';
import { addContext, type DataContexts, noContexts } from '@framework/query-language/contexts';
import type { DqlValue, Root } from '@framework/query-language/tokens';
import { evaluateDataRoots } from '@framework/query-language/tools';
import { type Context, createContext, type ReactNode, use, useMemo, useState } from 'react';

const SelectiveContext = createContext(noContexts);

/** For packages that find it through the injector. */
export const SELECTIVE_CONTEXT = new InjectionToken<Context<DataContexts>>('SELECTIVE_CONTEXT');
Injector.provide({ provide: SELECTIVE_CONTEXT, useValue: SelectiveContext });

const noTags: readonly string[] = [];

interface SelectiveContextProviderProps {
  value: DqlValue;
  /** The same list while they are the same, as the value. */
  tags?: readonly string[];
  children?: ReactNode;
}

/** Publishes a value to the expressions below. */
export function SelectiveContextProvider({ value, tags = noTags, children }: SelectiveContextProviderProps) {
  const outer = use(SelectiveContext);
  const contexts = useMemo(() => addContext(value, tags, outer), [value, tags, outer]);
  return <SelectiveContext value={contexts}>{children}</SelectiveContext>;
}

const isSame = (one: Result<DqlValue, string>, other?: Result<DqlValue, string>) =>
  isOk(one) ? other !== undefined && isOk(other) && Object.is(one.ok, other.ok) : !(other && isOk(other));

/** Keeps the contexts that it gave before until a value at one of the roots is another. */
function useSelected(current: DataContexts, roots: readonly Root[]): DataContexts {
  const [kept, keep] = useState(current);
  if (kept === current) return kept;
  const evaluate = evaluateDataRoots(roots);
  const values = evaluate(current);
  if (evaluate(kept).every((value, index) => isSame(value, values[index]))) return kept;
  keep(current);
  return current;
}

/** What is published around the caller. It changes with the values at the roots alone. */
export const useSelectiveContext = (roots: readonly Root[]): DataContexts =>
  useSelected(use(SelectiveContext), roots);

export const useInjectedSelectiveContext = (roots: readonly Root[]): DataContexts =>
  useSelected(useDependencyContext(SELECTIVE_CONTEXT) ?? noContexts, roots);

/** The nearest published value. */
export const useData = (): DqlValue => use(SelectiveContext).contexts[0];
