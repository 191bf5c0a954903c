import { useNavigator } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { giftCardPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { MenuList } from '@src/widgets/MenuList';
import { StyleSheet } from 'react-native';

const items = [{ label: TLi18n.string(keys.giftCard.buyGiftCard), path: giftCardPaths.buyGiftCard }];

/** What a shopper can do about gift cards. */
export function GiftCardMenu() {
  const navigator = useNavigator();
  return (
    <MenuList
      items={items}
      customAccessory={assetsImages.chevronRightBold}
      labelStyle={styles.label}
      itemContainerStyle={styles.item}
      onPress={({ path }) => navigator.open(`/${path}`).catch(logError)}
    />
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 14, fontWeight: '500' },
  item: { borderBottomWidth: 0 },
});
