/*
 * Builds the loading state of a listing: a bar of two blocks above four tile placeholders. The
 * tiles take their width and picture ratio from the same sources as the real listing, so a change
 * there carries over to both.
 */
import { Skeleton } from '@framework/components/Skeleton';
import { ProductTileGhost } from '@framework/product-index/ProductTileGhost';
import { palette } from '@src/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PICTURE_RATIO } from './ProductTile';
import { useTileWidth } from './use-tile-width';
import { Heart } from './WishlistIcon';

const colors = {
  backgroundColor: palette.systemBackgroundSecondary,
  foregroundColor: palette.systemBackgroundHover,
};

/** Holds the place of the refine bar while the listing loads. */
export const RefineActionBarGhost = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.bar, style]}>
    {['order', 'filters'].map((key) => (
      <View key={key} style={styles.half}>
        <Skeleton width="100%" height={18} blocks={[{ width: '100%', height: 18 }]} {...colors} />
      </View>
    ))}
  </View>
);

/** Holds the place of a product: as large as the one that comes, so that nothing jumps then. */
export function PIPGhost() {
  // Follows the window: one that is 400 wide gives 0.99 * 400 / 2 = 198.
  const width = useTileWidth();
  // The ratio is height over width. The placeholder's full height adds a fixed 185 to this, so
  // only the picture's part grows with the window.
  const imageHeight = PICTURE_RATIO * width;
  return (
    <ProductTileGhost
      width={width}
      height={imageHeight + 185}
      imageHeight={imageHeight}
      badge={<Heart />}
      {...colors}
    />
  );
}

/** The whole listing while it loads. */
export const ListingGhost = () => (
  <View aria-busy style={styles.listing}>
    <RefineActionBarGhost />
    <View style={styles.tiles}>
      <PIPGhost />
      <PIPGhost />
      <PIPGhost />
      <PIPGhost />
    </View>
  </View>
);

/**
 * Two tiles of 49.5% fit in a row and the third wraps; the remaining 1% becomes the gap. Tiles
 * that reach below the screen are cut off.
 */
const styles = StyleSheet.create({
  listing: { flex: 1, overflow: 'hidden' },
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  half: { width: '50%', paddingVertical: 18.5, paddingHorizontal: '5%' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
