import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { ColorOption } from '@src/widgets/products/ColorOption';
import { getMaxQuantity, quantityLimits } from '@src/widgets/products/choice';
import { SizeOption } from '@src/widgets/products/SizeOption';
import { Stepper } from '@src/widgets/steppers/Stepper';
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
        <ColorOption option={colorOptions} chosen={color} onChoose={handleChangeOption(colorOptions)} />
      )}
      {hasFailed && (
        // The product stands, but its other colours couldn't be loaded.
        <View style={styles.failure}>
          <ScreenFailure retry={details.retry} />
        </View>
      )}
      {sizeOptions && (
        <SizeOption
          option={sizeOptions}
          chosen={size}
          onChoose={handleChangeOption(sizeOptions)}
          onSizeChartPress={onSizeChartPress}
        />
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
