import { isGuestWithToken } from '@framework/adapters/commerce-cloud/session-manager';
import { readToken } from '@framework/adapters/commerce-cloud/session-storage';
import { setFromResponse } from '@platform/cookies';
import { logError } from '@src/common/log-error';
import { commerceDataSource } from '@src/data/shop/instances';
import { storefront } from '@src/widgets/web-view/storefront';
import { useEffect, useEffectEvent, useState } from 'react';

async function handOverSession() {
  const cookie = await commerceDataSource.getSessionCookies();
  if (!cookie) throw new Error('The shop has opened no session for its checkout');
  await setFromResponse(storefront.checkoutUrl, cookie);
  return isGuestWithToken(await readToken()) ? 'guest' : 'customer';
}

/** Lets the storefront's pages know the shopper and their bag. Once they do, it tells who that is. */
export function useSessionHandOver(onFailure: () => void) {
  const [shopper, setShopper] = useState<'guest' | 'customer'>();
  const fail = useEffectEvent((error: unknown) => {
    logError(error);
    onFailure();
  });
  useEffect(() => {
    handOverSession()
      .then(setShopper)
      .catch((error) => fail(error));
  }, []);
  return shopper;
}
