import { useModals } from '@framework/app-shell/modals';
import {
  AsyncStorageKeys,
  checkLoggedIn,
  getOnboarded,
  setOnboarded,
  setStorageValue,
} from '@src/common/device-entries';
import { shouldRequestLocationPermissons } from '@src/common/device-permissions';
import { logError } from '@src/common/log-error';
import { TesselService } from '@src/data/tessel-service';
import type { AppStoreState } from '@src/store/reducers';
import { useAppStore } from '@src/store/use-app-store';
import { greet, introduceReader } from '@src/widgets/feeds/introduce-reader';
import { isBirthday, loginStatus, orNot, yesNo } from '@src/widgets/feeds/reader';
import { useOnboarding } from '@src/widgets/onboarding/use-onboarding';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

/** Tells the feed what changes in the account of its reader. */
function useAccountOfReader() {
  const account = useSelector((state: AppStoreState) => state.account.data.value);
  const last = useRef({ isSignedIn: false, hasBirthday: false });
  useEffect(() => {
    const isSignedIn = Boolean(account?.email);
    const hasBirthday = isBirthday(account?.birthday);
    const attributes: Record<string, unknown> = { ...account?.customerGroups };
    if (isSignedIn !== last.current.isSignedIn) {
      attributes['Login Status'] = loginStatus(isSignedIn);
      void setStorageValue(AsyncStorageKeys.LoggedIn, isSignedIn);
    }
    if (hasBirthday !== last.current.hasBirthday) attributes['Today Is Birthday'] = yesNo(hasBirthday);
    last.current = { isSignedIn, hasBirthday };
    TesselService.userAttributes = attributes;
    greet(account?.firstName);
  }, [account]);
}

/** Introduces the shopper to the feed, which chooses its posts for them. Gives whether that is done. */
export function useReader(): boolean {
  useAccountOfReader();
  const { getState } = useAppStore();
  const { dismissAllModals } = useModals();
  const { showWelcomeModal, showRequestLocationPermissionModal } = useOnboarding();
  const [isKnown, setKnown] = useState(false);
  const introduce = useEffectEvent(async () => {
    const wasWelcomed = await getOnboarded();
    // The welcome asks how to go on, which a customer has chosen elsewhere.
    const isNew = !wasWelcomed && !(await orNot(checkLoggedIn()));
    if (isNew) await showWelcomeModal().catch(logError);
    if (!wasWelcomed) await setOnboarded('Y');
    if (await orNot(shouldRequestLocationPermissons())) {
      await dismissAllModals();
      await showRequestLocationPermissionModal().catch(logError);
    }
    await introduceReader(getState().account.data.value, isNew);
  });
  useEffect(() => {
    // Whatever is missing, the feed has posts for everyone.
    introduce()
      .catch(logError)
      .finally(() => setKnown(true));
  }, []);
  return isKnown;
}
