import type { Exhibits } from '@src/screens/gallery/samples';
import { inFeed } from './in-both-editions';

const embedded = (screenId: string) =>
  inFeed({ private_type: 'BravixContent', options: { appId: '1', screenId } });

/** What an app shows of its own in its feed. */
export const appPartBlocks: Exhibits = {
  'BravixContent block': embedded('gallery'),
  'BravixContent block of an empty page': embedded('empty'),
};
