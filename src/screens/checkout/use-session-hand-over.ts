import { setFromResponse } from '@platform/cookies';
import { logError } from '@src/common/log-error';
import { commerceDataSource } from '@src/data/shop/instances';
import { storefront } from '@src/widgets/web-view/storefront';
import { useEffect, useEffectEvent, useState } from 'react';

async function handOverSession() {
  const cookie = await commerceDataSource.getSessionCookies();
  if (!cookie) throw new Error('The shop has opened no session for its checkout');
  await setFromResponse(storefront.checkoutUrl, cookie);
}

/** Lets the storefront's pages know the shopper and their bag. True once they do. */
export function useSessionHandOver(onFailure: () => void): boolean {
  const [isHandedOver, setHandedOver] = useState(false);
  const fail = useEffectEvent((error: unknown) => {
    logError(error);
    onFailure();
  });
  useEffect(() => {
    handOverSession()
      .then(() => setHandedOver(true))
      .catch((error) => fail(error));
  }, []);
  return isHandedOver;
}
