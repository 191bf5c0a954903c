/** In milliseconds. The system may put a window to sleep in the middle of its task: the others don't wait for its return. */
const PATIENCE = 30_000;

const { locks, userAgent } = globalThis.navigator ?? {};

// For the way back, Firefox keeps the page that a shopper leaves, and with it a lock that was asked for just then: nobody
// else would get that one. It keeps no page that already holds a lock.
if (/Firefox/.test(userAgent))
  locks?.request('page', { mode: 'shared' }, () => new Promise(() => {})).catch(() => {});

/**
 * Runs a task while no other window of the app, on the same device, runs one of this name. Phones have one window, and
 * so have nothing to lock.
 */
export async function alone<Result>(name: string, task: () => Promise<Result>): Promise<Result> {
  let turn: Promise<Result> | undefined;
  const take = () => {
    turn ??= task();
    return turn;
  };
  // A browser that keeps nothing for a page refuses it locks, too. What the task itself fails with comes from its turn.
  await locks?.request(name, { signal: AbortSignal.timeout?.(PATIENCE) }, take).catch(() => {});
  return take();
}
