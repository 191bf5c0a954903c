/*
 * Draws a tile's colour swatches, or what the caller draws in their place; without items there is
 * nothing.
 */
import { Swatches } from '@framework/components/swatches/Swatches';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type SwatchesProps = ComponentProps<typeof Swatches>;

export interface ProductItemSwatchesProps {
  swatchItems?: SwatchesProps['items'];
  swatchStyle?: StyleProp<ViewStyle>;
  swatchesProps?: Partial<SwatchesProps>;
  renderSwatches?: () => ReactNode;
}

export function ProductItemSwatches({
  swatchItems,
  swatchStyle,
  swatchesProps,
  renderSwatches,
}: ProductItemSwatchesProps) {
  if (renderSwatches) return renderSwatches();
  // An empty list still reaches `Swatches`. `swatchesProps` is spread last and can replace the
  // items and the whole style.
  return swatchItems ? (
    <Swatches items={swatchItems} style={[styles.swatches, swatchStyle]} {...swatchesProps} />
  ) : null;
}

const styles = StyleSheet.create({ swatches: { marginBottom: 10 } });
