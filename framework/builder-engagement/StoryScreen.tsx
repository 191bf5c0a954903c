import type { ComponentType } from 'react';
import type { NamedScreenProps } from './register-screen';
import type { BuilderScreenProps } from './with-engagement';

/** By this name cards open it. */
export const STORY_SCREEN = 'EngagementComp';

/** Milliseconds that a story takes to slide out of sight. */
const LEAVING = 800;

interface StoryScreenProps extends Omit<BuilderScreenProps, 'navigator'>, NamedScreenProps {
  /** Draws it. */
  Story: ComponentType<BuilderScreenProps>;
}

/** What a card has opened. A story that lies over its card goes once it is out of sight. */
export function StoryScreen({ Story, componentId: _, onBack, ...story }: StoryScreenProps) {
  const leave = () => {
    onBack?.();
    setTimeout(story.navigator.dismissModal, LEAVING);
  };
  return <Story {...story} onBack={onBack && leave} />;
}
