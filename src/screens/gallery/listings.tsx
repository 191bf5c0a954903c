import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';
import { builderEdition } from '@framework/components/builder-edition';
import { inEdition } from '@framework/components/edition';
import { ProductIndex } from '@framework/product-index/ProductIndex';
import { ProductIndexGhost } from '@framework/product-index/ProductIndexGhost';
import { ProductIndexGrid } from '@framework/product-index/ProductIndexGrid';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type Exhibits, filters, products, sortings } from './samples';

const styles = StyleSheet.create({ list: { height: 560 } });

const colours = ['Navy', 'Rose', 'Black'];

const shop = {
  minRefinements: 0,
  fetchProductIndex: async ({
    sortBy = 'new',
    refinements = {},
  }: CommerceProductQuery): Promise<CommerceProductIndex> => {
    const selectedRefinements = refinements as Record<string, string[]>;
    const { color = [] } = selectedRefinements;
    const found = products.filter((_, index) => !color.length || color.includes(colours[index] ?? ''));
    return {
      products: sortBy === 'new' ? found : found.toReversed(),
      sortingOptions: sortings,
      selectedSortingOption: sortBy,
      refinements: filters,
      selectedRefinements,
    };
  },
};

const BuilderIndex = inEdition(builderEdition, ProductIndex);

const noAction = () => {};

const listing: ComponentProps<typeof ProductIndex> = {
  productQuery: { categoryId: 'all' },
  commerceDataSource: shop,
  onNavigate: noAction,
  listStyle: styles.list,
};

/** Holds the listing itself. */
function OwnListing() {
  const [commerceData, commerceLoadData] = useState<CommerceProductIndex>();
  useEffect(() => void shop.fetchProductIndex({}).then(commerceLoadData), []);
  return (
    <ProductIndexGrid
      {...{ commerceData, commerceLoadData }}
      productQuery={{}}
      commerceDataSource={shop}
      listStyle={styles.list}
    />
  );
}

export const listings: Exhibits = {
  ProductIndex: {
    "the app's, with filters and orders apart": <ProductIndex {...listing} />,
    "the builder's, with both in one sheet": (
      <BuilderIndex
        {...listing}
        format="list"
        filterType="drilldown"
        mergeSortToFilter
        modalType="half-screen"
        productItemProps={{ orientation: 'horizontal' }}
      />
    ),
  },
  ProductIndexGrid: { 'whose owner holds the listing': <OwnListing /> },
  ProductIndexGhost: { 'of four products': <ProductIndexGhost /> },
};
