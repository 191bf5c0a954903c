import { useActivatedRoute } from '@framework/app-shell/router';
import { onScreenAppear } from '@platform/navigation';
import { useEffect, useEffectEvent } from 'react';
import { appAnalytics } from './app-analytics';
import type { ScreenParams } from './events';

/**
 * Makes the hook with which a screen reports itself: each time it comes into view, with the parameters of
 * its latest render.
 */
export const createScreenTrackHook =
  <Params extends ScreenParams>(report: (params: Params) => void) =>
  (params: Params): void => {
    const { id } = useActivatedRoute();
    const onAppear = useEffectEvent((screenClass: string) => report({ screenClass, ...params }));
    useEffect(() => onScreenAppear(id, ({ componentName }) => onAppear(componentName)), [id]);
  };

export const useScreenTrack = createScreenTrackHook(appAnalytics.screen.view);
export const useProductScreenTrack = createScreenTrackHook(appAnalytics.screen.product);
export const useOrderScreenTrack = createScreenTrackHook(appAnalytics.screen.order);
