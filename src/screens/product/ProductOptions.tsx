import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { ColorSwatchesInner } from '@src/widgets/products/ColorSwatchesInner';
import { getMaxQuantity, quantityLimits } from '@src/widgets/products/choice';
import { OptionHeader } from '@src/widgets/products/OptionHeader';
import { SizePills } from '@src/widgets/products/SizePills';
import { Stepper } from '@src/widgets/Stepper';
import { StyleSheet, View } from 'react-native';
import type { LoadedDetails } from './use-product-details';

interface ProductOptionsProps {
  details: LoadedDetails;
  onSizeChartPress: () => void;
}

/** Lets the shopper choose a colour, a size and how many. */
export function ProductOptions({ details, onSizeChartPress }: ProductOptionsProps) {
  const { colorOptions, sizeOptions, selectedOptions, handleChangeOption, offer, hasFailed } = details;
  const { color, size } = selectedOptions;
  return (
    <View style={styles.options}>
      {colorOptions && colorOptions.values.length > 0 && (
        <View role="group" aria-label={colorOptions.name}>
          <OptionHeader value={color?.name}>{colorOptions.name}</OptionHeader>
          <ColorSwatchesInner
            data={colorOptions.values}
            selectedColor={color?.value}
            colorPress={handleChangeOption(colorOptions)}
          />
        </View>
      )}
      {hasFailed && (
        // The product stands, but its other colours couldn't be loaded.
        <View style={styles.failure}>
          <ScreenFailure retry={details.retry} />
        </View>
      )}
      {sizeOptions && (
        <View role="group" aria-label={sizeOptions.name}>
          <OptionHeader value={size?.name} onSizeChartPress={onSizeChartPress}>
            {sizeOptions.name}
          </OptionHeader>
          <SizePills
            sizes={sizeOptions.values}
            selectedSize={size?.value}
            onSelectSize={handleChangeOption(sizeOptions)}
          />
        </View>
      )}
      <Stepper
        disableDelete
        qty={details.qty}
        minQty={quantityLimits.min}
        maxQty={getMaxQuantity(offer.inventory)}
        onChange={details.handleQuantityChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  options: { gap: 24, marginVertical: 24 },
  failure: { height: 60 },
});
