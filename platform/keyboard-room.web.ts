import type { SamePort } from './port';

export type Port = SamePort<typeof import('./keyboard-room'), typeof import('./keyboard-room.web')>;

/** A browser scrolls to the field by itself. */
export const useKeyboardRoom = () => 0;
