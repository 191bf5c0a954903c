import { keys, TLi18n } from '@src/i18n';
import { background, palette } from '@src/theme';
import { ShopByCollection } from '@src/widgets/categories/ShopByCollection';
import { EmptyList } from '@src/widgets/EmptyList';
import { StyleSheet } from 'react-native';

export const EmptyMyOrders = () => (
  <>
    <EmptyList
      text={TLi18n.string(keys.myOrders.emptyTitle)}
      buttonText={TLi18n.string(keys.myOrders.startShopping)}
      picture={background.account}
      boxStyle={styles.frame}
    />
    <ShopByCollection isShopCategories category="clothing" />
  </>
);

const styles = StyleSheet.create({ frame: { borderWidth: 1, borderColor: palette.separatorPrimary } });
