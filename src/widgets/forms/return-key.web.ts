import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./return-key'), typeof import('./return-key.web')>;

// Who has typed something wrong is still in the field.
export const returnKey = { blurOnSubmit: false };
