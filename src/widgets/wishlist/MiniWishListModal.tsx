import { useBottomInset } from '@platform/bottom-inset';
import { isIos } from '@src/common/platform-flags';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { TextButton } from '@src/widgets/buttons/TextButton';
import { AnimatedSwipeHalfModal } from '@src/widgets/sheets/AnimatedSwipeHalfModal';
import { StyleSheet } from 'react-native';

interface MiniWishListModalProps {
  visible: boolean;
  /** Whether the product has just come into the wishlist, or left it. */
  isInWishlist: boolean;
  handleViewWishListPress: () => void;
  /** The owner closes the sheet, also after a while. */
  handleCloseModal: () => void;
}

/** Confirms a change of the wishlist. */
export const MiniWishListModal = ({
  visible,
  isInWishlist,
  handleViewWishListPress,
  handleCloseModal,
}: MiniWishListModalProps) => {
  const bottomInset = useBottomInset();
  const message = TLi18n.string(isInWishlist ? keys.pdp.addedToWishlist : keys.pdp.removedFromWishlist);
  return (
    <AnimatedSwipeHalfModal
      aria-label={message}
      visible={visible}
      onRequestClose={handleCloseModal}
      // Clear of the tab bar.
      containerStyles={[styles.bar, { marginBottom: isIos ? 85 : 55 + bottomInset }]}
    >
      <BrandText role="status" style={[styles.text, styles.message]}>
        {message}
      </BrandText>
      <TextButton
        text={TLi18n.string(keys.pdp.viewWishlist)}
        textStyle={[styles.text, styles.link]}
        onPress={handleViewWishListPress}
      />
    </AnimatedSwipeHalfModal>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    padding: 20,
    backgroundColor: palette.systemBackgroundPopover,
  },
  text: { color: palette.textNotification, fontFamily: fonts.ghotamMedium },
  message: { fontSize: 14, lineHeight: 20 },
  link: { fontSize: 12, lineHeight: 17, letterSpacing: 0.25 },
});
