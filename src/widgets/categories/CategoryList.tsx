import type { CommerceCategory } from '@framework/commerce/records';
import { CategoryListGhost } from '@framework/commerce-widgets/category/CategoryListGhost';
import { ghostColors } from '@src/theme/palette';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { CategoryArrow, CategoryRow, CategoryRowStyles } from './CategoryRow';
import type { ShownCategory } from './use-category';
import type { PressedCategory } from './use-open-category';

interface CategoryListProps
  extends ShownCategory,
    Pick<FlatListProps<CommerceCategory>, 'ListHeaderComponent' | 'scrollEnabled'> {
  onNavigate: (category: PressedCategory) => void;
}

/** What is in a category of the menu. */
export function CategoryList({ category, hasFailed, reload, onNavigate, ...listProps }: CategoryListProps) {
  if (hasFailed) {
    return (
      <View style={styles.failure}>
        <ScreenFailure retry={reload} />
      </View>
    );
  }
  const drawRow = (row: CommerceCategory) => <CategoryRow key={row.id} category={row} onPress={onNavigate} />;
  const placeholder = (
    <CategoryListGhost
      scrollEnabled={false}
      {...ghostColors}
      itemContainerStyle={CategoryRowStyles.row}
      renderAccessory={CategoryArrow}
    />
  );
  // In a browser, a list that may not scroll keeps the finger from scrolling the page around it.
  if (listProps.scrollEnabled === false) return category ? category.categories?.map(drawRow) : placeholder;
  return (
    <FlatList
      {...listProps}
      data={category?.categories}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => drawRow(item)}
      ListEmptyComponent={category ? undefined : placeholder}
    />
  );
}

const styles = StyleSheet.create({
  // A page that scrolls by itself has no height that it could fill.
  failure: { flexGrow: 1, minHeight: 160 },
});
