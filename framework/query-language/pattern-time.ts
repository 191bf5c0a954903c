/** All patterns share a second until they have rested for one: a page may have thousands of them. */
const SHARED_MILLISECONDS = 1_000;
const shared = { spent: 0, lastEnd: 0 };

/** The returned function ends the work. */
export function startWork(): () => void {
  const start = Date.now();
  if (start - shared.lastEnd > SHARED_MILLISECONDS) shared.spent = 0;
  if (shared.spent > SHARED_MILLISECONDS) throw new RangeError('The patterns take too long');
  return () => {
    shared.lastEnd = Date.now();
    shared.spent += shared.lastEnd - start;
  };
}

export function work<Value>(run: () => Value): Value {
  const finish = startWork();
  try {
    return run();
  } finally {
    finish();
  }
}
