/*
 * Shows the customer's addresses under a title and keeps the chosen one in its own state, which
 * AddressPicker is given and sets.
 */
import type { CommerceCustomerAddress } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { TitleText } from '@src/widgets/frame/TitleText';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressPicker } from './AddressPicker';

interface BillingAddressProps {
  deliveries: readonly CommerceCustomerAddress[];
  /** The one that is chosen at first. */
  billingAddress?: CommerceCustomerAddress;
}

/**
 * Only the keys are picked at load; the words are looked up at each render.
 */
const { billingAddress: title, addNewAddress } = keys.accountPayment.addPayment;

/** The customer's addresses, one of which a card's bills go to. */
export function BillingAddress({ deliveries, billingAddress }: BillingAddressProps) {
  // billingAddress is read on mounting alone: a later value of the prop leaves the choice as it
  // is.
  const [chosen, setChosen] = useState(billingAddress);
  return (
    <View>
      <TitleText style={styles.title}>{TLi18n.string(title)}</TitleText>
      <AddressPicker
        addresses={deliveries}
        selected={chosen}
        addText={TLi18n.string(addNewAddress)}
        onSelect={setChosen}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 16, marginHorizontal: 20, textAlign: 'left', textTransform: 'uppercase' },
});
