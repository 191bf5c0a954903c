import type { CommerceCategory } from '@framework/commerce/records';
import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CategoryLine, type CategoryLineProps } from './CategoryLine';

export interface CategoryListProps {
  commerceData?: CommerceCategory;
  onNavigate?: CategoryLineProps['onPress'];
  categoryItemProps?: CategoryLineProps;
  /** Draws a category in place of the row. */
  renderCategoryItem?: (category: CommerceCategory) => ReactElement | null;
  listStyle?: StyleProp<ViewStyle>;
  listViewProps?: Partial<FlatListProps<CommerceCategory>>;
}

/** The categories of a category, one below the other. */
export function CategoryList({
  commerceData,
  onNavigate,
  categoryItemProps,
  renderCategoryItem,
  listStyle,
  listViewProps,
}: CategoryListProps) {
  if (!commerceData?.categories) return null;
  return (
    <FlatList
      data={commerceData.categories}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) =>
        renderCategoryItem ? (
          renderCategoryItem(item)
        ) : (
          <CategoryLine onPress={onNavigate} {...item} {...categoryItemProps} />
        )
      }
      style={[styles.list, listStyle]}
      {...listViewProps}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1, flexBasis: 'auto' } });
