/*
 * Shows a heading and a picker for the customer's addresses, with the choice held in local state
 * and not reported to the parent.
 */
import type { CommerceCustomerAddress } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { AddressPicker } from '@src/widgets/addresses/AddressPicker';
import { BrandText } from '@src/widgets/BrandText';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

const texts = keys.accountPayment.addPayment;

/** Lets the shopper choose one of their addresses. The shop keeps none with a card. */
export function BillingAddress({ addresses }: { addresses: readonly CommerceCustomerAddress[] }) {
  // The default applies for as long as nothing is chosen, so the first address is selected even if
  // the list arrives after the first render. With an empty list it stays undefined.
  const [chosen = addresses[0], setChosen] = useState<CommerceCustomerAddress>();
  return (
    <>
      <BrandText role="heading" style={styles.title}>
        {TLi18n.string(texts.billingAddress)}
      </BrandText>
      <AddressPicker
        addresses={addresses}
        selected={chosen}
        addText={TLi18n.string(texts.addNewAddress)}
        onSelect={setChosen}
      />
    </>
  );
}

/**
 * The title brings its own side padding, because AddPayment places it between its padded sections.
 */
const styles = StyleSheet.create({
  title: {
    marginBottom: 12,
    paddingHorizontal: 20,
    fontFamily: fonts.bebasNeue,
    fontSize: 18,
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
});
