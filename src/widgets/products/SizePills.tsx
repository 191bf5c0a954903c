/*
 * Gives SizeSelector the look of round pills and passes sizes, choice and handler through
 * untouched. Sold-out sizes keep the selector's defaults: they are crossed out and can't be
 * pressed.
 */
import { palette } from '@src/theme';
import { StyleSheet } from 'react-native';
import { SizeSelector, type SizeSelectorProps } from './SizeSelector';

/** The sizes of a product as they stand on a page of their own. */
export const SizePills = (props: Pick<SizeSelectorProps, 'sizes' | 'selectedSize' | 'onSelectSize'>) => (
  <SizeSelector
    {...props}
    containerStyle={styles.row}
    sizeOptionStyle={styles.pill}
    sizeOptionActiveStyle={styles.chosen}
    textStyleSelected={styles.chosenName}
    optionNotAvailableStyle={styles.soldOut}
    optionNotAvailableSelectedStyle={styles.chosenSoldOut}
  />
);

/**
 * The pills have no margins of their own, so the row resets the selector's negative ones and
 * spaces them by gap. Hiding the overflow cuts the 87 wide crossing line off at the pill's edge.
 */
const styles = StyleSheet.create({
  row: { gap: 11, marginHorizontal: 0, marginBottom: 0 },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 75,
    minHeight: 50,
    borderWidth: 1,
    borderRadius: 100,
    borderColor: palette.separatorPrimary,
    overflow: 'hidden',
  },
  chosen: { borderWidth: 1, backgroundColor: palette.buttonPrimary },
  chosenName: { color: palette.textButtonLabelPrimary },
  soldOut: { backgroundColor: palette.buttonTertiary },
  chosenSoldOut: { borderColor: palette.buttonPrimary },
});
