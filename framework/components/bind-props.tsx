import type { ComponentType } from 'react';

/** The component with some of its props given once and for all. */
export const bindProps =
  <Props extends object, Given extends Partial<Props>>(Component: ComponentType<Props>, given: Given) =>
  (props: Omit<Props, keyof Given>) => <Component {...(props as Props)} {...given} />;
