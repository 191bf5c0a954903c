import type { ActivatedRoute, Route } from './route';

export interface ScreenViewSink {
  screenview: (path: string, properties: Record<string, unknown>) => unknown;
}

/** Reports one screen view. Nobody waits for it, and a failure of it is nobody's concern. */
export async function trackView(
  analytics: ScreenViewSink | undefined,
  route: Route,
  activated: ActivatedRoute | undefined,
): Promise<void> {
  if (!activated || route.disableTracking) return;
  try {
    const title = typeof route.title === 'function' ? await route.title(activated) : route.title;
    await analytics?.screenview(activated.path, { ...activated, title });
  } catch {}
}
