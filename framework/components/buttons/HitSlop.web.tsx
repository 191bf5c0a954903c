import type { SamePort } from '@platform/port';
import { View } from 'react-native';
import type { HitSlopProps } from './HitSlop';

export type Port = SamePort<typeof import('./HitSlop'), typeof import('./HitSlop.web')>;

/** Browsers know no `hitSlop`: this takes the presses around the touchable, and no place. */
export function HitSlop({ room }: HitSlopProps) {
  if (!room) return null;
  const sides = typeof room === 'number' ? { top: room, right: room, bottom: room, left: room } : room;
  const { top = 0, right = 0, bottom = 0, left = 0 } = sides;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
