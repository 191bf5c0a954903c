/*
 * Registers the checkout web view as a screen with a back button on the left. The component id
 * that makeScreen passes in goes on to the web view.
 */
import { makeScreen } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { CheckoutWebView } from '@src/screens/checkout/CheckoutWebView';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { PortalFrame } from './PortalFrame';

export const Checkout = makeScreen(
  function Checkout({ componentId }) {
    const screenName = screenLabels.checkout.screen;
    return (
      <PortalFrame screenName={screenName}>
        <CheckoutWebView componentId={componentId} />
      </PortalFrame>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
