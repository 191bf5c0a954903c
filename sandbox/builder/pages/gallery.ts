import type { Page } from '../page.ts';

/** Of its two outlets the gallery fills one. */
export const page: Page = {
  name: 'Gallery',
  root: { safeArea: false, scroll: false },
  parts: ['example', 'unknown'].map((name) => ({ type: 'PortalOutletV1', props: { name } })),
};
