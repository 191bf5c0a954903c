import type { CommerceCartItem } from '@framework/commerce/records';
import { cartPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { getOutOfStockItems } from '@src/store/cart/selectors';
import { fonts, palette } from '@src/theme';
import { Button } from '@src/widgets/buttons/Button';
import { useOpen } from '@src/widgets/frame/use-open';
import { StyleSheet } from 'react-native';

/** The way to the checkout, closed for as long as something in the bag can't be ordered. */
export function CheckoutBtns({ items }: { items: readonly CommerceCartItem[] }) {
  const open = useOpen();
  const isClosed = getOutOfStockItems(items).length > 0;
  return (
    <Button
      title={TLi18n.string(keys.cart.checkoutButtonTitle)}
      disabled={isClosed}
      style={[styles.button, isClosed && styles.closed]}
      titleStyle={[styles.title, isClosed && styles.closedTitle]}
      onPress={() => open(cartPaths.checkout)}
    />
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 55 },
  title: { fontFamily: fonts.bebasNeue },
  closed: { backgroundColor: palette.buttonInactive },
  closedTitle: { color: palette.textSecondary },
});
