import type { CommerceProduct } from '@framework/commerce/records';
import { appAnalytics } from '@src/analytics/app-analytics';
import { keys, TLi18n } from '@src/i18n';
import { itemLatestOrder } from '@src/store/account/selectors';
import { fonts, palette, textStyles } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { CarouselHeader } from '@src/widgets/frame/CarouselHeader';
import { useOpenProduct } from '@src/widgets/products/use-open-product';
import { ProductCarousel } from '@src/widgets/shelves/ProductCarousel';
import { useCTLProducts } from '@src/widgets/shelves/use-ctl-products';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

const report = (product: CommerceProduct) =>
  appAnalytics.screen.logViewItem('for_you_complete_the_look_view_item', product);

function Look({ ordered }: { ordered: CommerceProduct }) {
  const openProduct = useOpenProduct();
  const { productIdColor = '', images, title } = ordered;
  const products = useCTLProducts(productIdColor);
  if (!products?.length) return null;

  const picture = images?.find(({ uri }) => uri);
  const open = () => {
    report(ordered);
    void openProduct(ordered);
  };
  return (
    <View style={styles.shelf}>
      <CarouselHeader text={TLi18n.string(keys.pdp.completeTheLook)} style={styles.header} />
      <Touchable role="link" style={styles.panel} onPress={open}>
        {picture && <Image source={picture} style={styles.picture} />}
        <Text style={styles.text}>
          {TLi18n.string(keys.forYou.goesWith)} <Text style={styles.name}>{title}</Text>
        </Text>
      </Touchable>
      <ProductCarousel items={products} isFeeds handleProductPress={report} />
    </View>
  );
}

/** What goes with the latest thing that the shopper has ordered. */
export function FeedsCTLPortal() {
  const { id, title = '', ...ordered } = useSelector(itemLatestOrder);
  return id && ordered.productIdColor ? <Look ordered={{ ...ordered, id, title }} /> : null;
}

const styles = StyleSheet.create({
  shelf: { marginTop: 20, marginBottom: 32 },
  header: { justifyContent: 'center', marginTop: 16, marginBottom: 0, marginHorizontal: 20 },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: 20,
    marginTop: 15,
    paddingVertical: 20,
    paddingHorizontal: 16,
    backgroundColor: palette.systemBackgroundHover,
  },
  picture: { width: 45, height: 60, marginRight: 16 },
  text: { ...textStyles.common, flex: 1, color: palette.textSecondary, fontSize: 14, lineHeight: 20 },
  name: { color: palette.textPrimary, fontFamily: fonts.ghotamMedium },
});
