import { AppState, type AppStateStatus } from 'react-native';
import type { Unsubscribe } from './emitter';

export const isInFront = (): boolean => AppState.currentState === 'active';

/** Tells when the app comes to the front ("active") or leaves it; in a browser, when its tab does. */
export function onAppStateChange(listener: (state: AppStateStatus) => void): Unsubscribe {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
