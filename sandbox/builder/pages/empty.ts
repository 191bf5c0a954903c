/*
 * Describes a page with a name, no path and no parts.
 */
import type { Page } from '../page.ts';

export const page: Page = { name: 'Just begun', parts: [] };
