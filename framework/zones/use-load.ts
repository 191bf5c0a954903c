import { createActionCreator, initializeCellary, matches, useStoreState } from '@framework/cellary';
import { type AsyncState, createAsyncAdaptor } from '@framework/cellary/async';
import { useState } from 'react';

type Task<Payload> = () => Promise<Payload>;

function createLoader<Payload>() {
  const start = createActionCreator({
    actionKey: 'zone:load',
    callback: (task: Task<Payload>): [Task<Payload>] => [task],
  });
  const { createState, combinedReducer, createEffect } = createAsyncAdaptor<AsyncState<Payload>, Payload>({
    actionKey: 'zone.async',
  });
  const store = initializeCellary({
    initialState: createState(),
    reducers: [combinedReducer],
    effects: [createEffect({ when: matches(start), do: (task: Task<Payload>) => task() })],
  });
  return { store, load: (task: Task<Payload>) => store.dispatch(start.create(task)) };
}

/** For a zone that asks a data source itself. Of several loads the latest counts, in whatever order they end. */
export function useLoad<Payload>() {
  const [{ store, load }] = useState(createLoader<Payload>);
  return { ...useStoreState(store), load };
}
