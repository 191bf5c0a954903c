import { leadingDebounce } from './leading-debounce';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('runs at most once in 1.5 seconds, counted from the last run', () => {
  const start = performance.now();
  const runs: number[] = [];
  const tap = leadingDebounce((time: number) => runs.push(time));

  const results = [0, 700, 1400, 1600, 3000].map((time) => {
    jest.advanceTimersByTime(start + time - performance.now());
    return tap(time);
  });

  expect(runs).toEqual([0, 1600]);
  expect(results).toEqual([1, 1, 1, 2, 2]);
});
