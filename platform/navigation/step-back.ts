import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useIsInView } from './ScreenHost';

/** While a screen has a step of its own to go back to, Android's back key leads there and doesn't close the screen. */
export function useStepBack(goBack: (() => void) | undefined): void {
  const hasStep = useIsInView() && goBack !== undefined;
  const run = useEffectEvent(() => {
    goBack?.();
    return true;
  });
  useEffect(() => {
    if (!hasStep) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => run());
    return () => listener.remove();
  }, [hasStep]);
}
