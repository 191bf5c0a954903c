import type { Unsubscribe } from './emitter';

/** Tells the other windows of the app on this device that something has happened. Phones have none. */
export const tellOtherWindows = (_event: string): void => {};

export const onOtherWindows =
  (_event: string, _listener: () => void): Unsubscribe =>
  () => {};
