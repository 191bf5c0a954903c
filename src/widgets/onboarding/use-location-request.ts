import { startTracking } from '@platform/geolocation-sdk';
import { getPermission, type LocationPermission } from '@platform/location';
import * as permissions from '@platform/permissions';
import {
  getAfterFirstTimeLocationPermission,
  resetAppBootCountdown,
  setAfterFirstTimeLocationPermission,
  setAskLocationPermissionAgain,
} from '@src/common/device-entries';
import { requestLocationPermission } from '@src/common/device-permissions';
import { logError } from '@src/common/log-error';
import { isIos, isWeb } from '@src/common/platform-flags';
import { keys, TLi18n } from '@src/i18n';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useEffect, useState } from 'react';

/** Milliseconds that the system has to answer, and its settings to cover the app. */
const PATIENCE = 500;

/** For the position while the app is used. */
async function askFirst(): Promise<LocationPermission> {
  const answer = await requestLocationPermission();
  // Only phones have a second question. It comes when the shopper has used the app for a while.
  if (isWeb) await setAskLocationPermissionAgain('false');
  await resetAppBootCountdown(isWeb || answer !== 'GRANTED_FOREGROUND');
  return answer;
}

/** The steps of the question for the location, whose answers decide when it comes again. */
export function useLocationRequest(finish: () => void) {
  const [permission, setPermission] = useState<LocationPermission>();
  const [canSkip, setCanSkip] = useState(!isIos);
  const [needsSettings, setNeedsSettings] = useState(false);
  useEffect(() => {
    getPermission().then(setPermission, logError);
    void getAfterFirstTimeLocationPermission().then((hasAnswered) => hasAnswered && setCanSkip(true));
  }, []);

  /** For the position at any time. */
  const askForMore = async (): Promise<LocationPermission> => {
    await setAskLocationPermissionAgain('false');
    await resetAppBootCountdown(true);
    // An iPhone asks this only once. After that it doesn't even answer.
    const hint = setTimeout(() => {
      setCanSkip(true);
      setNeedsSettings(true);
    }, PATIENCE);
    try {
      return await requestLocationPermission({ requestingBackground: true });
    } finally {
      clearTimeout(hint);
      setNeedsSettings(false);
    }
  };

  const ask = async () => {
    await setAfterFirstTimeLocationPermission();
    let answer = await getPermission();
    setPermission(answer);
    if (answer === 'DENIED') return setNeedsSettings(true);
    if (answer === 'NOT_DETERMINED') answer = await askFirst();
    else if (answer === 'GRANTED_FOREGROUND') answer = await askForMore();
    if (answer === 'GRANTED_BACKGROUND') startTracking();
    finish();
  };

  return {
    /** The app knows the position while it is used. */
    isForMore: permission === 'GRANTED_FOREGROUND',
    canSkip,
    needsSettings,
    ask,
    skip: async () => {
      await resetAppBootCountdown();
      finish();
    },
    openSettings: async () => {
      if (permissions.canOpenSettings) permissions.openSettings().catch(logError);
      else showFailure(TLi18n.string(keys.locationRequestOverlay.blocked));
      if (permission === 'DENIED') await resetAppBootCountdown(true);
      setTimeout(finish, PATIENCE);
    },
    closeSettings: () => setNeedsSettings(false),
  };
}
