import { makeDrawer } from '@framework/app-shell/web-shell/drawer';
import type { WebShellParts } from '@framework/app-shell/web-shell/parts';
import type { PublishedScreen } from '@framework/builder/service/published-screens';
import { lateComponent } from '@framework/components/late-component';

const load = () => import('./open-part');

const drawerOf = (screenId: number) =>
  makeDrawer(
    lateComponent(async () => (await load()).openDrawer(screenId)),
    { slideShell: true, width: '90%' },
  );

export function makeParts(screens: readonly PublishedScreen[]): WebShellParts {
  const parts: WebShellParts = {};
  // Of several screens with the same path, the first one counts.
  for (const { path, id } of screens.toReversed()) {
    if (path === '/!header') parts.header = lateComponent(async () => (await load()).openHeader(id));
    if (path === '/!footer') parts.footer = lateComponent(async () => (await load()).openFooter(id));
    if (path === '/!leftDrawer') parts.leftDrawer = drawerOf(id);
    if (path === '/!rightDrawer') parts.rightDrawer = drawerOf(id);
  }
  return parts;
}
