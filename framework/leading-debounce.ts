/** Runs the handler on the first tap and drops those that follow within the interval, so that a form is sent once. */
export function leadingDebounce<Args extends unknown[], Result>(
  handler: (...args: Args) => Result,
  milliseconds = 1500,
) {
  let lastRun = Number.NEGATIVE_INFINITY;
  let lastResult: Result | undefined;

  return (...args: Args): Result | undefined => {
    // Not Date.now(): a change of the device's clock would block the button.
    const now = performance.now();
    if (now - lastRun >= milliseconds) {
      lastRun = now;
      lastResult = handler(...args);
    }
    return lastResult;
  };
}
