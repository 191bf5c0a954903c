import { useEffect } from 'react';

/** Tells developers once for each instance that the component is on its way out. */
export const useDeprecationNotice = (name: string) =>
  useEffect(() => {
    console.warn(`${name} is deprecated and will be removed in the next version of Tessel.`);
  }, [name]);
