import { useEdition } from '@framework/components/edition';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableWithoutFeedback, View, type ViewStyle } from 'react-native';
import { ProductItemBrand, type ProductItemBrandProps } from './ProductItemBrand';
import { ProductItemButton, type ProductItemButtonProps } from './ProductItemButton';
import { ProductItemImage, type ProductItemImageProps } from './ProductItemImage';
import { ProductItemPrice, type ProductItemPriceProps } from './ProductItemPrice';
import { ProductItemPromos, type ProductItemPromosProps } from './ProductItemPromos';
import { ProductItemReviews, type ProductItemReviewsProps } from './ProductItemReviews';
import { ProductItemSwatches, type ProductItemSwatchesProps } from './ProductItemSwatches';
import { ProductItemTitle, type ProductItemTitleProps } from './ProductItemTitle';
import { ProductItemVariant, type ProductItemVariantProps } from './ProductItemVariant';
import { tileName } from './tile-name';

type Part =
  'Image' | 'VariantText' | 'Swatches' | 'Brand' | 'Title' | 'Price' | 'Reviews' | 'Promos' | 'Button';

/** The fields of a product, so that a record can be spread into its tile, and how its parts are drawn. */
export interface ProductItemProps
  extends ProductItemImageProps,
    ProductItemVariantProps,
    ProductItemSwatchesProps,
    ProductItemBrandProps,
    ProductItemTitleProps,
    ProductItemPriceProps,
    Omit<ProductItemReviewsProps, 'showReviewCount'>,
    ProductItemPromosProps,
    Omit<ProductItemButtonProps, 'buttonProps'>,
    Partial<Record<`hide${Part}`, boolean>> {
  /** "horizontal" puts the picture beside the texts; anything else, above them. */
  orientation?: string;
  onPress?: () => void;
  /** Over what the tile tells its button. */
  buttonProps?: ProductItemButtonProps;
  /** Stands below the texts. */
  extraElement?: ReactNode;
  style?: StyleProp<ViewStyle>;
  outerContainerStyle?: StyleProp<ViewStyle>;
  /** Of the view with the picture and the texts. */
  innerContainerStyle?: StyleProp<ViewStyle>;
  /** Of the column with the texts. */
  contentStyle?: StyleProp<ViewStyle>;
}

/** A product in a listing. Listings have hundreds: the tile has few views and draws again only when told anew. */
export const ProductItem = memo(function ProductItem(props: ProductItemProps) {
  const { tileContainerStyles } = useEdition();
  const isRow = props.orientation === 'horizontal';
  const { swatchItems, renderSwatches, extraElement, buttonText, renderButton } = props;
  const mayHoldControls = [swatchItems, renderSwatches, extraElement, buttonText, renderButton].some(Boolean);
  const picture = (
    <>
      {!props.hideImage && <ProductItemImage {...props} />}
      {!props.hideVariantText && <ProductItemVariant {...props} />}
    </>
  );
  return (
    <TouchableWithoutFeedback
      // A tile that is one element for a screen reader would hide the controls in it.
      accessible={!mayHoldControls}
      accessibilityRole={props.onPress && 'link'}
      {...tileName(props.title, !props.hideTitle)}
      focusable={Boolean(props.onPress)}
      onPress={props.onPress}
    >
      <View style={[props.style, tileContainerStyles && props.outerContainerStyle]}>
        <View
          style={[
            isRow && ProductItemStyles.horizontalListContainer,
            tileContainerStyles && props.innerContainerStyle,
          ]}
        >
          {isRow ? <View style={ProductItemStyles.horizontalLeft}>{picture}</View> : picture}
          <View style={[isRow && ProductItemStyles.horizontalRight, props.contentStyle]}>
            {!props.hideSwatches && <ProductItemSwatches {...props} />}
            {!props.hideBrand && <ProductItemBrand {...props} />}
            {!props.hideTitle && <ProductItemTitle {...props} />}
            {!props.hidePrice && <ProductItemPrice {...props} />}
            {!props.hideReviews && <ProductItemReviews {...props} />}
            {!props.hidePromos && <ProductItemPromos {...props} />}
            {extraElement}
          </View>
        </View>
        {!props.hideButton && (
          // Keeps the button at its own height in a tile that is as high as its neighbour.
          <View>
            <ProductItemButton {...props} buttonProps={undefined} {...props.buttonProps} />
          </View>
        )}
      </View>
    </TouchableWithoutFeedback>
  );
});

export const ProductItemStyles = StyleSheet.create({
  horizontalListContainer: { flexDirection: 'row' },
  horizontalLeft: { width: 100 },
  horizontalRight: { flex: 1, marginLeft: 10 },
  label: { marginTop: 10 },
});
