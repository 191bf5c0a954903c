import type { CommerceProduct } from '@framework/commerce/records';
import { ProductItem } from '@framework/commerce-widgets/products/ProductItem';
import { RestingView } from '@platform/navigation';
import { isAndroid } from '@src/common/platform-flags';
import { filterAvailable, getVariationByColor } from '@src/common/products';
import { assetsImages, textStyles } from '@src/theme';
import { ColorSwatchesInner } from '@src/widgets/products/ColorSwatchesInner';
import { isOwnColorSoldOut } from '@src/widgets/products/choice';
import { OutOfStockAlert } from '@src/widgets/products/OutOfStockAlert';
import { Price } from '@src/widgets/products/Price';
import { useFetchProduct } from '@src/widgets/products/use-fetch-product';
import { ReviewIndicator } from '@src/widgets/reviews/ReviewIndicator';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

/** Draws a control of a card: for the product in the colour that the card shows, and the item it was made of. */
type DrawControl = (product: CommerceProduct, item: CommerceProduct) => ReactNode;

export interface CardProps {
  /** Stands over the picture. */
  renderHeart?: DrawControl;
  /** Stands below the texts. */
  renderButton?: DrawControl;
  hideReviews?: boolean;
  /** Says when the colour that the card shows is sold out. */
  showStockAlert?: boolean;
}

interface ProductCarouselItemProps extends CardProps {
  item: CommerceProduct;
  /** Has the shelf for itself, which puts it in the middle. */
  isAlone: boolean;
  /** Takes the whole width of it. */
  isWide: boolean;
  /** Given the product in the colour that the card shows, and the item. */
  onPress: (product: CommerceProduct, item: CommerceProduct) => void;
}

/** A card of a shelf. The colours of its product come a moment after what the shelf knows of it. */
export function ProductCarouselItem({
  item,
  isAlone,
  isWide,
  onPress,
  renderHeart,
  renderButton,
  hideReviews = false,
  showStockAlert = false,
}: ProductCarouselItemProps) {
  // The rows of a wishlist have ids of their own.
  const known = { ...item, id: item.handle ?? item.id };
  const { product, colorOptions, selectedOptions, handleChangeOption } = useFetchProduct({
    id: known.id,
    known,
  });
  const shown = getVariationByColor(product, selectedOptions.color?.value) ?? known;
  const { title, images, price, originalPrice, rangePrice, promotions = [], review } = shown;
  const uri = images?.find((image) => image.uri)?.uri;
  const open = () => onPress(shown, item);

  return (
    <RestingView style={[!isAlone && styles.besideOthers, isWide && styles.wide]}>
      <ProductItem
        title={title}
        titleStyle={styles.title}
        onPress={open}
        renderImage={() => (
          <Image
            source={uri ? { uri } : assetsImages.imagePlaceholder}
            style={[styles.picture, isWide && styles.highPicture]}
          />
        )}
        renderSwatches={() => (
          <View style={styles.swatches}>
            {colorOptions && product?.variations && (
              <ColorSwatchesInner
                data={filterAvailable(colorOptions.values) ?? []}
                selectedColor={selectedOptions.color?.value}
                colorPress={handleChangeOption(colorOptions)}
                swatchLimit={2}
                onClickPlus={open}
                buttonSizes={styles.swatch}
              />
            )}
          </View>
        )}
        renderPrice={() => (
          <Price
            price={price}
            originalPrice={originalPrice}
            rangePrice={rangePrice}
            withCurrency
            salesFromPromo={promotions.length > 0}
            style={styles.price}
          />
        )}
        hideReviews={hideReviews}
        renderReviews={() => (
          <View style={styles.reviews}>
            {review?.summary && (
              <ReviewIndicator
                value={review.summary.averageRating}
                count={review.summary.reviewCount}
                itemSize={14}
                gap={4}
                emptyStar
              />
            )}
          </View>
        )}
      />
      {renderButton?.(shown, item)}
      {showStockAlert && <OutOfStockAlert hidden={!isOwnColorSoldOut(shown)} />}
      {renderHeart && <View style={styles.heart}>{renderHeart(shown, item)}</View>}
    </RestingView>
  );
}

const styles = StyleSheet.create({
  // It reaches into the room that the next one leaves at its start: there are 11 between them.
  besideOthers: { marginLeft: 20, marginRight: -9 },
  wide: { marginHorizontal: 20 },
  heart: { position: 'absolute', top: 0, right: isAndroid ? 10 : 0 },
  picture: { width: '100%', height: 250 },
  highPicture: { height: 421 },
  // Of a fixed height, as are the title and the rating: prices and buttons stand in line from card to card.
  swatches: { height: 34, marginTop: 8 },
  swatch: { width: 24, height: 24 },
  title: { ...textStyles.common, height: 55, marginTop: 10, marginBottom: 0, fontSize: 15, lineHeight: 18 },
  price: { flexWrap: 'wrap' },
  reviews: { height: 22, justifyContent: 'center' },
});
