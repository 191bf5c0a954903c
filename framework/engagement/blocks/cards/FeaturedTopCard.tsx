import type { ComponentProps } from 'react';
import { ImageCard } from './ImageCard';

/** Looks like an image card, and stands for nothing but its story. */
export const FeaturedTopCard = (card: ComponentProps<typeof ImageCard>) => (
  <ImageCard {...card} isOnlyForStory />
);
