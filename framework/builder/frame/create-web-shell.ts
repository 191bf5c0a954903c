import type { WebShellParts } from '@framework/app-shell/web-shell/parts';
import type { PublishedScreen } from '@framework/builder/service/published-screens';

/** What editors have published to stand around the screens. Its code comes only when there is something. */
export async function createWebShell(
  loadScreens: () => Promise<readonly PublishedScreen[]>,
): Promise<WebShellParts> {
  // The routes come out of the same list, and tell when it can't be had.
  const screens = await loadScreens().catch(() => []);
  const parts = screens.filter(({ path }) => path?.startsWith('/!'));
  return parts.length > 0 ? (await import('./parts')).makeParts(parts) : {};
}
