import type { CommerceCartItem } from '@framework/commerce/records';
import { selectedOptionPairs } from '@framework/commerce/selected-options';
import { ProductItemPromos } from '@framework/commerce-widgets/products/ProductItemPromos';
import { fonts, palette, textStyles } from '@src/theme';
import { StyleSheet, Text } from 'react-native';

/** What is promoted of a line, and what was chosen of its product. */
export function CartItemDetails({ item }: { item: CommerceCartItem }) {
  const { promotions = [], variants, options, productId, isGiftCertificateItem } = item;
  // The shop keeps the amounts of a gift card as its sizes.
  const chosen = isGiftCertificateItem ? [] : selectedOptionPairs(variants, options, productId);
  return (
    <>
      <ProductItemPromos
        promotions={promotions.flatMap(({ text }) => text || [])}
        promoContainerStyle={styles.promotions}
        promoStyle={styles.promotion}
      />
      {chosen.map(([option, value]) => (
        <Text key={option} style={styles.option}>
          <Text style={styles.name}>{option}</Text>: {value}
        </Text>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  promotions: { marginBottom: 0, padding: 8, backgroundColor: palette.systemBackgroundSecondary },
  promotion: { ...textStyles.common, fontSize: 13, fontStyle: 'normal', lineHeight: 17 },
  option: { ...textStyles.common, fontSize: 14, lineHeight: 20 },
  name: { fontFamily: fonts.ghotamMedium },
});
