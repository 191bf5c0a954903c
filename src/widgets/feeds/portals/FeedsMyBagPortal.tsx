import { appAnalytics } from '@src/analytics/app-analytics';
import { cartPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { cartSelectors, isItemInStock } from '@src/store/cart/selectors';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { useOpen } from '@src/widgets/frame/use-open';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MyBagCarousel } from './MyBagCarousel';

const texts = keys.forYou;

/** What waits in the bag, as far as it can still be had. */
export function FeedsMyBagPortal() {
  const open = useOpen();
  const { items = [], itemCount, subtotal } = useSelector(cartSelectors.value) ?? {};
  const lines = items.filter(isItemInStock);
  if (lines.length === 0) return null;

  const openBag = () => {
    appAnalytics.screen.logGenericEvent('for_you_bag_view_bag');
    void open(cartPaths.root);
  };
  return (
    <View style={styles.portal}>
      <View style={styles.header}>
        <BrandText role="heading" style={styles.title}>
          {TLi18n.string(texts.bag)}
        </BrandText>
        <View style={styles.badge}>
          <BrandText style={styles.count}>{itemCount}</BrandText>
        </View>
        {subtotal && (
          <BrandText style={styles.total}>
            {TLi18n.string(texts.bagTotal, { total: TLi18n.currency(subtotal) })}
          </BrandText>
        )}
      </View>
      <MyBagCarousel lines={lines} />
      <CTAButton
        text={TLi18n.string(texts.viewBag)}
        style={styles.button}
        styleText={styles.buttonText}
        handleOnPress={openBag}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  portal: { marginTop: 20, marginBottom: 16 },
  header: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 20, marginBottom: 15 },
  title: { fontFamily: fonts.bebasNeue, fontSize: 25, lineHeight: 30 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 22,
    height: 22,
    marginLeft: 8,
    paddingHorizontal: 4,
    borderRadius: 11,
    backgroundColor: palette.textPrimary,
  },
  count: { color: palette.white, fontFamily: fonts.bebasNeue, fontSize: 14, fontWeight: 'bold' },
  total: { marginLeft: 'auto', fontSize: 14 },
  button: { marginHorizontal: 20 },
  buttonText: { letterSpacing: 1.5 },
});
