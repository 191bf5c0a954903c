import type { CommerceCartItem } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/CTAButton';
import { StyleSheet, View } from 'react-native';
import { CartItem } from './CartItem';

interface UnavailableItemsProps {
  items: readonly CommerceCartItem[];
  onRemoveAll: () => void;
}

/** What has sold out since it came into the bag, with the one way to get rid of it. */
export const UnavailableItems = ({ items, onRemoveAll }: UnavailableItemsProps) => (
  <View style={styles.frame}>
    <View style={styles.header}>
      <BrandText style={styles.message}>
        {TLi18n.string(keys.cart.stockItems, { count: items.length })}
      </BrandText>
      <CTAButton
        text={TLi18n.string(keys.cart.textButton)}
        style={styles.button}
        styleText={styles.buttonText}
        handleOnPress={onRemoveAll}
      />
    </View>
    {items.map((item, index) => (
      <View key={item.itemId} style={[styles.line, index > 0 && styles.rule]}>
        <CartItem item={item} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  frame: { borderWidth: 4, borderColor: palette.textError },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    padding: 20,
    paddingBottom: 0,
  },
  message: {
    flexShrink: 1,
    maxWidth: 240,
    color: palette.textError,
    fontFamily: fonts.ghotamMedium,
    fontSize: 16,
    lineHeight: 24,
  },
  button: {
    width: 95,
    minHeight: 32,
    borderRadius: 100,
    borderColor: palette.textError,
    backgroundColor: palette.textError,
  },
  buttonText: { marginHorizontal: 0, fontSize: 13, lineHeight: 16 },
  line: { paddingTop: 20 },
  rule: { borderTopWidth: 1, borderTopColor: palette.separatorPrimary },
});
