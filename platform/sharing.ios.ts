import { Share, type ShareOptions } from 'react-native';
import type { SamePort } from './port';
import type { ShareContent, ShareOutcome } from './sharing';

export type Port = SamePort<typeof import('./sharing'), typeof import('./sharing.ios')>;

export async function share(
  { message = '', url, title }: ShareContent,
  options?: ShareOptions,
): Promise<ShareOutcome> {
  const { action } = await Share.share(url ? { message, url, title } : { message, title }, options);
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}
