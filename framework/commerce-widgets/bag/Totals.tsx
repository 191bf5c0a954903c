import { forgiving } from '@framework/components/forgiving';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Total, type TotalRow } from './Total';

interface TotalsProps {
  totals?: readonly TotalRow[];
  style?: StyleProp<ViewStyle>;
}

/** The lines of a summary, such as subtotal, tax and total. */
export const Totals = forgiving(({ totals = [], style }: TotalsProps) => (
  <View style={style}>
    {totals.map((row, position) => (
      <Total key={typeof row.keyName === 'string' ? row.keyName : position} {...row} />
    ))}
  </View>
));
