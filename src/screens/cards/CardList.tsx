/*
 * Shows a customer's payments, each card with a button to delete it, and below them the ways to
 * add another or to finish. The payments come in as a prop and are never changed here: a delete
 * goes through `deleteSavedPayment`, and a row goes away once the parent passes a list without it.
 * Adding opens the edit path with `NEW_PAYMENT_ID` where a card's id would stand.
 */
import { useModals } from '@framework/app-shell/modals';
import type { CommercePaymentCard, CommercePaymentMethod } from '@framework/commerce/records';
import { accountPaths, NEW_PAYMENT_ID } from '@src/common/paths';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { deleteSavedPayment } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { ButtonSmall } from '@src/widgets/buttons/ButtonSmall';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { EmptyNotice } from '@src/widgets/EmptyNotice';
import { useOpen } from '@src/widgets/frame/use-open';
import { CreditCard } from '@src/widgets/payment/CreditCard';
import { ConfirmHalfModal } from '@src/widgets/sheets/ConfirmHalfModal';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { StyleSheet, View } from 'react-native';

const texts = keys.accountPayment;
const text = TLi18n.string;

const CARD = 'Card';

/** Tells a card, and the button in its row, from the others. */
const describeCard = ({ numberLastDigits }: CommercePaymentCard) =>
  text(keys.myOrderDetails.paymentCard, { card: CARD, lastDigits: numberLastDigits });

/** The saved cards, and the ways to change them. */
export function CardList({ payments }: { payments: readonly CommercePaymentMethod[] }) {
  const open = useOpen();
  const { dispatch } = useAppStore();
  const { showModal } = useModals();
  // With no payments there is a notice, adding becomes the primary button, and Done is left out.
  const isEmpty = payments.length === 0;

  // One handler serves the buttons of all the rows and gets the id as its argument, so the hook is
  // called once however many cards there are.
  const pressDelete = useOneAtATime(async (id: string) => {
    // A modal that rejects ends here as a no, so nothing is deleted without an answer that is
    // truthy.
    const isAgreed = await showModal(ConfirmHalfModal).catch(noop);
    // The order of the conditions matters: `deleteSavedPayment` is called only behind the `&&`. A
    // shopper who declines sees no failure, while one who agrees and gets a falsy result does.
    if (isAgreed && !(await whileBusy(deleteSavedPayment(dispatch, id)))) showFailure();
  });

  return (
    <>
      {isEmpty && <EmptyNotice title={text(texts.thereAreNoSaved)} text={text(texts.youCanAdd)} />}
      {payments.map(
        ({ id, paymentMethodId, paymentCard }) =>
          paymentCard && (
            <View key={id} role="group" aria-label={describeCard(paymentCard)}>
              <CreditCard title={paymentMethodId && CARD} card={paymentCard} expiryFormat="M/YY">
                <ButtonSmall
                  text={text(texts.delete)}
                  styleText={styles.capitals}
                  onPress={() => pressDelete(id)}
                />
              </CreditCard>
            </View>
          ),
      )}
      <View style={styles.buttons}>
        <CTAButton
          type={isEmpty ? CTAButtonTypes.primary : CTAButtonTypes.secondary}
          text={text(texts.add)}
          handleOnPress={() => open(`${accountPaths.editPayment}/${NEW_PAYMENT_ID}`)}
        />
        {!isEmpty && (
          <CTAButton text={text(keys.button.done)} handleOnPress={() => open(accountPaths.root)} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  capitals: { textTransform: 'uppercase' },
  buttons: { gap: 15, padding: 20 },
});
