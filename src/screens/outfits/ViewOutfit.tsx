/*
 * Shows the chosen top and bottom in a sheet, where colours and sizes can still change before both
 * are ordered or listed. Two useOutfitPiece calls hold the state, which the items, the total and
 * useOutfitActions share. The sheet ends by resolving with an OutfitResult, from its close handler
 * or from one of the actions.
 */
import { makeModal } from '@framework/app-shell/modals';
import type { CommerceProduct } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { findWishlistItem } from '@src/store/wishlist/find-item';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { palette } from '@src/theme';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { ChoiceSheet } from '@src/widgets/refine/ChoiceSheet';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { OutfitTotal } from './OutfitTotal';
import { ProductItem } from './ProductItem';
import { type OutfitResult, useOutfitActions } from './use-outfit-actions';
import { useOutfitPiece } from './use-outfit-piece';

interface OutfitProducts {
  topProduct: CommerceProduct;
  bottomProduct: CommerceProduct;
}

const texts = keys.mixNMatch;

/** The two pieces of an outfit in their colours and sizes, and the way of both into the bag or onto the wishlist. */
export const ViewOutfit = makeModal<OutfitProducts, OutfitResult>(
  ({ topProduct, bottomProduct, resolve }) => {
    const top = useOutfitPiece('top', topProduct);
    const bottom = useOutfitPiece('bottom', bottomProduct);
    const pieces = [top, bottom];
    // The actions get resolve because they can end the sheet themselves: once both pieces are in
    // the bag, or when a guest reaches for the wishlist. After a refusal by the bag it stays open.
    const actions = useOutfitActions(top, bottom, resolve);
    // A set of products has no sizes of its own. Until a product is there, its sizes may still come.
    const canBeOrdered = pieces.every(
      ({ isLoading, sizeOptions }) => isLoading || sizeOptions?.values.length,
    );
    // Closing, the hearts, the bag and the wishlist button share this one guard, so it has to stay
    // a single instance for the sheet.
    const answer = useOneAtATime(async (action: () => unknown) => action());

    const items = useSelector(wishlistSelectors.items);
    const ids = pieces.map(({ choice }) => choice?.id ?? '');
    // True only when both pieces are listed. With just the top listed the button still adds, and
    // addToList skips the top and sends the bottom alone.
    const isInWishlist = ids.every((id) => findWishlistItem(items, id));

    // Closing resolves with the variants chosen so far, either of which may be undefined. The
    // missing addedToBag tells this from an order.
    const close = () => resolve({ topVariant: top.selectedVariant, bottomVariant: bottom.selectedVariant });
    const pressHeart = (id: string, isListed: boolean) =>
      answer(() => (isListed ? actions.takeOffList(id) : actions.addToList(id)));
    return (
      <ChoiceSheet
        title={TLi18n.string(texts.viewOutfit)}
        onClose={() => answer(close)}
        apply={{
          text: TLi18n.string(texts.addToBag),
          disabled: !canBeOrdered,
          // A missing size does not disable the button: the action first asks for it, top before
          // bottom, and stops if the shopper gives none.
          onPress: () => answer(actions.addOutfitToBag),
        }}
      >
        <ScrollView contentContainerStyle={styles.pieces}>
          {pieces.map((piece) => (
            <ProductItem key={piece.name} piece={piece} onHeart={pressHeart} />
          ))}
        </ScrollView>
        <OutfitTotal prices={pieces.flatMap(({ offer }) => offer?.price ?? [])} />
        <CTAButton
          type={CTAButtonTypes.wishlist}
          text={TLi18n.string(isInWishlist ? texts.removeToWishlist : texts.addToWishlist)}
          wishlistSuccess={isInWishlist}
          disabled={!canBeOrdered}
          style={[styles.wishlist, isInWishlist && styles.inWishlist]}
          handleOnPress={() =>
            answer(isInWishlist ? () => actions.takeOffList(...ids) : actions.addOutfitToWishlist)
          }
        />
      </ChoiceSheet>
    );
  },
  // The rows behind it stay drawn: afterwards they move to what was chosen.
  { navigationOptions: { modalPresentationStyle: 'overFullScreen' } },
);

const styles = StyleSheet.create({
  pieces: { gap: 20, padding: 20 },
  wishlist: { marginVertical: 15, marginHorizontal: 20 },
  inWishlist: { backgroundColor: palette.systemBackgroundBanner },
});
