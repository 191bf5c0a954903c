/*
 * Makes a ref callback that passes on only elements, so the null React gives on unmount never
 * reaches `change`.
 */
import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./element-ref'), typeof import('./element-ref.web')>;

export const elementRef = (change: (element: HTMLElement) => void) => (view: unknown) => {
  if (view instanceof HTMLElement) change(view);
};
