import { keys, TLi18n } from '@src/i18n';
import { background } from '@src/theme';
import { ShopByCollection } from '@src/widgets/categories/ShopByCollection';
import { EmptyList } from '@src/widgets/EmptyList';

export const EmptyMyOrders = () => (
  <>
    <EmptyList
      text={TLi18n.string(keys.myOrders.emptyTitle)}
      buttonText={TLi18n.string(keys.myOrders.startShopping)}
      picture={background.account}
    />
    <ShopByCollection isShopCategories category="clothing" />
  </>
);
