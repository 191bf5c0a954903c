/**
 * Runs a task while no other window of the app, on the same device, runs one of this name. Phones have one window, and
 * so have nothing to lock.
 */
export const alone = <Result>(name: string, task: () => Promise<Result>): Promise<Result> =>
  globalThis.navigator?.locks ? navigator.locks.request(name, task) : task();
