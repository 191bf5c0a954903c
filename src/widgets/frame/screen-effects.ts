import { onAppStateChange } from '@platform/app-state';
import { onButtonPressed, onScreenAppear, onScreenDisappear } from '@platform/navigation';
import { useEffect, useEffectEvent, useRef } from 'react';

/** The screen's component id comes first. The callback sees the latest values, whatever else is listed. */
type Dependencies = readonly [componentId: string, ...unknown[]];

export function useDidAppearEffect(callback: () => void, [componentId]: Dependencies) {
  const run = useEffectEvent(callback);
  useEffect(() => onScreenAppear(componentId, () => run()), [componentId]);
}

export function useDidDisappearEffect(callback: () => void, [componentId]: Dependencies) {
  const run = useEffectEvent(callback);
  useEffect(() => onScreenDisappear(componentId, () => run()), [componentId]);
}

/** Declares event handlers. Nothing has to be done for them, so they come back as they are. */
export const registerEventHandlers = <Handlers>(handlers: Handlers): Handlers => handlers;

/** Whether the screen is in view, for what may happen while it isn't. */
function useIsInView(dependencies: Dependencies) {
  const isInView = useRef(true);
  useDidAppearEffect(() => {
    isInView.current = true;
  }, dependencies);
  useDidDisappearEffect(() => {
    isInView.current = false;
  }, dependencies);
  return isInView;
}

/** Runs the callback whenever the shopper comes to the screen, also from another app. */
export function useArrivalEffect(callback: () => void, dependencies: Dependencies) {
  useDidAppearEffect(callback, dependencies);
  const isInView = useIsInView(dependencies);
  const run = useEffectEvent(() => {
    if (isInView.current) callback();
  });
  useEffect(() => onAppStateChange((state) => state === 'active' && run()), []);
}

/** Any button in the top bar of the screen runs the callback, while the screen is in view. */
export function useNavButtonPressedEffect(callback: () => void, dependencies: Dependencies) {
  const [componentId] = dependencies;
  const isInView = useIsInView(dependencies);
  const run = useEffectEvent(() => {
    if (isInView.current) callback();
  });
  useEffect(() => onButtonPressed({ componentId, run: () => run() }), [componentId]);
}
