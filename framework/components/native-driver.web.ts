import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./native-driver'), typeof import('./native-driver.web')>;

export const nativeDriver = false;
