/*
 * Turns the left and right drawers that an app names by screen into drawer components for the web
 * shell. Each name is looked up in the legacy routes, and the two sides share their options except
 * for the background colour.
 */
import type { LegacyDrawers } from '@framework/app-shell/legacy/config';
import { type DrawerComponent, type DrawerOptions, makeDrawer } from '@framework/app-shell/web-shell/drawer';
import type { LegacyRoutes } from './routes';

/**
 * The route is looked up once, when the drawer is made. An unknown name gives a drawer that draws
 * nothing; a known screen gets its own name as component id.
 */
export function makeLegacyDrawer(name: string, routes: LegacyRoutes): DrawerComponent {
  const Screen = routes.get(name)?.component;
  return () => Screen && <Screen componentId={name} />;
}

/** The drawers of a browser's frame, out of those that an app has named. */
export function drawerToWebShell(routes: LegacyRoutes, drawer: LegacyDrawers = {}) {
  const { left, right, webDuration, webOpacity: opacity } = drawer;
  // A `webDuration` of 0.3 becomes "0.3s"; 0 counts as not given.
  const common: DrawerOptions = {
    animationDuration: webDuration ? `${webDuration}s` : undefined,
    overlayOpacity: drawer.webOverlayOpacity,
    slideShell: drawer.webSlideContainer ? true : undefined,
    width: drawer.webWidth,
    style: { opacity },
  };
  const make = (side: { screen: string }, backgroundColor?: string) =>
    makeDrawer(makeLegacyDrawer(side.screen, routes), { ...common, backgroundColor });
  // A side that the app doesn't name has no key at all in the result.
  return {
    ...(left && { leftDrawer: make(left, drawer.webLeftBackgroundColor) }),
    ...(right && { rightDrawer: make(right, drawer.webRightBackgroundColor) }),
  };
}
