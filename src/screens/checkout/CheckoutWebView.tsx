import { useSignInEffect, useSignOutEffect } from '@framework/commerce/customer-changes';
import { pop } from '@platform/navigation';
import { WebView } from '@platform/web-view';
import { shopPaths } from '@src/common/paths';
import { showRateApp } from '@src/common/rate-app';
import { isSameOrigin } from '@src/common/same-origin';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { Button } from '@src/widgets/buttons/Button';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { useNavButtonPressedEffect } from '@src/widgets/frame/screen-effects';
import { useOpen } from '@src/widgets/frame/use-open';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { appUserAgent, storefront } from '@src/widgets/web-view/storefront';
import { useState } from 'react';
import { injectStyles, OrderCompleted } from './page-script';
import { usePlacedOrder } from './use-placed-order';
import { useSessionHandOver } from './use-session-hand-over';
import { useTimeLimit } from './use-time-limit';

const isOfShop = (url: string) => !storefront.base || isSameOrigin(url, storefront.base);

/**
 * The storefront's own checkout, for the bag that was filled in the app. As long as it is open, nothing may read the
 * bag in a session that has run out: the guest would go on with a copy of it, which no order empties.
 */
export function CheckoutWebView({ componentId }: { componentId: string }) {
  const open = useOpen();
  const [isLoading, setLoading] = useState(true);
  /** Such as a payment provider's, which the shopper must not leave halfway. */
  const [isForeignPage, setForeignPage] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const { isPlaced, followOrder } = usePlacedOrder();

  // By its id, for another tab may be in view. It fails only when the shopper was faster.
  const close = () => void pop(componentId).catch(noop);
  const shopper = useSessionHandOver(() => {
    close();
    showFailure();
  });
  useTimeLimit(close);
  // Its pages would go on showing one shopper's bag, in a session that is another's.
  useSignOutEffect(close);
  useSignInEffect(() => {
    if (shopper === 'guest' && !isPlaced) close();
  });
  useNavButtonPressedEffect(() => {
    if (!isForeignPage) close();
  }, [componentId]);

  const followPage = (url: string, isOnItsWay: boolean) => {
    setLoading(isOnItsWay);
    setForeignPage(!isOfShop(url));
  };

  const onFailure = () => {
    setFailed(true);
    setForeignPage(false);
  };

  const onMessage = async (text: string, sender: string) => {
    if (text !== OrderCompleted || !isOfShop(sender)) return;
    await followOrder();
    setLoading(false);
  };

  const continueShopping = () => {
    void open(shopPaths.root);
    close();
    void showRateApp();
  };

  return (
    <SuspenseView loading={isLoading && !hasFailed}>
      {hasFailed && <ScreenFailure retry={() => setFailed(false)} />}
      {shopper && !hasFailed && (
        <WebView
          url={storefront.checkoutUrl}
          title={TLi18n.string(keys.cart.checkoutModalTitle)}
          userAgent={appUserAgent}
          scriptBeforeContent={injectStyles}
          scriptAfterLoad={injectStyles}
          onLoadStart={(url) => followPage(url, true)}
          onLoadEnd={(url) => followPage(url, false)}
          onFailure={onFailure}
          onMessage={onMessage}
        />
      )}
      {isPlaced && (
        <Button
          size="large"
          title={TLi18n.string(keys.orderConfirmation.continueShopping)}
          onPress={continueShopping}
        />
      )}
    </SuspenseView>
  );
}
