/*
 * Draws one pressable tile for a gift. The title comes with the gift, but the picture comes from
 * the product fetched by its id, so the text doesn't wait for the fetch. The tile keeps no
 * selection: it reports the press, and its parent tells it whether it is highlighted.
 */
import { chosenState } from '@framework/components/chosen-state';
import { assetsImages, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import { useFetchProduct } from '@src/widgets/products/use-fetch-product';
import { Image, StyleSheet } from 'react-native';
import type { Gift } from './PromoItemGrid';

interface PromoItemProps {
  giftItem: Gift;
  isHighlighted: boolean;
  onPress: () => void;
}

/** A gift to choose from. */
export function PromoItem({ giftItem: { id, title }, isHighlighted, onPress }: PromoItemProps) {
  const { images } = useFetchProduct({ id });
  // The first image with a non-empty uri is taken: of uris '' and 'b', the second. While there is
  // none, the placeholder stands in.
  const picture = images.find(({ uri }) => uri) ?? assetsImages.imagePlaceholder;
  return (
    <Touchable
      {...chosenState(isHighlighted)}
      style={[styles.tile, isHighlighted && styles.highlighted]}
      onPress={onPress}
    >
      <Image source={picture} resizeMode="cover" style={styles.picture} />
      <BrandText style={styles.title}>{title}</BrandText>
      {isHighlighted && <Icon icon="activeStepperValidated" size={21} style={styles.check} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { width: '48%' },
  highlighted: {
    borderWidth: 0.2,
    borderColor: palette.iconStrokeSelected,
    backgroundColor: '#f4d6ea',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
  picture: { width: '100%', aspectRatio: 0.8 },
  title: { marginVertical: 10, marginHorizontal: 6, fontSize: 14 },
  check: { position: 'absolute', top: 10, right: 10 },
});
