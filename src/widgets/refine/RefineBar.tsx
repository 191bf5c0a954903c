import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PillRow, type PillRowProps } from './PillRow';
import { RefineActionBar, type RefineActionBarProps } from './RefineActionBar';

interface RefineBarProps extends Omit<PillRowProps, 'pills' | 'style'> {
  /** The order that the list is in. */
  value?: string;
  /** Filter values in force. */
  count?: number;
  /** Without a list there is no row for them. */
  pills?: PillRowProps['pills'];
  onSort: () => void;
  onFilter: () => void;
  style?: StyleProp<ViewStyle>;
  labelLightStyles?: RefineActionBarProps['labelLightStyles'];
}

/** The bar above a list that can be refined, with the filter values in force below it. */
export const RefineBar = ({
  value,
  count,
  pills,
  onSort,
  onFilter,
  style,
  labelLightStyles,
  ...pillRow
}: RefineBarProps) => (
  <View style={style}>
    <RefineActionBar
      value={value}
      filteredItemsCount={count}
      onSortingPress={onSort}
      onFilterPress={onFilter}
      labelLightStyles={labelLightStyles}
    />
    {pills && <PillRow pills={pills} style={styles.pills} {...pillRow} />}
  </View>
);

const styles = StyleSheet.create({ pills: { marginVertical: 20 } });
