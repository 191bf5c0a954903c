import { useEffect } from 'react';

/** Tells developers what a component is missing, once for as long as it is. */
export const useWarning = (problem: string | false | undefined) =>
  useEffect(() => {
    if (problem) console.warn(problem);
  }, [problem]);
