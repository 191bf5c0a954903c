import { EngagementContext } from '@framework/engagement/blocks/contexts';
import { useEdition } from '@framework/engagement/blocks/edition';
import { use } from 'react';
import type { ScreenProps } from './screen';

/** The way out of a story that has a screen to itself. */
export function useCloseStory(story: Pick<ScreenProps, 'id' | 'discoverPath'>): () => void {
  const { closeStory } = useEdition();
  const screen = use(EngagementContext);
  return () => closeStory(story, screen);
}
