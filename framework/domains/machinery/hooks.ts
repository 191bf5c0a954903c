import { type Store, useGlobalStore, useGlobalStoreState, useObservableEagerState } from '@framework/cellary';
import type { Observable } from '@framework/streams';
import { useState } from 'react';
import type { DomainPlace, DomainState, InstanceState } from './domain-state';

/** The facade on the app's store. Each drawing must pass the same `facadeOf`. */
export function useFacade<Root, Facade>(facadeOf: (store: Store<Root>) => Observable<Facade>): Facade {
  const store = useGlobalStore<Root>();
  const [facade$] = useState(() => facadeOf(store));
  return useObservableEagerState(facade$);
}

/** A part of the domain in the app's store. The ids are all that the selector depends on. */
export const useDomain = <Root, Instance extends InstanceState, Selected>(
  { lens }: DomainPlace<Root, Instance>,
  select: (domain?: DomainState<Instance>) => Selected,
  ids: readonly unknown[],
): Selected =>
  useGlobalStoreState(useGlobalStore<Root>(), (state) => select(lens.get(state)), [lens, ...ids]);
