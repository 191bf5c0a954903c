/*
 * Draws a picture that can be pressed, laid over the top right corner of its parent. The caller
 * can draw it instead; without that and without a handler, there is nothing to show.
 */
import { pictures } from '@framework/components/pictures';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity } from 'react-native';

interface ProductItemFavoriteButtonProps {
  onFavButtonPress?: () => void;
  favButtonImage?: ImageSourcePropType;
  renderFavButton?: () => ReactNode;
}

/** A heart over the corner of a tile. The tile doesn't place it: whoever knows the wishlist does. */
export function ProductItemFavoriteButton({
  onFavButtonPress,
  favButtonImage = pictures.heart,
  renderFavButton,
}: ProductItemFavoriteButtonProps) {
  if (renderFavButton) return renderFavButton();
  if (!onFavButtonPress) return null;
  // The button holds only a picture, so the label is what gives a screen reader something to say.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Toggle Favorite"
      onPress={onFavButtonPress}
      style={styles.button}
    >
      <Image source={favButtonImage} resizeMode="contain" style={styles.image} />
    </TouchableOpacity>
  );
}

/**
 * Taken out of the layout, the button moves none of its neighbours.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: 5, right: 5 },
  image: { width: 30, height: 30 },
});
