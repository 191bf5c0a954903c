import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { SpinnerType } from '@src/widgets/Loader';

interface WishlistButtonProps {
  isInWishlist: boolean;
  onPress: () => void;
}

/** Puts the choice on the wishlist, or takes it off. */
export const WishlistButton = ({ isInWishlist, onPress }: WishlistButtonProps) => (
  <CTAButton
    type={CTAButtonTypes.wishlist}
    text={TLi18n.string(isInWishlist ? keys.pdp.addedToWishlist : keys.pdp.addToWishlist)}
    wishlistSuccess={isInWishlist}
    enableLoading
    minLoading={300}
    typeSpinner={SpinnerType.black}
    style={isInWishlist && { backgroundColor: palette.systemBackgroundBannerLM }}
    handleOnPress={onPress}
  />
);
