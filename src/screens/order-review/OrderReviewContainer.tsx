/*
 * Brings the bag from the store to the review and holds the email while it is edited. A change of
 * the bag in the store draws the screen again, whereas a typed email goes only into this
 * component's state and is lost when the screen unmounts.
 */
import { keys, TLi18n } from '@src/i18n';
import { cartSelectors } from '@src/store/cart/selectors';
import { TopBar } from '@src/widgets/frame/TopBar';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { OrderReviewComponent } from './OrderReviewComponent';
import { mockAddress, mockDelivery } from './samples/addresses';
import { mockAmount } from './samples/totals';

/** The review of the shopper's bag. All but the bag itself is made up, and nothing is ordered here. */
export function OrderReviewContainer() {
  const cart = useSelector(cartSelectors.value);
  // The sample is only the starting value; later edits come in through onChangeEmail.
  const [email, setEmail] = useState(mockDelivery.email);
  return (
    <SafeAreaView style={styles.screen}>
      <TopBar>{TLi18n.string(keys.orderReviewContainer.title)}</TopBar>
      <OrderReviewComponent
        cart={cart}
        email={email}
        onChangeEmail={setEmail}
        deliveryAddress={mockAddress}
        itemsCount={0}
        orderTotal={mockAmount}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
