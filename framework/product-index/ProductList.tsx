import type { CommerceProduct } from '@framework/commerce/records';
import { Grid, type GridProps } from '@framework/components/scrolling/Grid';

type ProductGridProps = GridProps<CommerceProduct>;

export interface ProductListProps
  extends Pick<ProductGridProps, 'columns' | 'renderHeader' | 'renderFooter' | 'renderItem' | 'style'> {
  items?: readonly CommerceProduct[];
  /** Further settings of the grid, over all others. */
  gridProps?: Partial<ProductGridProps>;
}

/** The grid that the tiles of a listing stand in. */
export const ProductList = ({ items, gridProps, ...props }: ProductListProps) => (
  <Grid data={items} {...props} {...gridProps} />
);
