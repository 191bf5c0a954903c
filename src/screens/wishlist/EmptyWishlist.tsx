import { keys, TLi18n } from '@src/i18n';
import { background } from '@src/theme';
import { EmptyList } from '@src/widgets/EmptyList';

/** Stands in the place of the rows. */
export const EmptyWishlist = () => (
  <EmptyList
    text={TLi18n.string(keys.wishlist.emptyText)}
    buttonText={TLi18n.string(keys.wishlist.emptyWishlistButton)}
    picture={background.emptyWishListBG}
  />
);
