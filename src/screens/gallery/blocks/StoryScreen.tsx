import type { ScreenProps } from '@framework/engagement/renderer/screen';
import { dismissModal, isShown } from '@platform/navigation';
import type { ComponentType } from 'react';

interface StoryScreenProps extends ScreenProps {
  Story: ComponentType<ScreenProps>;
  componentId: string;
}

/** Milliseconds that a story takes to slide out of sight. */
const LEAVING = 800;

/** What a host has for the stories of its cards. One that lies over its card goes when it is out of sight. */
export function StoryScreen({ Story, componentId, onBack, ...story }: StoryScreenProps) {
  const leave = () => {
    onBack?.();
    setTimeout(() => isShown(componentId) && dismissModal(componentId), LEAVING);
  };
  return <Story {...story} onBack={onBack && leave} />;
}
