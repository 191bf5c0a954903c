import type { CommerceCustomerAccount } from '@framework/commerce/records';
import { getInitialUrl, onUrl } from '@platform/links';
import { getPosition } from '@platform/location';
import * as social from '@platform/social-sdk';
import { checkLoggedIn, getOnboarded } from '@src/common/device-entries';
import { env } from '@src/environment';
import { getCurrentRegion, getLocale } from '@src/environment/regions';

type Account = CommerceCustomerAccount & { gender?: string };

/** Tells the social network that one of its ads opened the app. */
async function reportAd(url: string | undefined, account?: Account) {
  if (!url?.includes('facebook')) return;
  const { latitude, longitude } = await getPosition();
  const [wasOnboarded, isLoggedIn] = await Promise.all([getOnboarded(), checkLoggedIn()]);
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

/** The shopper's consent decides whether the addresses that open the app are looked at. */
export function initializeSDK(canTrack: boolean, account?: Account): void {
  social.initialize(env.app.curalate.facebook.appId);
  const report = (url?: string) => {
    // An ad that can't be reported is no concern of the shopper who came from it.
    reportAd(url, account).catch(() => {});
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
