/*
 * Draws one line of the bag: picture on the left, details, quantity and remove button on the
 * right. It keeps no state: the quantity comes from the props, and presses go to updateQty or
 * removeItem of the owner, who must pass a new quantity before another number is shown. Those
 * calls run through attemptChange, so a failed one is logged and leaves the line as it was. The
 * owner may replace parts with render functions, which get the whole props and both callbacks.
 */
import type { CommerceCartItem } from '@framework/commerce/records';
import { TextButton } from '@framework/commerce-widgets/TextButton';
import { useEdition } from '@framework/components/edition';
import { Stepper } from '@framework/components/steppers/Stepper';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { attemptChange } from './attempt-change';
import { CartItemDetails } from './CartItemDetails';
import { LinePicture } from './LinePicture';

type UpdateQty = (line: CartItemProps, quantity: number) => Promise<unknown>;
type RemoveItem = (line: CartItemProps) => Promise<unknown>;
type RenderPart = (line: CartItemProps, updateQty: UpdateQty, removeItem: RemoveItem) => ReactNode;

/** The fields of a line, what its owner does with it, and how its parts are drawn. */
export interface CartItemProps extends CommerceCartItem {
  updateQty: UpdateQty;
  removeItem: RemoveItem;
  onImagePress?: (line: CartItemProps) => void;
  imageWidth?: number;
  imageHeight?: number;
  /** Where one of these two gives nothing, the line draws its own. */
  renderDetails?: RenderPart;
  renderStepper?: RenderPart;
  /**
   * Where this one is given, its result stands even if it is nothing, so an owner can hide the
   * button by returning null.
   */
  renderRemoveButton?: RenderPart;
  /** Stands below quantity and remove button. */
  renderPromo?: RenderPart;
  style?: StyleProp<ViewStyle>;
  leftColumnStyle?: StyleProp<ViewStyle>;
  rightColumnStyle?: StyleProp<ViewStyle>;
  quantityRowStyle?: StyleProp<ViewStyle>;
  stepperStyle?: StyleProp<ViewStyle>;
  removeButtonStyle?: StyleProp<ViewStyle>;
  removeButtonTextStyle?: StyleProp<TextStyle>;
}

/** A line of the bag. Its owner changes the bag, and draws it again with what has become of that. */
export const CartItem = memo(function CartItem(line: CartItemProps) {
  const { i18n, keys } = useEdition();
  const { quantity, updateQty, removeItem, onImagePress, imageWidth = 100, imageHeight = 100 } = line;
  // Gives undefined without a render function, which lets the caller fall back with || to the
  // line's own part.
  const draw = (render?: RenderPart) => render?.(line, updateQty, removeItem);
  const change = (next: number) => attemptChange(() => updateQty(line, next));

  // Each press counts from the quantity in the props, so two presses before the owner draws again
  // ask for the same number. At 1, a decrease asks updateQty for 0 and does not call removeItem;
  // at 0 it asks for 0 again.
  const stepper = (
    <Stepper
      count={quantity}
      stepperStyle={line.stepperStyle}
      onIncreaseButtonPress={() => change(quantity + 1)}
      onDecreaseButtonPress={() => change(Math.max(quantity - 1, 0))}
    />
  );
  const removeButton = (
    <TextButton
      label={i18n.string(keys.tessel.cart.actions.remove.actionBtn)}
      onPress={() => attemptChange(() => removeItem(line))}
      style={line.removeButtonStyle}
      textStyle={line.removeButtonTextStyle}
    />
  );
  return (
    <View style={[styles.line, line.style]}>
      <LinePicture
        images={line.images}
        title={line.title}
        onPress={onImagePress && (() => onImagePress(line))}
        style={{ width: imageWidth, height: imageHeight }}
        containerStyle={line.leftColumnStyle}
      />
      <View style={[styles.rightColumn, line.rightColumnStyle]}>
        {draw(line.renderDetails) || (
          <CartItemDetails
            itemText={line.itemText}
            productId={line.productId}
            price={line.price}
            totalPrice={line.totalPrice}
          />
        )}
        <View style={[styles.quantityRow, line.quantityRowStyle]}>
          {draw(line.renderStepper) || stepper}
          {line.renderRemoveButton ? draw(line.renderRemoveButton) : removeButton}
        </View>
        {draw(line.renderPromo)}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10 },
  rightColumn: { flex: 1 },
  quantityRow: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 10 },
});
