const WAIT_MS = 1500;

/** Runs the handler on the first tap and drops the taps that follow too soon, so that a form is sent once. */
export function leadingDebounce<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  let lastRun = Number.NEGATIVE_INFINITY;
  let lastResult: Result | undefined;

  return (...args: Args): Result | undefined => {
    // Not Date.now(): a change of the device's clock would block the button.
    const now = performance.now();
    if (now - lastRun >= WAIT_MS) {
      lastRun = now;
      lastResult = handler(...args);
    }
    return lastResult;
  };
}
