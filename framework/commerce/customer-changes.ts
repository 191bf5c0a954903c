import { Emitter, type Unsubscribe } from '@platform/emitter';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * A customer has gone: nothing of theirs may be left, on the screen or on the device. The domains tell of sessions that a
 * shop keeps itself; an app that signs its customers in and out does so itself.
 */
export const signedOut = new Emitter();

/** A customer has come: what was read for a guest is read anew. What they have typed as one stays. */
export const signedIn = new Emitter();

/** Runs the callback whenever the shopper has become another one. */
export function onCustomerChange(callback: () => void): Unsubscribe {
  const ends = [signedOut, signedIn].map((event) => event.subscribe(callback));
  return () => {
    for (const end of ends) end();
  };
}

let hasChanged = false;
onCustomerChange(() => {
  hasChanged = true;
});

/** Whether that has happened since the app's start: for what begins to listen later. */
export const hasCustomerChanged = () => hasChanged;

function useOccurrence(event: Emitter, callback: () => void): void {
  const run = useEffectEvent(callback);
  useEffect(() => event.subscribe(() => run()), [event]);
}

/** Runs the callback when the shopper has gone, whichever window they signed out in and whoever is there now. */
export const useSignOutEffect = (callback: () => void): void => useOccurrence(signedOut, callback);

/** A `key` for what begins anew when a customer has gone: all that they have typed, chosen and read in it goes, too. */
export function useVisitKey(): number {
  const [visits, setVisits] = useState(0);
  useSignOutEffect(() => setVisits((count) => count + 1));
  return visits;
}

export const useSignInEffect = (callback: () => void): void => useOccurrence(signedIn, callback);
