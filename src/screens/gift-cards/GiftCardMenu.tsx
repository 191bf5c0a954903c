import { giftCardPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fonts } from '@src/theme';
import { useOpen } from '@src/widgets/frame/use-open';
import { MenuList } from '@src/widgets/MenuList';
import { StyleSheet } from 'react-native';

const items = [{ label: TLi18n.string(keys.giftCard.buyGiftCard), path: giftCardPaths.buyGiftCard }];

/** What a shopper can do about gift cards. */
export function GiftCardMenu() {
  const open = useOpen();
  return (
    <MenuList
      items={items}
      customAccessory={assetsImages.chevronRightBold}
      labelStyle={styles.label}
      itemContainerStyle={styles.item}
      onPress={({ path }) => open(path)}
    />
  );
}

const styles = StyleSheet.create({
  label: { fontFamily: fonts.ghotamMedium, fontSize: 14 },
  item: { borderBottomWidth: 0 },
});
