import { keys, TLi18n } from '@src/i18n';
import { background, fonts, palette } from '@src/theme';
import { Icon } from '@src/widgets/Icon';
import { Toast, toastMessage } from '@src/widgets/sheets/toast';

/** Tells the shopper that a gift has left the bag with its coupon. */
export const tellRemovedGift = (giftItemTitle: string) =>
  Toast.show((onClose) =>
    toastMessage({
      message: TLi18n.string(keys.cart.giftRemovedMessage, { giftItemTitle }),
      background: background.toastBackgroundGradient,
      messageStyle: { color: palette.textPrimary, fontFamily: fonts.gotham },
      customClose: <Icon icon="close" size={12} />,
      onClose,
    }),
  );
