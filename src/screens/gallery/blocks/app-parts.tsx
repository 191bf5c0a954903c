import type { Exhibits } from '@src/screens/gallery/samples';
import { inFeed } from './in-both-editions';

/** What an app shows of its own in its feed. */
export const appPartBlocks: Exhibits = {
  'BravixContent block': inFeed({
    private_type: 'BravixContent',
    options: { appId: '1', screenId: 'gallery' },
  }),
};
