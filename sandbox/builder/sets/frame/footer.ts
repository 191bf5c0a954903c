/*
 * Describes the footer as a page of its own, with one quiet line in the middle.
 */
import type { Page } from '../../page.ts';
import { words } from '../../parts.ts';

export const page: Page = {
  path: '/!footer',
  name: 'Footer',
  root: { contentContainerStyle: { padding: 6, alignItems: 'center', backgroundColor: '#F9F7F7' } },
  parts: [words('Quiet', 'Changed your mind? Send it back within 30 days.')],
};
