import { Emitter } from './emitter';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./other-windows'), typeof import('./other-windows.web')>;

const events = new Emitter<string>();

const channel = typeof BroadcastChannel === 'function' ? new BroadcastChannel('app') : undefined;
if (channel) channel.onmessage = ({ data }: MessageEvent<string>) => events.emit(data);

export const tellOtherWindows = (event: string) => channel?.postMessage(event);

export const onOtherWindows = (event: string, listener: () => void) =>
  events.subscribe((told) => told === event && listener());
