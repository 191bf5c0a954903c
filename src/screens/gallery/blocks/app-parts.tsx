import type { Exhibits } from '@src/screens/gallery/samples';
import { inBothEditions } from './in-both-editions';

/** The blocks through which an app shows something of its own. */
export const appPartBlocks: Exhibits = {
  'BravixContent block': inBothEditions({
    private_type: 'BravixContent',
    options: { appId: '1', screenId: 'gallery' },
  }),
};
