/*
 * Draws a cart picture in a box of fixed size and lays a red badge with the count over it. The
 * whole view is one accessible image whose label carries the count as the edition writes numbers,
 * while the badge shows the bare digits. At zero, which is also the default, the badge is left out
 * but the label still tells the count.
 */
import { useEdition } from '@framework/components/edition';
import { pictures } from '@framework/components/pictures';
import { memo } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

interface CartCountProps {
  /** Without any there is no badge. */
  count?: number;
  /** Where the badge stands on the icon. */
  textPosition?: keyof typeof places;
  cartImage?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  cartImageStyle?: StyleProp<ImageStyle>;
  /** Of the badge. */
  textStyle?: StyleProp<TextStyle>;
}

/** A cart with the number of things in it. */
export const CartCount = memo(function CartCount({
  count = 0,
  textPosition = 'center',
  cartImage = pictures.cart,
  style,
  cartImageStyle,
  textStyle,
}: CartCountProps) {
  const { i18n, keys } = useEdition();
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${i18n.number(count)} ${i18n.string(keys.tessel.cart.itemsInCart)}`}
      style={[styles.box, style]}
    >
      <Image source={cartImage} resizeMode="contain" style={[styles.icon, cartImageStyle]} />
      {count !== 0 && (
        <Text style={[styles.badge, count > 99 && styles.long, places[textPosition], textStyle]}>
          {count}
        </Text>
      )}
    </View>
  );
});

const BOX = 33;
/**
 * Height, line height and least width of the badge. Half of it, 7, is the radius, so a single
 * digit stands in a circle, and longer numbers widen it.
 */
const BADGE = 14;

/**
 * The center entry sets no left or right, so the alignItems of the box centres the badge across.
 */
const places = StyleSheet.create({
  topLeft: { top: 0, left: 0 },
  topRight: { top: 0, right: 0 },
  bottomLeft: { bottom: 0, left: 0 },
  bottomRight: { bottom: 0, right: 0 },
  center: { top: 8 },
});

const styles = StyleSheet.create({
  box: { width: BOX, height: BOX, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 25, height: 25 },
  badge: {
    position: 'absolute',
    minWidth: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    overflow: 'hidden',
    backgroundColor: 'red',
    color: 'white',
    fontSize: 10,
    lineHeight: BADGE,
    textAlign: 'center',
  },
  // Its ends are round.
  long: { paddingHorizontal: 3 },
});
