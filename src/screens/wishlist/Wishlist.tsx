import type { CommerceProduct } from '@framework/commerce/records';
import { ResponsiveView } from '@framework/responsive';
import { useAppStore } from '@src/store/use-app-store';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { removeFromWishlist } from '@src/store/wishlist/thunks';
import { palette } from '@src/theme';
import { useBagAdd } from '@src/widgets/bag/use-bag-add';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { ShopByCollection } from '@src/widgets/categories/ShopByCollection';
import { offerOf } from '@src/widgets/products/choice';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { ConnectedRecommendedForCarousel } from '@src/widgets/shelves/ConnectedRecommendedForCarousel';
import { useRecommendedProducts } from '@src/widgets/shelves/use-recommended-products';
import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EmptyWishlist } from './EmptyWishlist';
import { WishlistItem } from './WishlistItem';

interface WishlistProps {
  rows: readonly CommerceProduct[];
}

/** The products of the wishlist, and where to find more. */
export const Wishlist = memo(function Wishlist({ rows }: WishlistProps) {
  const { dispatch, getState } = useAppStore();
  const remove = async ({ id }: CommerceProduct) => {
    const isRemoved = await removeFromWishlist(dispatch, id, wishlistSelectors.id(getState()));
    if (!isRemoved) showFailure();
  };
  const pressHeart = useOneAtATime(remove);
  // The list's own, because the row is gone before the shopper has been told.
  const moveToBag = useBagAdd({ priceOf: offerOf, afterAdd: remove });
  const recommendedProducts = useRecommendedProducts(rows[0]?.productIdColor);
  return (
    <FlatList
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ResponsiveView mdStyle={styles.inset}>
          <WishlistItem item={item} onMove={moveToBag} onRemove={pressHeart} />
        </ResponsiveView>
      )}
      ListEmptyComponent={EmptyWishlist}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={
        <>
          <ShopByCollection isShopCategories category="clothing" />
          <ConnectedRecommendedForCarousel isFromWishlist recommendedProducts={recommendedProducts} />
        </>
      }
      contentContainerStyle={styles.list}
    />
  );
});

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  list: { paddingBottom: 30 },
  inset: { paddingHorizontal: 30 },
  separator: { height: 1, marginHorizontal: 15, backgroundColor: palette.separatorPrimary },
});
