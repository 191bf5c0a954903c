import type { CommerceProductIndex } from '@framework/commerce/records';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductTileGhost, type ProductTileGhostProps } from './ProductTileGhost';

interface ProductIndexGhostProps {
  /** Draws the bar above the listing, here one that does nothing yet. */
  renderRefineActionBar?: (
    openFilter: () => void,
    openSort: () => void,
    listing: CommerceProductIndex,
  ) => ReactNode;
  tileProps?: ProductTileGhostProps;
  style?: StyleProp<ViewStyle>;
}

/**
 * Given to the bar for both of its handlers, so that it can be drawn as usual while a press has no
 * effect.
 */
const nothing = () => {};

/** Holds the place of a listing while it loads. */
export const ProductIndexGhost = ({ renderRefineActionBar, tileProps, style }: ProductIndexGhostProps) => (
  <View style={style}>
    {renderRefineActionBar?.(nothing, nothing, { products: [] })}
    <View style={styles.tiles}>
      {['first', 'second', 'third', 'fourth'].map((key) => (
        <ProductTileGhost key={key} {...tileProps} />
      ))}
    </View>
  </View>
);

/**
 * Tiles that find no room in a row go on to the next.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
