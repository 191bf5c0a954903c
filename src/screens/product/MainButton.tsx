import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { FloatingBar } from '@src/widgets/frame/FloatingBar';
import { StyleSheet } from 'react-native';
import type { LoadedDetails } from './use-product-details';

function labelOf({ isUpdate, isOutOffStock, isAddedToCart }: LoadedDetails): string {
  if (isUpdate) return keys.button.update;
  if (isOutOffStock) return keys.pdp.outOfStock;
  return isAddedToCart ? keys.button.addedToBag : keys.button.addToBag;
}

/** Floats over the page, so that the way into the bag is always there. */
export const MainButton = ({ details }: { details: LoadedDetails }) => (
  <FloatingBar bottom={15}>
    <CTAButton
      text={TLi18n.string(labelOf(details))}
      disabled={details.isLoading || details.isOutOffStock}
      forceLoading={details.isLoading}
      style={details.isOutOffStock && styles.inactive}
      styleText={details.isOutOffStock && styles.inactiveText}
      handleOnPress={details.handleMainPress}
    />
  </FloatingBar>
);

const styles = StyleSheet.create({
  inactive: { borderColor: palette.buttonInactive, backgroundColor: palette.buttonInactive },
  inactiveText: { color: palette.textInactive },
});
