import { useRouteData } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { Bag } from '@src/screens/bag/Bag';

const screenName = screenLabels.cart;

export function CartPortal() {
  const { isMiniCart } = useRouteData();
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <Bag isMiniCart={Boolean(isMiniCart)} />
    </TouchBoundary>
  );
}
