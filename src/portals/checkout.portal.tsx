import { makeScreen } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { CheckoutWebView } from '@src/screens/checkout/CheckoutWebView';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';

export const Checkout = makeScreen(
  function Checkout({ componentId }) {
    const screenName = screenLabels.checkout.screen;
    useScreenTrack({ screenName });
    return (
      <TouchBoundary label={screenName}>
        <CheckoutWebView componentId={componentId} />
      </TouchBoundary>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
