import { useStore } from '@framework/app-shell';
import type { AppStoreState } from './reducers';

/** The store itself, for what reads it at a press: unlike a selector, it draws nothing again when it changes. */
export function useAppStore() {
  const store = useStore();
  return { dispatch: store.dispatch, getState: () => store.getState() as AppStoreState };
}
