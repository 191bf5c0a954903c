/*
 * Chooses what surrounds the content: stacked cards, which draw the posts themselves, a sliding
 * story or a plain page.
 */
import { Content } from './Content';
import type { Drawing } from './draw-record';
import { Page } from './forms/Page';
import { SlidingStory } from './forms/SlidingStory';
import type { ScreenProps } from './screen';
import { StackableCards } from './stacked/StackableCards';
import { useStoryMotion } from './use-story-motion';

interface FrameProps {
  screen: ScreenProps;
  drawing: Drawing;
}

/** The content on its ground, with the way out of a story. */
export function Frame({ screen, drawing }: FrameProps) {
  // Stands before the first return, because hooks must run in the same order on each render.
  const motion = useStoryMotion(screen);
  if (screen.json.private_type === 'stacked-feed') {
    // Another tag gives another key, so the cards start anew.
    return <StackableCards key={screen.activeTag} screen={screen} drawing={drawing} />;
  }
  const content = <Content screen={screen} drawing={drawing} motion={motion} />;
  if (!screen.animate && !screen.animateScroll) return <Page screen={screen}>{content}</Page>;
  return (
    <SlidingStory screen={screen} motion={motion}>
      {content}
    </SlidingStory>
  );
}
