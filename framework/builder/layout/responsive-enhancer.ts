import { withMediaQuery } from '@framework/responsive';
import type { LayoutComponent } from '@framework/zones/library';

/** Changes what draws a part of a document. */
export type LayoutEnhancer = (component: LayoutComponent) => LayoutComponent;

const enhanced = new WeakMap<LayoutComponent, LayoutComponent>();

/** Lets a component take styles for window widths. Made anew at each drawing, it would lose its state. */
export const responsiveEnhancer: LayoutEnhancer = (component) => {
  const known = enhanced.get(component) ?? (withMediaQuery(component) as LayoutComponent);
  enhanced.set(component, known);
  return known;
};
