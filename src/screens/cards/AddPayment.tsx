/*
 * Shows the form for a new card: accepted logos, card fields, billing address and the save button.
 * One form object from useAddPayment ties it together, as the card fields work on it and both the
 * button and the form's own submit call its submitForm. Account data comes from the store, while
 * the billing address keeps its choice to itself and is not handed the form.
 */
import { useActivatedRoute } from '@framework/app-shell/router';
import { Form } from '@platform/form';
import { keys, TLi18n } from '@src/i18n';
import { accountSelectors } from '@src/store/account/selectors';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { ToggleSwitch } from '@src/widgets/choices/ToggleSwitch';
import { useDidDisappearEffect } from '@src/widgets/frame/screen-effects';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BillingAddress } from './BillingAddress';
import { CreditCardForm } from './CreditCardForm';
import { cardLogos } from './card-model';
import { useAddPayment } from './use-add-payment';
import { useKnownLists } from './use-known-lists';

const texts = keys.accountPayment.addPayment;
/**
 * Read out as one label for the whole row of logos, which counts as a single image to a screen
 * reader.
 */
const acceptedCards = cardLogos.map(({ cardType }) => cardType).join(', ');

/** Adds a card to those of the customer. Of a saved one, it knows the logo. */
export function AddPayment({ id }: { id: string }) {
  useKnownLists();
  // May find nothing for the id; the card form then gets an undefined cardType.
  const saved = useSelector(accountSelectors.savedPaymentById(id));
  const addresses = useSelector(accountSelectors.addresses);
  // Shares the button's loading state with isSubmitting, so the button is free again only when
  // both are false.
  const isAwaitingPayments = useSelector(accountSelectors.isAwaitingPayments);
  const form = useAddPayment();
  // Renamed because id is already the payment's. The effect below depends on it, which ties the
  // reset to this screen.
  const { id: screenId } = useActivatedRoute();
  // No card stays behind on a screen that the shopper has left.
  useDidDisappearEffect(form.resetForm, [screenId]);

  return (
    <Form onSubmit={form.submitForm}>
      <View style={styles.section}>
        <View style={styles.accepted}>
          <BrandText style={styles.text}>{TLi18n.string(texts.accepted)}</BrandText>
          <View accessible role="img" aria-label={acceptedCards} style={styles.logos}>
            {cardLogos.map(({ icon }) => (
              <Icon key={icon} icon={icon} size={32} />
            ))}
          </View>
        </View>
        <CreditCardForm form={form} cardType={saved?.paymentCard?.cardType} />
      </View>
      <BillingAddress addresses={addresses} />
      <View style={styles.section}>
        <View style={styles.primary}>
          <BrandText style={styles.text}>{TLi18n.string(texts.makePrimary)}</BrandText>
          <ToggleSwitch state accessibilityLabel={TLi18n.string(texts.makePrimary)} />
        </View>
        <CTAButton
          text={TLi18n.string(texts.save)}
          forceLoading={form.isSubmitting || isAwaitingPayments}
          handleOnPress={form.submitForm}
        />
      </View>
    </Form>
  );
}

/**
 * The texts may shrink, so a long translation wraps and doesn't push the logos or the switch out
 * of the row.
 */
const styles = StyleSheet.create({
  section: { padding: 20 },
  text: { flexShrink: 1, fontSize: 14 },
  accepted: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 20 },
  logos: { flexDirection: 'row', gap: 8 },
  primary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginBottom: 30,
  },
});
