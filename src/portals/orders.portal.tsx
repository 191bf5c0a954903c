import { makeScreen } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { MyOrdersContainer } from '@src/screens/account/orders/MyOrdersContainer';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';

const screenName = screenLabels.orders.screen;

export const Orders = makeScreen(
  function Orders() {
    useScreenTrack({ screenName });
    return (
      <TouchBoundary label={screenName}>
        <ScreenWrapper scroll>
          <ForCustomer>
            <MyOrdersContainer />
          </ForCustomer>
        </ScreenWrapper>
      </TouchBoundary>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
