import { useActivatedRoute } from '@framework/app-shell/router';
import { currentScreen } from '@platform/navigation';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useEffect, useEffectEvent } from 'react';
import { useDidAppearEffect } from './screen-effects';
import { useOwnScreen } from './use-own-screen';

/** Stands for a screen that was opened without what it needs, and leads to the one that knows it. */
export function OpenInstead({ path }: { path: string }) {
  const { id } = useActivatedRoute();
  const { closeTo } = useOwnScreen();
  const leave = useOneAtATime(() => closeTo(path));
  const leaveIfSeen = useEffectEvent(() => {
    if (currentScreen() === id) leave();
  });
  useEffect(() => leaveIfSeen(), []);
  // What lies below another screen waits: only the one in view can be replaced.
  useDidAppearEffect(leave, [id]);
  return null;
}
