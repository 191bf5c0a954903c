/*
 * Tells the shopper that a listing is empty, and offers a button to take the filters back where
 * the caller hands over a way to do it.
 */
import { TextButton } from '@framework/commerce-widgets/TextButton';
import { useEdition } from '@framework/components/edition';
import { Text, View } from 'react-native';
import { ProductIndexStyles } from './ProductIndexStyles';

/** Stands in the place of the products where there are none. */
export function NoProducts({ onReset }: { onReset?: () => void }) {
  const { i18n, keys } = useEdition();
  const { noResults, resetFilters } = keys.tessel.productIndex;
  // Without onReset the text stands alone, as when the grid finds no filter to take back.
  return (
    <View style={ProductIndexStyles.noResultContainer}>
      <Text style={ProductIndexStyles.noResultText}>{i18n.string(noResults)}</Text>
      {onReset && (
        <TextButton
          label={i18n.string(resetFilters)}
          onPress={onReset}
          style={ProductIndexStyles.resetButton}
        />
      )}
    </View>
  );
}
