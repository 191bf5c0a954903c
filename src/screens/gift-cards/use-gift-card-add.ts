import { useActivatedRoute } from '@framework/app-shell/router';
import { GIFT_CARD_NOTICE_DURATION } from '@src/common/constants';
import { logError } from '@src/common/log-error';
import { keys, TLi18n } from '@src/i18n';
import { cartSelectors } from '@src/store/cart/selectors';
import { addGiftCardItem, addPhysicalGiftCardToCart, lookAtBag } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { toCommerceImage } from '@src/theme';
import { useMiniBag } from '@src/widgets/bag/use-mini-bag';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useDidAppearEffect } from '@src/widgets/frame/screen-effects';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useState } from 'react';
import { type Denomination, getAmount, isOnOffer } from './denomination';
import { type GiftCardKind, giftCardKinds } from './kinds';
import { type Recipient, toGiftCertificate } from './recipient';

const { denominationError, giftcardError } = keys.giftCard;

/** Gives the ways of the two kinds of gift cards into the bag, and tells whether one is on it. */
export function useGiftCardAdd(denomination: Denomination) {
  const { dispatch, getState } = useAppStore();
  const showMiniBag = useMiniBag();
  useDidAppearEffect(lookAtBag, [useActivatedRoute().id]);
  const [isAdding, setAdding] = useState(false);
  const amount = getAmount(denomination);

  const add = useOneAtATime(async (kind: GiftCardKind, putIntoBag: () => Promise<void>) => {
    if (!isOnOffer(amount))
      return showFailure(TLi18n.string(denominationError), { duration: GIFT_CARD_NOTICE_DURATION });
    setAdding(true);
    try {
      await putIntoBag();
    } catch (error) {
      logError(error);
      return showFailure(TLi18n.string(giftcardError), { duration: GIFT_CARD_NOTICE_DURATION });
    } finally {
      setAdding(false);
    }
    const { picture, title } = giftCardKinds[kind];
    await showMiniBag([{ image: toCommerceImage(picture), title }]);
  });

  const addDigital = (recipient: Recipient) =>
    add('digital', () => addGiftCardItem(dispatch, toGiftCertificate(recipient, amount)));

  const addPhysical = (message: string) =>
    add('physical', () => {
      const cartId = cartSelectors.value(getState())?.id ?? '';
      // A card of any other amount has no price of its own.
      const card =
        'typed' in denomination ? { id: 'PHYGC_GLD_OTHER', amount } : { id: denomination.productId };
      return addPhysicalGiftCardToCart(dispatch, cartId, card.id, 1, card.amount, message || undefined);
    });

  return { addDigital, addPhysical, isAdding };
}
