import type { CardProps } from '@framework/engagement/blocks/press/use-card';
import { memo } from 'react';
import { CardFrame } from './CardFrame';

interface PlainCardProps extends CardProps {
  /** Only the blocks inside it can be pressed. */
  plainCard?: boolean;
}

/** Holds blocks together, and opens a story or follows a link. */
export const Card = memo(function Card({ plainCard, children, ...card }: PlainCardProps) {
  return (
    <CardFrame
      card={card}
      tracker={card.plausibleService}
      handsOnGradient
      isPlain={plainCard}
      style={card.containerStyle}
    >
      {children}
    </CardFrame>
  );
});
