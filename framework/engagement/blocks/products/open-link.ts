import { messageOf } from '@framework/engagement/errors';
import { alert } from '@platform/alert';
import { canOpenUrl, openUrl } from '@platform/links';

/** Leaves it to the system to find the app for a link. What is on the screen makes way first. */
export async function openLink(url: string, makeWay?: () => void): Promise<void> {
  try {
    if (!(await canOpenUrl(url))) return alert(`An error occurred: can't handle url ${url}`);
    makeWay?.();
    await openUrl(url);
  } catch (error) {
    alert(`An error occurred: ${messageOf(error)}`);
  }
}
