/*
 * Shows the payment method and the billing address, and warns when the method can't be used as it
 * is. The problem is worked out on each render from the method and the id confirmed last, so
 * nothing has to be reset when the caller hands in another method. Entering a code stores that id,
 * which removes both the warning and the prompt.
 */
import type { CommerceAddress } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { addressLines } from '@src/widgets/forms/address-lines';
import { Icon } from '@src/widgets/Icon';
import { OrderReviewItem } from '@src/widgets/orders/OrderReviewItem';
import type { ReviewPaymentMethod } from '@src/widgets/payment/payment-method';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { findPaymentProblem } from './payment-problem';
import { ReviewSection } from './ReviewSection';
import { SecurityCodePrompt } from './SecurityCodePrompt';

interface PaymentSectionProps {
  method?: ReviewPaymentMethod;
  /**
   * When it is missing, the row says that it is the same as the shipping address.
   */
  billingAddress?: CommerceAddress;
  onEditMethod: () => void;
  /**
   * Without it the address can be read but not edited.
   */
  onEditBillingAddress?: () => void;
}

const texts = keys.orderReviewComponent;

/**
 * A card titled VISA card with the last digits 1111 gets a text made of both; a method without
 * digits, such as a wallet, is shown by its title alone.
 */
function describeMethod({ title, paymentCard }: ReviewPaymentMethod) {
  const lastDigits = paymentCard?.numberLastDigits;
  return lastDigits ? TLi18n.string(keys.myOrderDetails.paymentCard, { card: title, lastDigits }) : title;
}

/** How the order is paid, and whom the bill names. */
export function PaymentSection({
  method,
  billingAddress,
  onEditMethod,
  onEditBillingAddress,
}: PaymentSectionProps) {
  /** The card that the shopper has given the code of, which nothing is held against any more. */
  const [confirmedId, setConfirmedId] = useState<string>();
  // With no method and nothing confirmed both sides are undefined, which gives no problem, just as
  // findPaymentProblem would.
  const problem = method?.id === confirmedId ? undefined : findPaymentProblem(method);
  // To be called only when there is a problem, since whatever isn't expired is answered with the
  // prompt for the code.
  const describeProblem = () =>
    problem === 'expired'
      ? { errorMessage: TLi18n.string(texts.errors.paymentExpired) }
      : { renderError: () => <SecurityCodePrompt onEnter={() => setConfirmedId(method?.id)} /> };
  return (
    <ReviewSection title={TLi18n.string(texts.payment)} warning={problem !== undefined}>
      <OrderReviewItem
        title={TLi18n.string(texts.paymentMethod)}
        descriptions={[method ? describeMethod(method) : '']}
        isEdit
        isStandardButton
        error={problem && describeProblem()}
        onPress={onEditMethod}
      />
      <OrderReviewItem
        title={TLi18n.string(texts.billingAddress)}
        descriptions={
          billingAddress
            ? addressLines(billingAddress, 'choice')
            : [TLi18n.string(keys.creditCardPaymentComponent.sameAsShippingAddressFull)]
        }
        isEdit={onEditBillingAddress !== undefined}
        onPress={onEditBillingAddress}
      />
      <Touchable style={styles.promo}>
        <BrandText style={styles.promoText}>{TLi18n.string(texts.promoBtn)}</BrandText>
        <Icon icon="plus" size={16} />
      </Touchable>
    </ReviewSection>
  );
}

const styles = StyleSheet.create({
  promo: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 20,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  promoText: { fontFamily: fonts.ghotamMedium, fontSize: 15 },
});
