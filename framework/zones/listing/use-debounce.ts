import { leadingDebounce } from '@framework/leading-debounce';
import { useMemo } from 'react';

/** Runs the function with the first of the presses that follow each other within the interval. */
export const useDebounce = <Args extends unknown[]>(run: (...args: Args) => void, milliseconds?: number) =>
  useMemo(() => leadingDebounce(run, milliseconds), [run, milliseconds]);
