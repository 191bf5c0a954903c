import { ProductItemPromos } from '@framework/commerce-widgets/products/ProductItemPromos';
import { type CarouselController, MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { useAppWindow } from '@platform/app-window';
import { keys, TLi18n } from '@src/i18n';
import { cartSelectors } from '@src/store/cart/selectors';
import { assetsImages, fonts, type ImageName, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { IconButton } from '@src/widgets/buttons/IconButton';
import { Price } from '@src/widgets/products/Price';
import { AnimatedSwipeHalfModal } from '@src/widgets/sheets/AnimatedSwipeHalfModal';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type AddedItem, MiniBagItem } from './MiniBagItem';

interface MiniCartModalProps {
  visible: boolean;
  /** What has come into the bag. Several things stand on a page each. */
  items: readonly AddedItem[];
  /** Lines below the bag's subtotal. */
  promotions?: readonly string[];
  handleViewBagPress: () => void;
  handleCloseModal: () => void;
}

const texts = keys.pdp.miniCart;

/** Tells that something has come into the bag, and what the bag is worth now. */
export function MiniCartModal({
  visible,
  items,
  promotions,
  handleViewBagPress,
  handleCloseModal,
}: MiniCartModalProps) {
  const { height } = useAppWindow();
  const count = useSelector(cartSelectors.itemCount);
  const subtotal = useSelector(cartSelectors.subtotal);
  const title = TLi18n.string(texts.title);
  return (
    <AnimatedSwipeHalfModal
      aria-label={title}
      visible={visible}
      onRequestClose={handleCloseModal}
      containerStyles={[styles.sheet, { minHeight: height / 2 }]}
    >
      <BrandText role="status" style={styles.title}>
        {title}
      </BrandText>
      {items.length > 1 ? <ItemPages items={items} /> : items.map((item) => <MiniBagItem key="" {...item} />)}
      <View style={styles.subtotal}>
        <BrandText style={styles.bold}>{TLi18n.string(texts.cartSubtotal)}</BrandText>
        <Price price={subtotal} withCurrency salesFromPromo salePriceStyle={styles.amount} />
      </View>
      <ProductItemPromos
        promotions={promotions}
        promoContainerStyle={styles.promotions}
        promoStyle={styles.promotion}
      />
      <View style={styles.foot}>
        <CTAButton
          leftIcon={assetsImages.bagIcon}
          leftIconStyles={styles.bag}
          title={`${TLi18n.string(texts.viewBag)} (${count})`}
          handleOnPress={handleViewBagPress}
        />
      </View>
    </AnimatedSwipeHalfModal>
  );
}

function ItemPages({ items }: Pick<MiniCartModalProps, 'items'>) {
  const [carousel, setCarousel] = useState<CarouselController>();
  const arrow = (icon: ImageName, label: string, move?: () => void) => (
    <IconButton icon={icon} aria-label={TLi18n.string(label)} onPress={move} />
  );
  const { prevBtn, nextBtn } = keys.tessel.multiCarousel;
  return (
    <View style={styles.pages}>
      {arrow('arrowBack', prevBtn, carousel?.goToPrev)}
      <MultiCarousel
        data={items}
        itemsPerPage={1}
        renderItem={({ item }) => <MiniBagItem {...item} />}
        carouselController={setCarousel}
        pageIndicatorStyle={styles.dots}
        dotStyle={styles.dot}
        dotActiveStyle={styles.currentDot}
        style={styles.carousel}
      />
      {arrow('arrowRight', nextBtn, carousel?.goToNext)}
    </View>
  );
}

const dot = { width: 13, height: 13, borderWidth: 1, borderRadius: 7, borderColor: palette.black };

const styles = StyleSheet.create({
  sheet: { padding: 20, paddingTop: 40, backgroundColor: palette.systemBackgroundPrimary },
  title: {
    marginBottom: 14,
    color: palette.iconSuccess,
    fontFamily: fonts.ghotamMedium,
    fontSize: 13,
    letterSpacing: 1,
    textAlign: 'center',
  },
  pages: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  carousel: { flex: 1 },
  dots: { marginTop: 15 },
  dot: { ...dot, backgroundColor: palette.white, transform: [{ scale: 0.8 }] },
  currentDot: { backgroundColor: palette.black, transform: [{ scale: 1 }] },
  subtotal: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: 15 },
  bold: { fontSize: 14, fontWeight: 'bold', lineHeight: 24 },
  amount: { fontFamily: fonts.gotham, fontSize: 14, fontWeight: '400', lineHeight: 24 },
  promotions: { marginBottom: 0 },
  promotion: {
    marginTop: 8,
    color: palette.iconError,
    fontFamily: fonts.gotham,
    fontSize: 14,
    fontStyle: 'normal',
    lineHeight: 14,
  },
  bag: { width: 18, height: 18, tintColor: palette.white },
  // Below whatever little there is, at the sheet's end.
  foot: { marginTop: 'auto', paddingVertical: 25 },
});
