import type { SamePort } from './port';
import type { StoreIds } from './store-page';

export type Port = SamePort<typeof import('./store-page'), typeof import('./store-page.ios')>;

export const storePage = ({ appleAppID }: StoreIds) =>
  appleAppID && `https://apps.apple.com/app/id${appleAppID}?action=write-review`;
