import { useEffect } from 'react';

/** Whoever closes what lay over the page goes on where they opened it; the browser would begin at the top. */
export function useReturnedFocus(isCovered: boolean) {
  useEffect(() => {
    if (!isCovered) return;
    const opener = globalThis.document?.querySelector<HTMLElement>(':focus');
    return () => opener?.focus({ preventScroll: true });
  }, [isCovered]);
}
