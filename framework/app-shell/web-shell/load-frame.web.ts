import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./load-frame'), typeof import('./load-frame.web')>;

/** Its code comes only with something to draw. Without it the app can still be used. */
export const loadFrame: typeof import('./load-frame').loadFrame = async ({ shell, ...settings }) => {
  try {
    const parts = typeof shell === 'function' ? await shell() : shell;
    if (!parts || Object.keys(parts).length === 0) return undefined;
    return (await import('./make-frame')).makeFrame(parts, settings);
  } catch (error) {
    console.warn('The app goes without the frame around its screens', error);
  }
};
