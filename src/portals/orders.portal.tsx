/*
 * Shows the customer's orders behind ForCustomer. PageWithLists holds the content, so
 * ScreenWrapper is used without its scroll flag, unlike on the screen of a single order.
 */
import { PageWithLists } from '@framework/components/scrolling/PageWithLists';
import { screenLabels } from '@src/analytics/screen-labels';
import { MyOrdersContainer } from '@src/screens/account/orders/MyOrdersContainer';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

export function Orders() {
  return (
    <PortalFrame screenName={screenLabels.orders.screen}>
      <ScreenWrapper>
        <PageWithLists>
          <ForCustomer>
            <MyOrdersContainer />
          </ForCustomer>
        </PageWithLists>
      </ScreenWrapper>
    </PortalFrame>
  );
}
