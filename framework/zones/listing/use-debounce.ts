import { leadingDebounce } from '@framework/leading-debounce';
import { useMemo } from 'react';

/** Runs the function with the first of the presses that follow each other within the interval. */
export const useDebounce = <Args extends unknown[]>(run: (...args: Args) => void, milliseconds = 0) =>
  useMemo(() => leadingDebounce(run, milliseconds), [run, milliseconds]);
