import type { CommerceCustomerAccount } from '@framework/commerce/records';
import { checkLoggedIn, getLoggedInName } from '@src/common/device-entries';
import { hasLocationPermission, hasNotificationPermission } from '@src/common/device-permissions';
import { logError } from '@src/common/log-error';
import { getCurrentRegion, getLocale } from '@src/environment/regions';

type Account = Partial<CommerceCustomerAccount>;

export const yesNo = (value: boolean) => (value ? 'Yes' : 'No');
export const loginStatus = (isSignedIn: boolean) => (isSignedIn ? 'Logged In' : 'Guest');

/** The year plays no part. The day is the one that the shopper's clock shows. */
export function isBirthday(birthday?: string | Date): boolean {
  const [, month, day] = String(birthday ?? '')
    .split('-')
    .map(Number);
  const today = new Date();
  return month === today.getMonth() + 1 && day === today.getDate();
}

export function getGreeting(hour = new Date().getHours()): string {
  if (hour < 12) return 'Good Morning';
  return hour < 18 ? 'Good Afternoon' : 'Good Evening';
}

/** What can't be read counts as not given. */
export const orNot = (question: Promise<boolean>) =>
  question.catch((error) => {
    logError(error);
    return false;
  });

/** All that the editors can choose their readers by, except for the groups that the shop puts them in. */
export async function describeReader(account: Account | undefined, isNew: boolean) {
  return {
    locale: getLocale(),
    Country: getCurrentRegion().toUpperCase(),
    'Visit Status': isNew ? 'New' : 'Returning',
    'Push Enabled': yesNo(await orNot(hasNotificationPermission())),
    'Location Enabled': yesNo(await orNot(hasLocationPermission())),
    'Today Is Birthday': yesNo(isBirthday(account?.birthday)),
    'For You Build': 'Yes',
    'Login Status': loginStatus(await orNot(checkLoggedIn())),
    Gender: 'c',
  };
}

/** The name of a customer before the shop has told it. A guest is not greeted as the last customer. */
export const getKnownName = async (): Promise<string> =>
  (await orNot(checkLoggedIn())) ? getLoggedInName().catch(() => '') : '';
