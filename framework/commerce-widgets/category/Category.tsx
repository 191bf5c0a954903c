import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CommerceDataSource } from '../../commerce/data-source';
import { Loading } from '../../components/Loading';
import { withCommerceData } from '../with-commerce-data';
import { CategoryGrid, type CategoryGridProps } from './CategoryGrid';
import { CategoryList, type CategoryListProps } from './CategoryList';

type CategoryProps = CategoryGridProps &
  CategoryListProps & {
    /** "list" for rows, even where there are pictures for tiles. */
    format?: string;
    style?: StyleProp<ViewStyle>;
    loadingStyle?: StyleProp<ViewStyle>;
  };

const CategoryLoader = withCommerceData(
  (source: Pick<CommerceDataSource, 'fetchCategory'>, { categoryId }: { categoryId: string }) =>
    source.fetchCategory(categoryId),
)(({ format, style, loadingStyle, ...props }: CategoryProps) => {
  const hasPictures = props.commerceData?.categories?.some(({ image }) => image);
  const Categories = hasPictures && format !== 'list' ? CategoryGrid : CategoryList;
  return (
    <View style={[styles.container, style]}>
      {props.commerceData ? <Categories {...props} /> : <Loading style={[styles.loading, loadingStyle]} />}
    </View>
  );
});

/** Loads a category and shows the categories in it. */
export const Category = (props: ComponentProps<typeof CategoryLoader>) => (
  <CategoryLoader key={props.categoryId} {...props} />
);

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%', backgroundColor: '#fff' },
  loading: { marginTop: 20 },
});
