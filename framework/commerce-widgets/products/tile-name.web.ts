import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./tile-name'), typeof import('./tile-name.web')>;

// A browser's link is called what is written on it, so that a shopper who speaks can ask for what they see.
export const tileName = (title: string | undefined, isTitleShown: boolean) => ({
  accessibilityLabel: isTitleShown ? undefined : title,
});
