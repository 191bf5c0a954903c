import { Skeleton } from '@framework/components/Skeleton';
import { scrollSettings } from '@framework/components/scrolling/scroll-settings';
import { memo, type ReactNode } from 'react';
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Settings of the list that the rows stand in are welcome too. */
interface CategoryListGhostProps extends Omit<FlatListProps<number>, 'data' | 'keyExtractor' | 'renderItem'> {
  /** Of rows. */
  count?: number;
  /** Of the bar in each row. */
  height?: number;
  backgroundColor?: string;
  foregroundColor?: string;
  itemContainerStyle?: StyleProp<ViewStyle>;
  /** Drawn at the end of each row. */
  renderAccessory?: () => ReactNode;
}

/** Holds the place of a list of categories while they load. */
export const CategoryListGhost = memo(function CategoryListGhost({
  count = 6,
  height = 24,
  backgroundColor,
  foregroundColor,
  itemContainerStyle,
  renderAccessory,
  ...listProps
}: CategoryListGhostProps) {
  return (
    <FlatList
      {...listProps}
      {...scrollSettings(listProps)}
      data={Array.from({ length: count }, (_, position) => position)}
      keyExtractor={String}
      renderItem={({ item: position }) => {
        const width = position % 2 === 0 ? 207 : 142;
        return (
          <View style={[styles.row, itemContainerStyle]}>
            <Skeleton
              width={width}
              height={height}
              blocks={[{ width, height }]}
              backgroundColor={backgroundColor}
              foregroundColor={foregroundColor}
            />
            {renderAccessory?.()}
          </View>
        );
      }}
    />
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 32,
    paddingBottom: 27,
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#dbdbdb',
  },
});
