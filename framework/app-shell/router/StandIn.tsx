import { canGoBack, isShown, mergeOptions } from '@platform/navigation';
import { type ReactNode, useLayoutEffect } from 'react';
import type { Route } from './route';

interface StandInProps {
  route: Route;
  componentId: string;
  children: ReactNode;
}

/** What is in the place of a screen. Where the screen draws its bar itself, the native one has the way back meanwhile. */
export function StandIn({ route, componentId, children }: StandInProps) {
  const drawsBar = route.topBarStyle?.visible === false;
  useLayoutEffect(() => {
    if (!drawsBar || !canGoBack(componentId)) return;
    const showBar = (visible: boolean) => mergeOptions(componentId, { topBar: { visible } });
    showBar(true);
    return () => {
      if (isShown(componentId)) showBar(false);
    };
  }, [drawsBar, componentId]);
  return children;
}
