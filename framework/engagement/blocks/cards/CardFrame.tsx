import { CardContext } from '@framework/engagement/blocks/contexts';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { type CardManners, type CardProps, useCard } from '@framework/engagement/blocks/press/use-card';
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

interface CardFrameProps
  extends Pick<CardManners, 'tracker' | 'isOnlyForStory' | 'isUncounted' | 'handsOnGradient'> {
  card: CardProps;
  /** Only the blocks inside it can be pressed. */
  isPlain?: boolean;
  style?: ViewStyle;
  children: ReactNode;
}

/** Makes a card of the blocks in it: they know of it, and what they don't take of a press, it does. */
export function CardFrame({
  card,
  tracker,
  isOnlyForStory,
  isUncounted,
  handsOnGradient,
  isPlain = false,
  ...area
}: CardFrameProps) {
  const { value, press } = useCard(card, { tracker, isOnlyForStory, isUncounted, handsOnGradient });
  return (
    <CardContext value={value}>
      <PressArea holdsBlocks onPress={isPlain ? undefined : press} activeOpacity={0.9} {...area} />
    </CardContext>
  );
}
