/*
 * Lists the saved cards and then the wallets, and lets one of them be marked. A press only changes
 * the mark held in the modal; the method is handed over when the shopper is done, and closing
 * rejects instead.
 */
import { makeModal } from '@framework/app-shell/modals';
import { keys, TLi18n } from '@src/i18n';
import { ButtonSmall } from '@src/widgets/buttons/ButtonSmall';
import { AddRow } from '@src/widgets/choices/AddRow';
import { DigitalPayment } from '@src/widgets/choices/DigitalPayment';
import { CreditCard } from '@src/widgets/payment/CreditCard';
import { PaymentVariant, type ReviewPaymentMethod } from '@src/widgets/payment/payment-method';
import { useState } from 'react';
import { ReviewModal } from './ReviewModal';

interface PaymentMethodInput {
  /**
   * Entries without a card are left out of the list, since the wallets come from the constant
   * below and could otherwise show twice.
   */
  payments: readonly ReviewPaymentMethod[];
  paymentMethod?: ReviewPaymentMethod;
}

/**
 * Offered whatever was saved. Their ids must differ from those of the cards, as the id is both the
 * React key and what the mark goes by.
 */
const wallets: ReviewPaymentMethod[] = [
  {
    id: 'paypal',
    title: 'Paypal',
    type: PaymentVariant.Paypal,
    image: 'paypal',
    paymentMethodId: 'PAYPAL',
  },
  {
    id: 'applePay',
    title: 'Apple Pay',
    type: PaymentVariant.ApplePay,
    image: 'apple',
    paymentMethodId: 'APPLE_PAY',
  },
];

const texts = keys.paymentMethodComponent;

/** Resolves with a saved card or a wallet to pay with. */
export const PaymentMethod = makeModal<PaymentMethodInput, ReviewPaymentMethod>(
  ({ payments, paymentMethod, resolve, reject }) => {
    const [chosen, setChosen] = useState(paymentMethod);

    const drawMethod = (method: ReviewPaymentMethod) => {
      const { id, title, image, paymentCard } = method;
      // Compared by id, so a method handed in is marked even when it is another object than the
      // one listed.
      const isChosen = id === chosen?.id;
      const choose = () => setChosen(method);
      if (!paymentCard) {
        return (
          <DigitalPayment
            key={id}
            id={id}
            text={title}
            image={image}
            active={isChosen}
            activeOpacity={0.7}
            onPress={choose}
          />
        );
      }
      return (
        <CreditCard
          key={id}
          title={title}
          card={paymentCard}
          expiryFormat="M/YYYY"
          active={isChosen}
          onPress={choose}
        >
          {isChosen && (
            <>
              <ButtonSmall text={TLi18n.string(keys.creditCard.editPayment)} activeOpacity={0.7} />
              <ButtonSmall text={TLi18n.string(keys.creditCard.deletePayment)} activeOpacity={0.7} />
            </>
          )}
        </CreditCard>
      );
    };

    // Done does nothing until a method is chosen, so the modal can't resolve with undefined.
    return (
      <ReviewModal
        title={TLi18n.string(texts.title)}
        onClose={reject}
        onDone={() => chosen && resolve(chosen)}
      >
        {[...payments.filter(({ paymentCard }) => paymentCard), ...wallets].map(drawMethod)}
        <AddRow text={TLi18n.string(texts.addNewPayment)} />
      </ReviewModal>
    );
  },
);
