import { useIterableContext } from '@framework/zones/iterable';
import { type ReactNode, useMemo } from 'react';
import { makeRenderItem } from './make-render-item';

/** What a repeater draws, and how. */
export function useItems(template: ReactNode, data?: readonly unknown[]) {
  return {
    data: useIterableContext(data),
    renderItem: useMemo(() => makeRenderItem(template), [template]),
  };
}
