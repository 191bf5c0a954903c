/*
 * Shows one tile of the carousel: a picture above a title of at most two lines. The tile loads its
 * product by id once it is mounted and keeps only the uri of the first image. Until there is one,
 * a skeleton of the same size holds the place, so that the row does not jump.
 */
import { Skeleton } from '@framework/components/Skeleton';
import { logError } from '@src/common/log-error';
import { loadProduct } from '@src/data/shop/products';
import { palette, textStyles } from '@src/theme';
import { ghostColors } from '@src/theme/palette';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';

interface ProductSuggestionItemProps {
  productId: string;
  /**
   * Underscores and hyphens in it are shown as blanks: "Halo_Tank" reads "Halo Tank".
   */
  title: string;
  /** Of the picture. */
  size: { width: number; height: number };
  onPress: () => void;
}

/** A suggested product. A suggestion has no picture, so the tile asks for its product. */
export function ProductSuggestionItem({ productId, title, size, onPress }: ProductSuggestionItemProps) {
  const [uri, setUri] = useState<string>();
  useEffect(() => {
    // A failure is only logged. Without a uri the skeleton stays, and the tile can still be
    // pressed.
    loadProduct(productId)
      .then(({ images }) => setUri(images?.[0]?.uri))
      .catch(logError);
  }, [productId]);
  return (
    <Touchable style={{ width: size.width }} onPress={onPress}>
      {uri ? (
        <Image source={{ uri }} resizeMode="cover" style={[styles.picture, size]} />
      ) : (
        <Skeleton {...size} blocks={[{ width: '100%', height: '100%' }]} {...ghostColors} />
      )}
      <Text numberOfLines={2} style={styles.title}>
        {title.replaceAll(/[_-]/g, ' ')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: palette.systemBackgroundSecondary },
  title: { ...textStyles.common, marginTop: 8, fontSize: 13, lineHeight: 18 },
});
