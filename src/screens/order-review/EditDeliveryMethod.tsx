/*
 * Offers the shipping methods it is given in a modal, each with name, description and price. It
 * fetches nothing itself, so the caller must have the methods before it opens this. Done resolves
 * with the selected method and closing rejects.
 */
import { makeModal } from '@framework/app-shell/modals';
import type { CommerceShippingMethod, CommerceShippingMethodResponse } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { OptionPicker } from '@src/widgets/choices/OptionPicker';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReviewModal } from './ReviewModal';

interface DeliveryMethodInput {
  methods: CommerceShippingMethodResponse;
}

/** Resolves with one of the ways in which the shop can deliver the bag. */
export const EditDeliveryMethod = makeModal<DeliveryMethodInput, CommerceShippingMethod>(
  ({ methods: { defaultMethodId, shippingMethods }, resolve, reject }) => {
    // The shop's default comes first: with methods A and B and the default B, B is selected.
    // Without a default it is the first method. If the default isn't in the list, or the list is
    // empty, nothing is selected, and Done does nothing until the shopper picks one.
    const [chosen, setChosen] = useState(
      defaultMethodId ? shippingMethods.find(({ id }) => id === defaultMethodId) : shippingMethods[0],
    );
    return (
      <ReviewModal
        title={TLi18n.string(keys.deliveryOptionsComponent.headerTitle)}
        onClose={reject}
        onDone={() => chosen && resolve(chosen)}
      >
        <OptionPicker
          options={shippingMethods}
          selected={chosen}
          renderOptionContent={({ name, description, price }) => (
            <View style={styles.method}>
              <View style={styles.texts}>
                <BrandText style={styles.name}>{name}</BrandText>
                <BrandText style={styles.description}>{description}</BrandText>
              </View>
              <BrandText style={styles.name}>{price && TLi18n.currency(price)}</BrandText>
            </View>
          )}
          onSelect={setChosen}
        />
      </ReviewModal>
    );
  },
);

/**
 * The texts may shrink, so a long description wraps instead of pushing the price out of the row.
 */
const styles = StyleSheet.create({
  method: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  texts: { flexShrink: 1 },
  name: { fontFamily: fonts.ghotamBold, fontSize: 15 },
  description: { marginTop: 3, color: palette.textSecondary, fontSize: 14, lineHeight: 20 },
});
