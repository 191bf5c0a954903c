import { Share, type ShareOptions } from 'react-native';

export interface ShareContent {
  message?: string;
  url?: string;
  title?: string;
}

export type ShareOutcome = 'shared' | 'copied' | 'dismissed';

/** Android shares a text and nothing else, so the link goes into it. Whether it was sent stays unknown. */
export async function share(
  { message = '', url = '', title }: ShareContent,
  options?: ShareOptions,
): Promise<ShareOutcome> {
  const text = message.includes(url) ? message : `${message}\n${url}`.trim();
  await Share.share({ message: text, title }, options);
  return 'shared';
}
