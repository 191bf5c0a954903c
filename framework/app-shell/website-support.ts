import { useObservableEagerState } from '@framework/cellary';
import { BehaviorSubject, merge, type Observable } from '@framework/streams';
import { type DependencyList, type EffectCallback, useLayoutEffect, useMemo, useState } from 'react';

// Scripts of published screens may also run on a retailer's website, whose server draws pages ahead and whose page scrolls
// below what covers it. An app does neither.

export const CreateWebStyles = <Styles>(styles: Styles): Styles => styles;
export function lockScroll(): void {}
export function unlockScroll(): void {}

/** What the stream has given last, and the initial value before the first. */
export function useServerObservableState<Value>(stream: Observable<Value>, initialValue: Value): Value {
  const [initial] = useState(() => new BehaviorSubject(initialValue));
  return useObservableEagerState(useMemo(() => merge(initial, stream), [initial, stream]));
}

/** The key is what a server would know the effect by. */
export function useServerLayoutEffect(
  _key: string,
  effect: EffectCallback,
  dependencies: DependencyList = [],
): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what its effect depends on
  useLayoutEffect(effect, dependencies);
}
