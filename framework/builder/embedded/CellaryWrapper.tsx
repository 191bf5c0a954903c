import { NestedStoreProvider, useComponentStore } from '@framework/cellary';
import type { ReactNode } from 'react';

const tag = Symbol('BravixContent');
const emptyStore = { createInitialState: () => ({}), onInit: () => {} };

/** Keeps what components tell each other among them. The app hears of it too: it sells and opens for them. */
export function CellaryWrapper({ children }: { children?: ReactNode }) {
  const store = useComponentStore<unknown>(emptyStore);
  return (
    <NestedStoreProvider store={store} tag={tag}>
      {children}
    </NestedStoreProvider>
  );
}
