import type { BlockProps } from './props';

type Described = Pick<BlockProps, 'accessibilityLabel' | 'accessibilityRole'>;

/** Whether a screen reader takes the block as one thing. */
export const isAccessible = ({ accessibilityLabel, accessibilityRole }: Described): boolean =>
  Boolean(accessibilityLabel || accessibilityRole);
