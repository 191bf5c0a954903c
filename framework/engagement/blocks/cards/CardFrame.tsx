import { CardContext } from '@framework/engagement/blocks/contexts';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { type CardProps, useCard } from '@framework/engagement/blocks/press/use-card';
import type { FeedTracker } from '@framework/engagement/tracker';
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

interface CardFrameProps {
  card: CardProps;
  /** Hears of presses on the card. */
  tracker?: FeedTracker;
  /** Only the blocks inside it can be pressed. */
  isPlain?: boolean;
  style?: ViewStyle;
  children: ReactNode;
}

/** Makes a card of the blocks in it: they know of it, and what they don't take of a press, it does. */
export function CardFrame({ card, tracker, isPlain = false, ...area }: CardFrameProps) {
  const { value, press } = useCard(card, { tracker });
  return (
    <CardContext value={value}>
      <PressArea holdsBlocks onPress={isPlain ? undefined : press} activeOpacity={0.9} {...area} />
    </CardContext>
  );
}
