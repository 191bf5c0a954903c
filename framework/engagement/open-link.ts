import { alert } from '@platform/alert';
import { canOpenUrl, openUrl } from '@platform/links';
import { messageOf } from './errors';

interface LinkManners {
  /** What is opened, if the link alone isn't enough. */
  address?: string;
  /** Runs first, once it is known that something will open. */
  makeWay?: () => void;
}

/** Leaves it to the system to find the app for a link. */
export async function openLink(link: string, { address = link, makeWay }: LinkManners = {}): Promise<void> {
  try {
    if (!(await canOpenUrl(link))) return alert(`An error occurred: can't handle url ${address}`);
    makeWay?.();
    await openUrl(address);
  } catch (error) {
    alert(`An error occurred: ${messageOf(error)}`);
  }
}
