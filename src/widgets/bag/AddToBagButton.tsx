/*
 * Draws an add-to-bag button for a product, or nothing for gift cards and products without size
 * values. A press passes the product and the variant, which may be undefined, to the function from
 * useBagAdd; afterAdd is given to that hook. Being sold out changes only colours and border here,
 * and the press goes the same way.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { getSizeOptions, isGiftCardProductId } from '@src/common/products';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { Button } from '@src/widgets/buttons/Button';
import { type Choice, isOwnColorSoldOut } from '@src/widgets/products/choice';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useBagAdd } from './use-bag-add';

interface AddToBagButtonProps {
  product: CommerceProduct;
  /** What to add. Without it the shopper is asked for a size. */
  variant?: Choice;
  afterAdd?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Stands on a card. Gift cards and what has no sizes are bought on their pages alone. */
export function AddToBagButton({ product, variant, afterAdd, style }: AddToBagButtonProps) {
  // Has to stay above the early return, as React needs the same hooks in the same order on each
  // render.
  const addToBag = useBagAdd({ afterAdd });
  // Missing size options and an empty list of values both end in null.
  if (isGiftCardProductId(product.id) || !getSizeOptions(product.options)?.values.length) return null;
  const isSoldOut = isOwnColorSoldOut(product);
  return (
    <Button
      light
      color="accent"
      title={TLi18n.string(keys.button.addToBag)}
      style={[styles.button, isSoldOut && styles.soldOut, style]}
      titleStyle={[styles.title, isSoldOut && styles.soldOutTitle]}
      onPress={() => addToBag(product, variant)}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    height: 55,
    marginVertical: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: palette.buttonBorderSecondary,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  soldOut: { borderWidth: 0, backgroundColor: palette.buttonInactive },
  title: { color: palette.textPrimary, fontFamily: fonts.bebasNeue, fontWeight: '400' },
  soldOutTitle: { color: palette.textInactive },
});
