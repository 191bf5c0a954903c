/*
 * Lists what is in one category and reports a pressed row to `onNavigate`. The data come from
 * `useCategory`, which asks for them when the list opens or its id changes, and the list shows a
 * failure, a ghost or the rows accordingly.
 */
import type { CommerceCategory } from '@framework/commerce/records';
import { CategoryListGhost } from '@framework/commerce-widgets/category/CategoryListGhost';
import { palette } from '@src/theme';
import { ScreenFailure } from '@src/widgets/ScreenFailure';
import { FlatList, type FlatListProps } from 'react-native';
import { CategoryArrow, CategoryRow, CategoryRowStyles } from './CategoryRow';
import type { PressedCategory } from './open-category';
import { useCategory } from './use-category';

interface CategoryListProps
  extends Pick<FlatListProps<CommerceCategory>, 'ListHeaderComponent' | 'scrollEnabled'> {
  id: string;
  onNavigate: (category: PressedCategory) => void;
}

/** What is in a category of the menu. */
export function CategoryList({ id, onNavigate, ...listProps }: CategoryListProps) {
  const { categories, hasFailed, reload } = useCategory(id);
  // A failed reload doesn't take away rows that are already known; only with nothing to show does
  // the failure fill the screen.
  if (hasFailed && !categories) return <ScreenFailure retry={reload} />;
  // Undefined categories are still on their way and show the ghost, while an empty array has been
  // read and shows no rows.
  return (
    <FlatList
      {...listProps}
      data={categories}
      keyExtractor={(category) => category.id}
      renderItem={({ item }) => <CategoryRow category={item} onPress={onNavigate} />}
      ListEmptyComponent={
        categories ? undefined : (
          <CategoryListGhost
            scrollEnabled={false}
            backgroundColor={palette.systemBackgroundSecondary}
            foregroundColor={palette.systemBackgroundHover}
            itemContainerStyle={CategoryRowStyles.row}
            renderAccessory={CategoryArrow}
          />
        )
      }
    />
  );
}
