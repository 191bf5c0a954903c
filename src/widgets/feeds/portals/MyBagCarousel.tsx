import { linePrices } from '@framework/commerce/line-prices';
import type { CommerceCartItem } from '@framework/commerce/records';
import { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import { appAnalytics } from '@src/analytics/app-analytics';
import { assetsImages, toCommerceImage } from '@src/theme';
import { MiniBagItem } from '@src/widgets/bag/MiniBagItem';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { useOpenProduct } from '@src/widgets/products/use-open-product';
import { Image, StyleSheet } from 'react-native';

/** Lines of the bag as pictures, or with their texts where there is only one. */
export function MyBagCarousel({ lines }: { lines: readonly CommerceCartItem[] }) {
  const openProduct = useOpenProduct();
  const open = ({ productId: id, title, brand, price }: CommerceCartItem) => {
    appAnalytics.screen.logViewItem('for_you_bag_view_item', { id, title, brand, price });
    void openProduct({ id });
  };
  const draw = (line: CommerceCartItem) => {
    const { itemId, title, images, isGiftCertificateItem } = line;
    const picture = images?.find(({ uri }) => uri) ?? toCommerceImage(assetsImages.imagePlaceholder);
    return (
      <Touchable
        key={itemId}
        role="link"
        aria-label={title}
        // A gift card has no page of its own.
        disabled={isGiftCertificateItem}
        onPress={() => open(line)}
      >
        {lines.length === 1 ? (
          <MiniBagItem
            image={picture}
            title={title}
            pictureStyle={styles.onlyPicture}
            {...linePrices(line)}
          />
        ) : (
          <Image source={picture} style={styles.picture} />
        )}
      </Touchable>
    );
  };
  return <HorizontalRow contentContainerStyle={styles.row}>{lines.map(draw)}</HorizontalRow>;
}

const styles = StyleSheet.create({
  row: { gap: 5, paddingHorizontal: 20, paddingBottom: 20 },
  picture: { width: 106, height: 150, resizeMode: 'contain' },
  onlyPicture: { width: 106, height: 150, marginRight: 14 },
});
