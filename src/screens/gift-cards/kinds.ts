import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';

const text = TLi18n.string;
const { giftCard } = keys;

/** What the screen shows and tells of each kind of gift card. */
export const giftCardKinds = {
  digital: {
    title: text(giftCard.digitalGiftCardTitle),
    picture: assetsImages.digitalGiftCard,
    notice: text(giftCard.digitalGiftNotice),
    delivery: text(giftCard.deliveredText),
  },
  physical: {
    title: text(giftCard.physicalGiftCardTitle),
    picture: assetsImages.physicalGiftCard,
    notice: text(giftCard.physicalGiftNotice),
    delivery: text(giftCard.deliveryPhysicalText),
  },
};

export type GiftCardKind = keyof typeof giftCardKinds;
