import type { ComponentProps, ReactNode } from 'react';
import type { Pressable } from 'react-native';

export interface HitSlopProps {
  /** The `hitSlop` of the touchable that it stands in. */
  room: ComponentProps<typeof Pressable>['hitSlop'];
}

/** Phones need nothing more than the `hitSlop` itself. */
export const HitSlop = (_props: HitSlopProps): ReactNode => null;
