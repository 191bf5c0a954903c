import { type ReactNode, useMemo } from 'react';
import { makeRenderItem } from './make-render-item';

/** What a repeater draws, and how. */
export const useItems = (template: ReactNode, data: readonly unknown[]) => ({
  data,
  renderItem: useMemo(() => makeRenderItem(template), [template]),
});
