import { CardContext } from '@framework/engagement/blocks/contexts';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { type CardProps, useCard } from '@framework/engagement/blocks/press/use-card';
import { memo } from 'react';

interface PlainCardProps extends CardProps {
  /** Only the blocks inside it can be pressed. */
  plainCard?: boolean;
}

/** Holds blocks together, and opens a story or follows a link. */
export const Card = memo(function Card({ plainCard = false, ...card }: PlainCardProps) {
  const { value, press } = useCard(card, { tracker: card.plausibleService });
  return (
    <CardContext value={value}>
      <PressArea
        holdsBlocks
        onPress={plainCard ? undefined : press}
        activeOpacity={0.9}
        style={card.containerStyle}
      >
        {card.children}
      </PressArea>
    </CardContext>
  );
});
