import { onAppStateChange } from '@platform/app-state';
import { currentScreen, onButtonPressed, onScreenAppear, onScreenDisappear } from '@platform/navigation';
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

/** Runs the callback whenever the shopper comes to the screen, also from another app. */
export function useArrivalEffect(callback: () => void, dependencies: Dependencies) {
  const [componentId] = dependencies;
  useDidAppearEffect(callback, dependencies);
  const run = useEffectEvent(callback);
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active' && currentScreen() === componentId) run();
      }),
    [componentId],
  );
}

/** Declares event handlers. Nothing has to be done for them, so they come back as they are. */
export const registerEventHandlers = <Handlers>(handlers: Handlers): Handlers => handlers;

/** Any button in the top bar of the screen runs the callback, while the screen is in view. */
export function useNavButtonPressedEffect(callback: () => void, dependencies: Dependencies) {
  const [componentId] = dependencies;
  const isVisible = useRef(true);
  useDidAppearEffect(() => {
    isVisible.current = true;
  }, dependencies);
  useDidDisappearEffect(() => {
    isVisible.current = false;
  }, dependencies);

  const run = useEffectEvent(() => {
    if (isVisible.current) callback();
  });
  useEffect(() => onButtonPressed({ componentId, run: () => run() }), [componentId]);
}
