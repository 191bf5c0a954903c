import { keys, setItem } from '@platform/storage';

const entryOf = (id: string) => `DismissibleBanner_${id}`;

/** The device's entries, as they were read last. */
let known: readonly string[] | undefined;

/** Read before posts are drawn, it keeps a banner from coming up in their midst. */
export async function readClosedBanners(): Promise<void> {
  known = await keys();
}

/** Nothing until the device has been asked. */
export const isClosed = (id: string): boolean | undefined => known?.includes(entryOf(id));

export async function closeForGood(id: string): Promise<void> {
  await setItem(entryOf(id), 'true');
  known = await keys();
}
