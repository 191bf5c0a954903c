import { getHitSlop } from '@src/common/views';

export const fontSize = {
  xxlarge: 28,
  xlarge: 23,
  large: 20,
  medium: 18,
  regular: 15,
  secondary: 13,
  small: 12,
  xsmall: 9,
};

export const borderRadius = { circle: 100, large: 8, medium: 6, regular: 4, small: 2, none: 0 };

/** Lets a small touchable be hit beside its edges. */
export const HIT_SLOP = getHitSlop(10);
