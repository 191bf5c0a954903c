import type { SamePort } from './port';

export type Port = SamePort<typeof import('./breadcrumbs'), typeof import('./breadcrumbs.web')>;

const KEPT = 50;

export const breadcrumbs: Array<{ label: string; time: string }> = [];

export function leaveBreadcrumb(label: string) {
  breadcrumbs.push({ label, time: new Date().toISOString() });
  if (breadcrumbs.length > KEPT) breadcrumbs.shift();
}
