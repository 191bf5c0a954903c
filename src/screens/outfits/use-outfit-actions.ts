import { isSignedIn } from '@src/store/account/is-signed-in';
import { addToCart } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { showBagFailure } from '@src/widgets/bag/show-bag-failure';
import { type Choice, getImages, offerOf } from '@src/widgets/products/choice';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useWishlistChanges } from '@src/widgets/wishlist/use-wishlist-changes';
import { useState } from 'react';
import type { OutfitPiece } from './use-outfit-piece';

/** How the shopper has left the sheet. */
export interface OutfitResult {
  topVariant?: Choice;
  bottomVariant?: Choice;
  addedToBag?: true;
  /** A guest wanted to use the wishlist. */
  isNotLoggedIn?: true;
}

/** Milliseconds that a sheet has to leave before the next one comes. */
const SHEET_PAUSE = 500;

/** The variant with what the shopper has seen of its colour. */
const complete = ({ product }: OutfitPiece, variant: Choice): Choice => ({
  ...variant,
  originalPrice: offerOf(product, variant).originalPrice,
  images: getImages(product, variant),
});

/** What the shopper can do with an outfit. Both pieces go one after the other. */
export function useOutfitActions(
  top: OutfitPiece,
  bottom: OutfitPiece,
  resolve: (result: OutfitResult) => void,
) {
  const { dispatch, getState } = useAppStore();
  const { find, add, remove } = useWishlistChanges();
  /** Pieces that are in the bag already because only the other one was refused. */
  const [inBag] = useState(() => new Set<string>());

  const settleSizes = async () => {
    const topVariant = await top.settle();
    if (!topVariant) return undefined;
    if (!top.isSettled && !bottom.isSettled) {
      await new Promise((leave) => setTimeout(leave, SHEET_PAUSE));
    }
    const bottomVariant = await bottom.settle();
    return bottomVariant && { topVariant, bottomVariant };
  };

  const bringToBag = async (variants: readonly Choice[]) => {
    try {
      for (const { id } of variants.filter((variant) => !inBag.has(variant.id))) {
        await addToCart(dispatch, id);
        inBag.add(id);
      }
      return true;
    } catch (error) {
      showBagFailure(error);
      return false;
    }
  };

  const changeInTurn = async (ids: readonly string[], change: (id: string) => Promise<boolean>) => {
    for (const id of ids) if (!(await change(id))) return;
  };

  const addToList = async (...ids: string[]) => {
    if (!(await isSignedIn(getState()))) return resolve({ isNotLoggedIn: true });
    const missing = ids.filter((id) => id && !find(id));
    await whileBusy(changeInTurn(missing, add));
  };

  return {
    addOutfitToBag: async () => {
      const variants = await settleSizes();
      if (!variants) return;
      const { topVariant, bottomVariant } = variants;
      if (!(await whileBusy(bringToBag([topVariant, bottomVariant])))) return;
      resolve({
        topVariant: complete(top, topVariant),
        bottomVariant: complete(bottom, bottomVariant),
        addedToBag: true,
      });
    },
    addOutfitToWishlist: async () => {
      const variants = await settleSizes();
      if (variants) await addToList(variants.topVariant.id, variants.bottomVariant.id);
    },
    addToList,
    takeOffList: (...ids: string[]) => whileBusy(changeInTurn(ids, (id) => remove(find(id)?.id))),
  };
}
