import { Share } from 'react-native';

export interface ShareContent {
  message?: string;
  url?: string;
  title?: string;
  /** Heading over Android's list of apps to share with. */
  dialogTitle?: string;
}

export type ShareOutcome = 'shared' | 'copied' | 'dismissed';

/** Android shares a text and nothing else, so the link goes into it. Whether it was sent stays unknown. */
export async function share({
  message = '',
  url = '',
  title,
  dialogTitle,
}: ShareContent): Promise<ShareOutcome> {
  const text = message.includes(url) ? message : `${message}\n${url}`.trim();
  await Share.share({ message: text, title }, { dialogTitle });
  return 'shared';
}
