import type { CommerceCartItem } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { UnavailableItems } from '@src/widgets/bag/UnavailableItems';
import { StyleSheet, View } from 'react-native';
import { CartItem } from './CartItem';

interface SoldOutItemsProps {
  items: readonly CommerceCartItem[];
  onRemoveAll: () => void;
}

/** What has sold out since it came into the bag. It can only be removed, and only all of it. */
export const SoldOutItems = ({ items, onRemoveAll }: SoldOutItemsProps) => (
  <View style={styles.frame}>
    <UnavailableItems
      message={TLi18n.string(keys.cart.stockItems, { count: items.length })}
      buttonTitle={TLi18n.string(keys.cart.textButton)}
      onRemoveAll={onRemoveAll}
      style={styles.header}
    />
    {items.map((item, index) => (
      <View key={item.itemId} style={[styles.line, index > 0 && styles.rule]}>
        <CartItem item={item} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  frame: { borderWidth: 4, borderColor: palette.textError },
  header: { marginTop: 20 },
  line: { paddingTop: 20 },
  rule: { borderTopWidth: 1, borderTopColor: palette.separatorPrimary },
});
