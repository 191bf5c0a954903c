import type { CommerceProduct, CommerceVariant } from '@framework/commerce/records';
import { selectedOptionPairs } from '@framework/commerce/selected-options';
import { ProductItemPromos } from '@framework/commerce-widgets/products/ProductItemPromos';
import { shopPaths } from '@src/common/paths';
import { getSizeOptions, isDigitalGiftCardProductId } from '@src/common/products';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette, textStyles } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Button } from '@src/widgets/buttons/Button';
import { useOpen } from '@src/widgets/frame/use-open';
import { isOwnColorSoldOut, offerOf } from '@src/widgets/products/choice';
import { Price } from '@src/widgets/products/Price';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { WishlistPicture } from './WishlistPicture';

interface WishlistItemProps {
  /** Its `id` is that of the wishlist's item, its `handle` that of the product or of one of its variants. */
  item: CommerceProduct;
  /** Without a variant, the shopper has still to choose a size. */
  onMove: (item: CommerceProduct, variant?: CommerceVariant) => void;
  onRemove: (item: CommerceProduct) => void;
}

/** A product on the Wishlist tab. */
export const WishlistItem = memo(function WishlistItem({ item, onMove, onRemove }: WishlistItemProps) {
  const open = useOpen();
  const { title, handle = '', options, variants, promotions = [] } = item;
  const variant = variants?.find(({ id }) => id === handle);
  const { price, originalPrice, rangePrice } = offerOf(item, variant);
  const isSoldOut = isOwnColorSoldOut(item) || variant?.available === false;
  // A set can't be ordered as it is, and there is no size to choose.
  const canMove = variant || getSizeOptions(options);

  const goToItem = () =>
    open(`${shopPaths.product}/${encodeURIComponent(handle)}`, { successRedirectFromWishList: true, item });
  return (
    <View role="group" aria-label={title} style={styles.row}>
      <WishlistPicture item={item} onPress={goToItem} onHeartPress={() => onRemove(item)} />
      <View style={styles.column}>
        <BrandText style={styles.title}>{title}</BrandText>
        <Price
          price={price}
          originalPrice={originalPrice}
          rangePrice={rangePrice}
          withCurrency
          salesFromPromo={promotions.length > 0}
          style={styles.price}
        />
        <ProductItemPromos
          promotions={promotions}
          promoContainerStyle={styles.promotions}
          promoStyle={styles.promotion}
        />
        {selectedOptionPairs(variants, options, handle).map(([option, value]) => (
          <Text key={option} style={styles.option}>
            {`${option}: `}
            <Text style={styles.value}>{value}</Text>
          </Text>
        ))}
        <View style={styles.buttons}>
          {canMove && (
            <Button
              light
              color="accent"
              title={TLi18n.string(isSoldOut ? keys.wishlist.outOfStock : keys.wishlist.moveToBagBtn)}
              disabled={isSoldOut}
              style={[styles.pill, styles.move, isSoldOut && styles.soldOut]}
              titleStyle={[styles.pillTitle, isSoldOut ? styles.soldOutTitle : styles.moveTitle]}
              // That page asks for whom a digital gift card is.
              onPress={() => (isDigitalGiftCardProductId(handle) ? goToItem() : onMove(item, variant))}
            />
          )}
          <Button
            light
            color="accent"
            title={TLi18n.string(keys.wishlist.edit)}
            style={[styles.pill, styles.edit]}
            titleStyle={styles.pillTitle}
            onPress={goToItem}
          />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, marginTop: 25, marginHorizontal: 15, marginBottom: 30 },
  column: { flex: 1 },
  title: { fontSize: 15, lineHeight: 20 },
  price: { flexWrap: 'wrap' },
  promotions: { padding: 10, backgroundColor: palette.systemBackgroundSecondary },
  promotion: { ...textStyles.common, fontSize: 13, fontStyle: 'normal', lineHeight: 18 },
  option: { ...textStyles.common, fontSize: 14, lineHeight: 21 },
  value: { fontFamily: fonts.ghotamMedium, fontWeight: '500' },
  buttons: { flexDirection: 'row', flexGrow: 1, alignItems: 'flex-end', gap: 8, marginTop: 13 },
  pill: { height: 32, borderRadius: 100, paddingHorizontal: 0 },
  pillTitle: { color: palette.textPrimary, fontFamily: fonts.bebasNeue, fontSize: 13, lineHeight: 16 },
  move: { width: 90, borderWidth: 0, backgroundColor: palette.buttonPrimary },
  moveTitle: { color: palette.textButtonLabelPrimary },
  soldOut: { backgroundColor: palette.buttonInactive },
  soldOutTitle: { color: palette.textSecondary },
  edit: { width: 45, borderColor: palette.buttonPrimary },
});
