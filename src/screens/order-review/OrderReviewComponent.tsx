/*
 * Lays out an order for a last look: a notice if something is wrong, the totals, delivery or
 * pick-up, payment, and a button to pay. The values shown belong to the caller. An edit opens a
 * modal, and the answers for contact, address and payment go to the caller's callbacks, so they
 * appear only once the caller passes them back as props. Local state holds just one thing, the bag
 * whose notice was closed.
 */
import { type Modal, useModals } from '@framework/app-shell/modals';
import type { CommerceAddress, CommerceCart, CommerceStore } from '@framework/commerce/records';
import { shopPaths } from '@src/common/paths';
import { isEmpty } from '@src/common/values';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { getOutOfStockItems } from '@src/store/cart/selectors';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { useOpen } from '@src/widgets/frame/use-open';
import type { ReviewPaymentMethod } from '@src/widgets/payment/payment-method';
import { Notification, NotificationType } from '@src/widgets/sheets/Notification';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BillingAddress } from './BillingAddress';
import { ContactInfo } from './ContactInfo';
import { DeliveryAddress } from './DeliveryAddress';
import { DeliverySection } from './DeliverySection';
import { EditDeliveryMethod } from './EditDeliveryMethod';
import { OrderConfirmation } from './OrderConfirmation';
import { OrderTotals } from './OrderTotals';
import { PaymentMethod } from './PaymentMethod';
import { PaymentSection } from './PaymentSection';
import { PickUpSection } from './PickUpSection';
import { mockDelivery } from './samples/addresses';
import { mockPaymentMethods } from './samples/payments';
import { mockTotals } from './samples/totals';
import { useShippingMethods } from './use-shipping-methods';

/**
 * Delivery and pick-up are switched on separately, and both are off by default.
 */
interface OrderReviewProps {
  cart?: CommerceCart;
  email: string;
  onChangeEmail: (email: string) => void;
  /** One without any field asks the shopper for an address. */
  deliveryAddress?: Partial<CommerceAddress>;
  deliveryMethod?: string;
  /** Why the shop doesn't deliver there. */
  addressError?: string;
  /**
   * Gets the address that the shopper chose. Without this callback the answer is dropped and the
   * review stays as it was.
   */
  updateShippingAddress?: (address: CommerceAddress) => void;
  showDelivery?: boolean;
  /** Together with the preferred store. */
  showBopis?: boolean;
  /**
   * Pick-up needs this as well as showBopis; with only one of them the section is left out.
   */
  preferred?: CommerceStore;
  onChangeStore?: () => void;
  paymentMethod?: ReviewPaymentMethod;
  onEditPaymentMethod?: (method: ReviewPaymentMethod) => void;
  /**
   * Can be edited only if it is given; otherwise the payment section gets no callback for it.
   */
  billingAddress?: CommerceAddress;
  itemsCount: number;
  orderTotal: string;
  renderStepIndicator?: () => ReactNode;
}

/** All that an order consists of, to be looked through before it is paid. */
export function OrderReviewComponent({
  cart,
  email,
  onChangeEmail,
  deliveryAddress,
  deliveryMethod = mockDelivery.deliveryMethod,
  addressError,
  updateShippingAddress,
  showDelivery = false,
  showBopis = false,
  preferred,
  onChangeStore,
  paymentMethod,
  onEditPaymentMethod,
  billingAddress,
  itemsCount,
  orderTotal,
  renderStepIndicator,
}: OrderReviewProps) {
  const open = useOpen();
  // The promise from showModal resolves with the answer and rejects when the modal is closed. In
  // edit, noop is the second argument of then and not a catch after it, so a closed modal is
  // ignored while an error thrown by the take callback still comes through.
  const { showModal } = useModals();
  // May be undefined, for which the edit callback below allows: without at least one method to
  // offer, it opens no modal.
  const methods = useShippingMethods(cart?.id);

  /** The bag as it was when the shopper closed the notice about it. */
  const [knownCart, setKnownCart] = useState<CommerceCart>();
  // Compares by identity, not by content. Closing the notice stores the present bag, which hides
  // the notice for that object only; as soon as the caller passes another bag with items out of
  // stock, it is back.
  const isBagFaulty = cart !== knownCart && getOutOfStockItems(cart?.items ?? []).length > 0;
  // An undefined address is no error, as the caller may not have one to show. An address of {} is
  // empty and raises the notice, one with a city alone isn't.
  const isAddressEmpty = deliveryAddress !== undefined && isEmpty(deliveryAddress);

  /** Nothing changes when the modal is closed without an answer. */
  const edit = useOneAtATime(
    async <Input extends object, Answer>(
      modal: Modal<Input, Answer>,
      input: Input,
      take?: (answer: Answer) => void,
    ) => showModal(modal, input).then(take, noop),
  );
  const pay = useOneAtATime(async () => {
    // Closing the confirmation rejects. The catch turns that into a normal end, so the shop opens
    // either way; without it, the next line would be skipped.
    await showModal(OrderConfirmation).catch(noop);
    await open(shopPaths.root);
  });

  // One notice serves two problems, and the bag takes precedence. Only the notice about the bag
  // can be closed; if the address is empty too, its text then takes over and stays until the
  // address has a field. The pay button stands outside the scrolling part, so it keeps its place
  // while the sections move.
  return (
    <View style={styles.screen}>
      <ScreenWrapper scroll scrollViewProps={{ contentContainerStyle: styles.content }}>
        {(isBagFaulty || isAddressEmpty) && (
          <Notification
            type={NotificationType.ERROR}
            showCloseIcon={isBagFaulty}
            onCloseHandler={() => setKnownCart(cart)}
          >
            {TLi18n.string(isBagFaulty ? keys.errors.unavailableCartItem : keys.errors.reviewErrors)}
          </Notification>
        )}
        {renderStepIndicator?.()}
        <OrderTotals list={mockTotals} orderTotal={orderTotal} itemsCount={itemsCount} />
        {showDelivery && (
          <DeliverySection
            email={email}
            address={deliveryAddress}
            isAddressEmpty={isAddressEmpty}
            addressError={addressError}
            method={deliveryMethod}
            onEditContact={() => edit(ContactInfo, { email }, onChangeEmail)}
            onEditAddress={() => edit(DeliveryAddress, {}, updateShippingAddress)}
            onEditMethod={() => methods?.shippingMethods.length && edit(EditDeliveryMethod, { methods })}
          />
        )}
        {showBopis && preferred && (
          <PickUpSection email={email} store={preferred} onChangeStore={onChangeStore} />
        )}
        <PaymentSection
          method={paymentMethod}
          billingAddress={billingAddress}
          onEditMethod={() =>
            edit(PaymentMethod, { payments: mockPaymentMethods, paymentMethod }, onEditPaymentMethod)
          }
          onEditBillingAddress={billingAddress && (() => edit(BillingAddress, { billingAddress }))}
        />
      </ScreenWrapper>
      <CTAButton
        text={TLi18n.string(keys.orderReviewComponent.btn)}
        showLockIcon
        style={styles.pay}
        handleOnPress={pay}
      />
    </View>
  );
}

/**
 * The button is laid over the screen and takes no room in the flow, so the padding below the
 * content has to make up for it. A taller button or a larger bottom offset needs more padding too.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The last section ends above the button that floats over it.
  content: { paddingBottom: 80 },
  pay: { position: 'absolute', bottom: 40, left: 20, right: 20 },
});
