import type { CommerceCategory } from '@framework/commerce/records';
import { Grid, type GridProps } from '@framework/components/scrolling/Grid';
import type { ReactNode } from 'react';
import { CategoryBox, type CategoryBoxProps } from './CategoryBox';

export interface CategoryGridProps {
  commerceData?: CommerceCategory;
  columns?: number;
  onNavigate?: CategoryBoxProps['onPress'];
  categoryItemProps?: CategoryBoxProps;
  /** Draws a category in place of the tile. */
  renderCategoryItem?: (category: CommerceCategory) => ReactNode;
  categoryGridProps?: Partial<GridProps<CommerceCategory>>;
}

/** The categories of a category as tiles. */
export function CategoryGrid({
  commerceData,
  columns,
  onNavigate,
  categoryItemProps,
  renderCategoryItem,
  categoryGridProps,
}: CategoryGridProps) {
  if (!commerceData?.categories) return null;
  return (
    <Grid
      columns={columns}
      data={commerceData.categories}
      renderItem={({ item }) =>
        renderCategoryItem ? (
          renderCategoryItem(item)
        ) : (
          <CategoryBox onPress={onNavigate} {...item} {...categoryItemProps} />
        )
      }
      {...categoryGridProps}
    />
  );
}
