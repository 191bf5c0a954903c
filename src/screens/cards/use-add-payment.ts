/*
 * Holds the entries, the rules and the submit of the form for a new card. A submit brings the
 * entries into the shop's shape, compares the card with the saved ones and only then sends it. A
 * card that is already there or is refused shows a failure and leaves the form open.
 */
import { isSameCard } from '@framework/commerce/is-same-card';
import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { accountSelectors } from '@src/store/account/selectors';
import { addSavedPayment } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { cardSchemaPresets } from '@src/widgets/forms/card-rules';
import { defineSchema, requiredText } from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import { useOwnScreen } from '@src/widgets/frame/use-own-screen';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { denormalizeCard } from './card-model';

const { creditCardNumber, expDate, cvv } = cardSchemaPresets();
const creditCardSchema = defineSchema({
  name: requiredText().trim(),
  cardNumber: creditCardNumber,
  expDate,
  securityCode: cvv,
});

/** The form for a new card. Once that is saved, the list of cards takes the place of the form. */
export function useAddPayment() {
  const { dispatch, getState } = useAppStore();
  const { closeTo } = useOwnScreen();
  return useForm({
    initialValues: { name: '', cardNumber: '', expDate: '', securityCode: '' },
    schema: creditCardSchema,
    onSubmit: async (values) => {
      const paymentCard = denormalizeCard(values);
      // Read at the submit and not at a render, so cards that were fetched after the form opened
      // are compared too.
      const saved = accountSelectors.savedPayments(getState());
      if (saved.some((payment) => isSameCard(paymentCard, payment.paymentCard))) {
        return showFailure(TLi18n.string(keys.errors.ccExist));
      }
      // The security code is checked by the schema but isn't sent: `denormalizeCard` leaves it
      // out.
      const isSaved = await addSavedPayment(dispatch, { paymentMethodId: 'CREDIT_CARD', paymentCard });
      if (isSaved) await closeTo(accountPaths.payment);
      else showFailure();
    },
  });
}

export type CardFormState = ReturnType<typeof useAddPayment>;
