import { keys, TLi18n } from '@src/i18n';
import { background } from '@src/theme';
import { ShopByCollection } from '@src/widgets/categories/ShopByCollection';
import { EmptyList } from '@src/widgets/EmptyList';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';

/** Stands in the place of a story that there isn't any more, and leads to the shop. */
export const NoStory = () => (
  <ScreenWrapper scroll>
    <EmptyList
      text="No Story Found"
      buttonText={TLi18n.string(keys.cart.shopNow)}
      picture={background.account}
    />
    <ShopByCollection isShopCategories category="clothing" />
  </ScreenWrapper>
);
