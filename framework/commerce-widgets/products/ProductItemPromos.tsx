/*
 * Lists a product's call-out texts, one line each, unless the caller draws them. With no texts
 * there is no container either, so its margin leaves no gap.
 */
import { forgiving } from '@framework/components/forgiving';
import { keyOf } from '@framework/components/scrolling/key-of';
import { types, weights } from '@framework/components/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

export interface ProductItemPromosProps {
  /** Call-out texts. */
  promotions?: readonly string[];
  /** Shown where `promotions` isn't given. */
  promos?: readonly string[];
  /** Of each line. */
  promoStyle?: StyleProp<TextStyle>;
  promoContainerStyle?: StyleProp<ViewStyle>;
  renderPromos?: () => ReactNode;
}

/**
 * `promos` must stand before `promotions`, whose default reads it. The default applies only to
 * undefined: `promotions` of [] with `promos` of ['Old'] shows nothing.
 */
export const ProductItemPromos = forgiving(function ProductItemPromos({
  promos = [],
  promotions = promos,
  promoStyle,
  promoContainerStyle,
  renderPromos,
}: ProductItemPromosProps) {
  if (renderPromos) return renderPromos();
  if (promotions.length === 0) return null;
  // Each line's own style comes after the theme's, so `promoStyle` can undo the italics.
  return (
    <View style={[styles.container, promoContainerStyle]}>
      {promotions.map((promotion, index) => (
        <Text key={keyOf(promotion, index)} style={[types.caption, weights.light, styles.promo, promoStyle]}>
          {promotion}
        </Text>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ container: { marginBottom: 10 }, promo: { fontStyle: 'italic' } });
