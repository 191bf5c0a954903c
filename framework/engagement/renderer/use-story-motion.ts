import { type Transition, useTransition } from '@framework/components/layers/use-transition';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { PULL_TO_CLOSE } from './pull-to-close';
import type { ScreenProps } from './screen';

/** How far down a story waits before it comes, and where it goes to. In points, like all distances here. */
const BELOW = 700;

/** Items that are shown one by one fill the screen, and have further to go. */
const BELOW_ALL = 1020;

/** Long pages have to be scrolled back first. */
const LONG = 1400;

export interface StoryMotion {
  story: Transition;
  closeIcon: Transition;
  closeButton: Transition;
  list: React.RefObject<FlatList | null>;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Lets the story leave, and tells who opened it. */
  close: () => void;
}

/** The coming and going of a story that slides over the card that it was opened from. */
export function useStoryMotion({ json, animate, animateScroll, onBack }: ScreenProps): StoryMotion {
  const story = useTransition({ translateY: animate || animateScroll ? BELOW : 0 });
  const closeIcon = useTransition({ opacity: 0 });
  const closeButton = useTransition({ translateY: 0 });
  const list = useRef<FlatList>(null);
  const offset = useRef(0);
  const isClosing = useRef(false);

  const open = useEffectEvent(() => {
    if (!animate && !animateScroll) return;
    story.moveTo({ translateY: animate ? 100 : 0 }, { duration: 700, easing: 'ease-out-cubic' });
    closeIcon.moveTo({ opacity: 1 }, { duration: 400 });
    closeButton.moveTo({ translateY: -85 }, { delay: 300, duration: 800, easing: 'ease-in-out-back' });
  });
  const leave = useEffectEvent(() => {
    if (!isClosing.current) onBack?.();
  });
  useEffect(() => {
    open();
    return () => leave();
  }, []);

  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    const delay = offset.current < LONG ? Math.max(0, offset.current / 7) : 200;
    if (offset.current > 0) list.current?.scrollToOffset({ offset: 0 });
    closeIcon.moveTo({ opacity: 0 }, { delay: 200, duration: 400 });
    closeButton.moveTo({ translateY: 0 }, { duration: 500, easing: 'ease-in-out-back' });
    setTimeout(() => {
      const translateY = json.tabbedItems?.length ? BELOW_ALL : BELOW;
      story.moveTo({ translateY }, { duration: delay + 550, easing: 'ease-out' });
      onBack?.();
    }, delay);
  };
  return {
    story,
    closeIcon,
    closeButton,
    list,
    close,
    onScroll({ nativeEvent: { contentOffset } }) {
      offset.current = contentOffset.y;
      if (onBack && contentOffset.y < PULL_TO_CLOSE) close();
    },
  };
}
