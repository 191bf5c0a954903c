import type { CommerceProduct } from '@framework/commerce/records';
import { ResponsiveView } from '@framework/responsive';
import { palette } from '@src/theme';
import { useBagAdd } from '@src/widgets/bag/use-bag-add';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { ShopByCollection } from '@src/widgets/categories/ShopByCollection';
import { offerOf } from '@src/widgets/products/choice';
import { ConnectedRecommendedForCarousel } from '@src/widgets/shelves/ConnectedRecommendedForCarousel';
import { useRecommendedProducts } from '@src/widgets/shelves/use-recommended-products';
import { useWishlistChanges } from '@src/widgets/wishlist/use-wishlist-changes';
import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EmptyWishlist } from './EmptyWishlist';
import { WishlistItem } from './WishlistItem';

interface WishlistProps {
  rows: readonly CommerceProduct[];
}

/** The products of the wishlist, and where to find more. */
export const Wishlist = memo(function Wishlist({ rows }: WishlistProps) {
  const { remove } = useWishlistChanges();
  const takeOff = ({ id }: CommerceProduct) => remove(id);
  const pressHeart = useOneAtATime(takeOff);
  // The list's own, because the row is gone before the shopper has been told.
  const moveToBag = useBagAdd({ priceOf: offerOf, afterAdd: takeOff });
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
          <ConnectedRecommendedForCarousel
            isFromWishlist
            recommendedProducts={recommendedProducts}
            style={styles.recommended}
          />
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
  recommended: { marginTop: 30 },
  separator: { height: 1, marginHorizontal: 15, backgroundColor: palette.separatorPrimary },
});
