import type { BlockProps } from './props';

type Described = Pick<BlockProps, 'accessibilityLabel' | 'accessibilityRole'>;

/** Whether a screen reader takes the block as one thing. */
export const isAccessible = ({ accessibilityLabel, accessibilityRole }: Described): boolean =>
  Boolean(accessibilityLabel || accessibilityRole);

/** What a screen reader is told of it. */
export const descriptionOf = (block: Described) => ({
  accessible: isAccessible(block),
  accessibilityLabel: block.accessibilityLabel,
  accessibilityRole: block.accessibilityRole,
});
