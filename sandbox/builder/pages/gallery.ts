import type { Page } from '../page.ts';

/** One outlet that the gallery fills, and one that no app knows. */
export const page: Page = {
  name: 'Gallery',
  root: { safeArea: false, scroll: false },
  parts: ['example', 'unknown'].map((name) => ({ type: 'PortalOutletV1', props: { name } })),
};
