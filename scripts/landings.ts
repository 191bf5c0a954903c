const http = 'node_modules/axios/index.js';
const feed = ['framework/engagement/feed/views.ts', http];

/**
 * Where people come to from outside, in the words of the page, with the modules that the app imports there before anything
 * can be seen. The first one counts that holds.
 */
export const landings: Array<[condition: string, modules: string[]]> = [
  // Whoever comes for the first time is welcomed, and sees Home after that.
  [
    "path === '/' && !localStorage.onboarded",
    ['src/portals/discover.portal.tsx', 'src/widgets/onboarding/Welcome.tsx'],
  ],
  ["path === '/'", ['src/portals/discover.portal.tsx', ...feed]],
  ["path === '/shop'", ['src/portals/shop.portal.tsx', ...feed]],
  ['/^\\/shop\\/product\\/[^/]+$/.test(path)', ['src/portals/product-details.portal.tsx', http]],
];

/** Whether the bundler means this module by a path, which is written as the system does. */
export const isModule = (path: string, module: string): boolean =>
  path.replaceAll('\\', '/').endsWith(`/${module}`);
