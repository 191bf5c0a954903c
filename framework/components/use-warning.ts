import { useEffect } from 'react';

/** Tells developers what is wrong with the inputs of a component, once for as long as it is. */
export const useWarning = (problem: string | false | undefined) =>
  useEffect(() => {
    if (problem) console.warn(problem);
  }, [problem]);
