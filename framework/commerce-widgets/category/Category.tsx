import type { CommerceDataSource } from '@framework/commerce/data-source';
import { withCommerceData } from '@framework/commerce/with-commerce-data';
import { Loading } from '@framework/components/Loading';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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
  container: { flex: 1, flexBasis: 'auto', width: '100%', backgroundColor: '#fff' },
  loading: { marginTop: 20 },
});
