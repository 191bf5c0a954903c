import { askForNotifications, canOpenSettings, getNotificationStatus } from '@platform/permissions';
import { appAnalytics } from '@src/analytics/app-analytics';
import { AsyncStorageKeys, getStorageValue, setStorageValue } from '@src/common/device-entries';
import { asyncOpenSettings } from '@src/common/device-permissions';
import { logError } from '@src/common/log-error';
import { keys, TLi18n } from '@src/i18n';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useEffect, useState } from 'react';

const DISMISSED = 'dismissed';

/** Asks the shopper where their answer can still change something. */
async function ask() {
  const status = await getNotificationStatus();
  return status === 'denied' ? askForNotifications() : status;
}

/** Not where there are none to allow, as in the browsers of iPhones. */
const isMissing = (status: Awaited<ReturnType<typeof ask>>) => status === 'denied' || status === 'blocked';

export function usePushBanner() {
  const [isWanted, setWanted] = useState(false);
  useEffect(() => {
    const decide = async () => {
      const isDismissed = (await getStorageValue(AsyncStorageKeys.FeedsNotify)) === DISMISSED;
      setWanted(!isDismissed && isMissing(await getNotificationStatus()));
    };
    decide().catch(logError);
  }, []);
  return {
    isWanted,
    async allow() {
      appAnalytics.screen.logGenericEvent('for_you_push_tapped_allow');
      if ((await getNotificationStatus()) === 'blocked') {
        if (!canOpenSettings) return showFailure(TLi18n.string(keys.forYou.notifications.blocked));
        await asyncOpenSettings();
      }
      setWanted(isMissing(await ask()));
    },
    async dismiss() {
      setWanted(false);
      await setStorageValue(AsyncStorageKeys.FeedsNotify, DISMISSED);
      appAnalytics.screen.logGenericEvent('for_you_push_tapped_dismiss');
    },
  };
}
