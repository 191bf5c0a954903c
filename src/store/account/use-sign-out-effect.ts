import { visitEnded } from '@src/store/requests/personal';
import { useEffect, useEffectEvent } from 'react';

/** Runs the callback when the shopper has gone, whichever window they signed out in and whoever is there now. */
export function useSignOutEffect(callback: () => void): void {
  const run = useEffectEvent(callback);
  useEffect(() => visitEnded.subscribe(() => run()), []);
}
