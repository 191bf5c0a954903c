import { makeScreen } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { MyOrdersContainer } from '@src/screens/account/orders/MyOrdersContainer';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

export const Orders = makeScreen(
  function Orders() {
    return (
      <PortalFrame screenName={screenLabels.orders.screen}>
        <ScreenWrapper scroll>
          <ForCustomer>
            <MyOrdersContainer />
          </ForCustomer>
        </ScreenWrapper>
      </PortalFrame>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
