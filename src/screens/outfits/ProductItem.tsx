/*
 * Draws one piece of the outfit with its picture, heart, price and pills for colour and size. It
 * keeps no state: a pill calls piece.choose, which asks through OptionList and changes the piece,
 * and the new piece comes back as a prop. The heart only reports to onHeart.
 */
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Price } from '@src/widgets/products/Price';
import { WishlistIcon } from '@src/widgets/products/WishlistIcon';
import { StyleSheet, View } from 'react-native';
import { GarmentPicture } from './GarmentPicture';
import { OptionPill } from './OptionPill';
import type { OutfitPiece } from './use-outfit-piece';

interface ProductItemProps {
  /**
   * Made by useOutfitPiece in ViewOutfit and not here, because the total and the actions there
   * need the same state.
   */
  piece: OutfitPiece;
  /** Told of what has been chosen, which is nothing at first. */
  onHeart: (productId: string, isInWishlist: boolean) => void;
}

/** A piece of the outfit as it would be ordered. */
export function ProductItem({ piece, onHeart }: ProductItemProps) {
  // The price falls back to the original one when the offer has none. The colour pill needs at
  // least one value, whereas the size pill needs only the option itself.
  const { product, choice, offer, colorOptions, sizeOptions, selectedOptions } = piece;
  // The heart stands for the choice and not for the product as a whole, so this id replaces the
  // product's own. ViewOutfit derives its ids in the same way, which keeps the hearts and its
  // wishlist button in agreement.
  const id = choice?.id ?? '';
  return (
    <View role="group" aria-label={product.title} style={styles.row}>
      <View style={styles.frame}>
        <GarmentPicture images={piece.images} resizeMode="contain" style={styles.picture} />
        <WishlistIcon
          product={{ ...product, id }}
          onWishlistPress={(_, isInWishlist) => onHeart(id, isInWishlist)}
          size={25}
        />
      </View>
      <View style={styles.texts}>
        <BrandText style={styles.title}>{product.title}</BrandText>
        <Price price={offer?.price ?? offer?.originalPrice} withCurrency />
        {colorOptions && colorOptions.values.length > 0 && (
          <OptionPill
            label={TLi18n.string(keys.mixNMatch.color)}
            chosen={selectedOptions.color}
            // Until then, the product's own colour would seem to be the only one.
            disabled={piece.isLoading}
            onPress={() => piece.choose(colorOptions)}
          />
        )}
        {sizeOptions && (
          <OptionPill
            label={TLi18n.string(keys.mixNMatch.size)}
            chosen={selectedOptions.size}
            onPress={() => piece.choose(sizeOptions)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  frame: { width: 152, height: 202, borderWidth: 1, borderColor: palette.separatorPrimary },
  picture: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: 8 },
  title: { fontFamily: fonts.ghotamMedium, fontSize: 15, lineHeight: 20 },
});
