import type { CommerceCustomerAccount } from '@framework/commerce/records';
import { getInitialUrl, onUrl } from '@platform/links';
import { getPosition } from '@platform/location';
import * as social from '@platform/social-sdk';
import { checkLoggedIn, getOnboarded } from '@src/common/device-entries';
import { env } from '@src/environment';
import { getCurrentRegion, getLocale } from '@src/environment/regions';

type Account = Partial<CommerceCustomerAccount> & { gender?: string };

/** Tells the social network that one of its ads opened the app. */
async function reportAd(url: string | undefined, getAccount: () => Account | undefined) {
  if (!url?.includes('facebook')) return;
  const { latitude, longitude } = await getPosition();
  const [wasOnboarded, isLoggedIn] = await Promise.all([getOnboarded(), checkLoggedIn()]);
  const account = getAccount();
  social.logEvent(wasOnboarded ? 'fb_mobile_new_download' : 'fb_mobile_ad_engagement', {
    location: `${latitude}, ${longitude}`,
    gender: account?.gender ?? 'c',
    birthday: String(account?.birthday ?? ''),
    email: account?.email ?? '',
    locale: getLocale(),
    country: getCurrentRegion().toUpperCase(),
    isLoggedIn: String(isLoggedIn),
  });
}

/**
 * The shopper's consent decides whether the addresses that open the app are looked at. `getAccount` gives the customer of
 * that moment: another may have signed in since the launch.
 */
export function initializeSDK(canTrack: boolean, getAccount: () => Account | undefined): void {
  social.initialize(env.app.curalate.facebook.appId);
  const report = (url?: string) => {
    // An ad that can't be reported is no concern of the shopper who came from it.
    reportAd(url, getAccount).catch(() => {});
  };
  social
    .setAdvertiserTracking(canTrack)
    .then(async () => {
      if (!canTrack) return;
      onUrl(report);
      report(await getInitialUrl());
    })
    .catch(() => {});
}
