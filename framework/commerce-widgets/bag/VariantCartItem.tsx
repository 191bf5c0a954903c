/*
 * Draws a line of the bag with title, picture, price, the options of the bought variant and a
 * stepper. The variant is found first, because both the option rows and the out of stock notice
 * depend on it. The component takes its callbacks and styles out of the props, so the rest, called
 * line, holds the record's own fields, and that is what the wishlist and picture callbacks
 * receive. A new quantity goes to onQtyChange through attemptChange, which logs a failure.
 */
import type { CommerceCartItem } from '@framework/commerce/records';
import { selectedOptionPairs } from '@framework/commerce/selected-options';
import { Price } from '@framework/commerce-widgets/products/Price';
import { Button, type ButtonProps } from '@framework/components/buttons/Button';
import { useEdition } from '@framework/components/edition';
import { forgivingMemo } from '@framework/components/forgiving';
import { pictures } from '@framework/components/pictures';
import { Stepper, type StepperProps } from '@framework/components/steppers/Stepper';
import { palette, weights } from '@framework/components/theme';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { attemptChange } from './attempt-change';
import { LinePicture } from './LinePicture';

/** The fields of a line, and what is beside them. */
export interface VariantCartItemProps extends CommerceCartItem {
  /**
   * Gets the itemId of the line, not its productId.
   */
  onQtyChange?: (itemId: string, quantity: number) => Promise<unknown>;
  /** Without it there is no button for it. */
  onMoveToWishlist?: (line: CommerceCartItem) => void;
  onImagePress?: (line: CommerceCartItem) => void;
  /**
   * Spread after the line's own title and onPress, so either can be replaced here. The titleStyle
   * is merged with the line's own instead.
   */
  wishlistButtonProps?: ButtonProps;
  /**
   * Spread last over the stepper. An onChange given here takes the place of the line's own, and
   * onQtyChange is then not called; a countUpperLimit here replaces the stock as the limit.
   */
  stepperProps?: StepperProps;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  leftColumnStyle?: StyleProp<ViewStyle>;
  rightColumnStyle?: StyleProp<ViewStyle>;
  productImageStyle?: StyleProp<ImageStyle>;
  priceStyle?: StyleProp<TextStyle>;
  salePriceStyle?: StyleProp<TextStyle>;
  originalPriceStyle?: StyleProp<TextStyle>;
  itemDetailLabelStyle?: StyleProp<TextStyle>;
  itemDetailValueStyle?: StyleProp<TextStyle>;
  outOfStockTextStyle?: StyleProp<TextStyle>;
  stepperStyle?: StyleProp<ViewStyle>;
}

/** The most of one product where the shop doesn't tell its stock. */
const MOST = 99;

/** The variant that was bought. Shops that tell it alone call the line by its product. */
function boughtVariant({ productId, variants = [] }: CommerceCartItem, isOrderable?: boolean) {
  // With an orderable line and the single variant tank-s, the answer is tank-s even if productId
  // is tank. With two variants, or a line that isn't orderable, only an id equal to productId
  // counts, and otherwise there is no variant. Without variants the result is undefined either
  // way.
  const [first, ...others] = variants;
  return isOrderable && others.length === 0 ? first : variants.find(({ id }) => id === productId);
}

/** A line of the bag that tells which variant of the product it is. */
export const VariantCartItem = forgivingMemo(function VariantCartItem({
  onQtyChange,
  onMoveToWishlist,
  onImagePress,
  wishlistButtonProps,
  stepperProps,
  style,
  titleStyle,
  leftColumnStyle,
  rightColumnStyle,
  productImageStyle,
  priceStyle,
  salePriceStyle,
  originalPriceStyle,
  itemDetailLabelStyle,
  itemDetailValueStyle,
  outOfStockTextStyle,
  stepperStyle,
  ...line
}: VariantCartItemProps) {
  const { i18n, keys } = useEdition();
  const texts = keys.tessel.cart;
  const { itemId, productId, title, variants, options } = line;
  // An available of false wins over an inventory that says orderable, since ?? passes on only null
  // and undefined. Where neither is told, this stays undefined and counts as not orderable below.
  const isOrderable = line.available ?? line.inventory?.orderable;
  const variant = boughtVariant(line, isOrderable);
  // The SKU row comes first and is there even without a variant. Labels serve as React keys
  // further down, so they have to differ within a line. The notice below needs both a line that
  // isn't orderable and no available variant: an available variant is enough to suppress it.
  const details = [['SKU#', productId], ...selectedOptionPairs(variants, options, variant?.id)];
  return (
    <View style={style}>
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      <View style={styles.columns}>
        <View style={[styles.left, leftColumnStyle]}>
          <LinePicture
            images={line.images}
            title={title}
            onPress={onImagePress && (() => onImagePress(line))}
            style={[styles.picture, productImageStyle]}
          />
          {onMoveToWishlist && (
            <Button
              color="accent"
              title={i18n.string(texts.moveToWishlist)}
              onPress={() => onMoveToWishlist(line)}
              {...wishlistButtonProps}
              titleStyle={[styles.wishlistTitle, wishlistButtonProps?.titleStyle]}
            />
          )}
        </View>
        <View style={[styles.right, rightColumnStyle]}>
          <View>
            <Price
              price={line.price}
              originalPrice={line.originalPrice}
              priceStyle={priceStyle}
              salePriceStyle={salePriceStyle}
              originalPriceStyle={originalPriceStyle}
            />
            {details.map(([label, value]) => (
              <Text key={label} style={styles.detail}>
                <Text style={itemDetailLabelStyle}>{label}</Text>
                {': '}
                <Text style={[weights.medium, itemDetailValueStyle]}>{value}</Text>
              </Text>
            ))}
            {!isOrderable && !variant?.available && (
              <View style={styles.notice}>
                <Image source={pictures.error} style={styles.noticeIcon} />
                <Text style={[styles.noticeText, outOfStockTextStyle]}>{i18n.string(texts.outOfStock)}</Text>
              </View>
            )}
          </View>
          <Stepper
            count={line.quantity}
            countUpperLimit={line.inventory?.stock || MOST}
            stepperStyle={stepperStyle}
            onChange={(quantity) => attemptChange(() => onQtyChange?.(itemId, quantity))}
            {...stepperProps}
          />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  title: { marginBottom: 12, color: palette.onBackground, fontSize: 17, letterSpacing: 0.5, lineHeight: 24 },
  columns: { flexDirection: 'row', gap: 24 },
  left: { minWidth: 135, gap: 7 },
  right: { flex: 1, justifyContent: 'space-between' },
  picture: { width: 132, height: 155 },
  wishlistTitle: { fontSize: 13, fontWeight: '500', letterSpacing: 0.5, lineHeight: 15 },
  detail: { lineHeight: 20 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  noticeIcon: { width: 16, height: 16 },
  noticeText: { color: palette.error, fontSize: 14, fontWeight: '500', letterSpacing: 0.5 },
});
