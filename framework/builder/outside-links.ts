import { messageOf } from '@framework/engagement/errors';
import type { LinkingMethods } from '@framework/zones/page-host';
import { alert } from '@platform/alert';
import { isOwnUrl, openUrl } from '@platform/links';

type FollowLink = NonNullable<LinkingMethods['handleDeepLink']>;

/** Hands what isn't the app's own to the browser or the phone, also where nobody opens the app's links. */
export const withOutsideLinks =
  (followOwn: FollowLink = () => {}): FollowLink =>
  (link) => {
    if (isOwnUrl(link.url)) followOwn(link);
    else openUrl(link.url).catch((error) => alert(`An error occurred: ${messageOf(error)}`));
  };
