/*
 * Turns the stored answer to a question into a yes or no, and has a press send the opposite one as
 * the text 'true' or 'false'.
 */
import type { FeedProps } from '@framework/engagement/blocks/props';
import { useComponentInteraction } from './use-component-interaction';

/**
 * Before storage has answered there is no text yet, which counts as no.
 */
const isYes = (answer?: string) => answer === 'true';

/** A question that is answered with yes or no. */
export function useLikeInteraction(segmentationKey: string, screen: FeedProps) {
  const { storedSegmentationValue, setProfileAttribute } = useComponentInteraction(
    segmentationKey,
    screen,
    isYes,
  );
  const liked = isYes(storedSegmentationValue);
  return { liked, likeMessage: () => setProfileAttribute(String(!liked)) };
}
