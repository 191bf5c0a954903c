import { bagTurnsOf } from '@framework/commerce/bag-turns';
import type { CommerceDataSource } from '@framework/commerce/data-source';
import type {
  CommerceCart,
  CommerceOptionValue,
  CommerceProduct,
  CommerceVariant,
} from '@framework/commerce/records';
import { variantWith } from '@framework/commerce/selected-options';
import { Button, type ButtonProps } from '@framework/components/buttons/Button';
import { useEdition } from '@framework/components/edition';
import { forgivingMemo } from '@framework/components/forgiving';
import { Stepper, type StepperProps } from '@framework/components/steppers/Stepper';
import type { SwatchItem } from '@framework/components/swatches/Swatch';
import { Swatches } from '@framework/components/swatches/Swatches';
import { useWarning } from '@framework/components/use-warning';
import { type ComponentProps, type ReactNode, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { attemptChange } from './attempt-change';

interface AddToCartProps {
  product?: Pick<CommerceProduct, 'id' | 'options' | 'variants'>;
  /** Chosen at first, in place of the first variant, and whenever it changes. */
  defaultVariantId?: string;
  commerceDataSource: Pick<CommerceDataSource, 'addToCart'>;
  /** Is given every request, and owes the shopper a word about how it ends. */
  onAddToCart?: (request: Promise<CommerceCart>) => void;
  /** Without a variant, nothing comes in what is chosen. */
  onChangeOption?: (optionId: string, value: string, variant?: CommerceVariant) => void;
  renderStepper?: (changeQty: (quantity: number) => void) => ReactNode;
  stepperProps?: StepperProps;
  renderButton?: (addToCart: () => void) => ReactNode;
  buttonProps?: ButtonProps;
  swatchesProps?: Partial<ComponentProps<typeof Swatches>>;
  style?: StyleProp<ViewStyle>;
  /** Of the view around all options. */
  swatchesStyle?: StyleProp<ViewStyle>;
  /** Of the row with quantity and button. */
  actionBarStyle?: StyleProp<ViewStyle>;
  stepperStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** Where one picture stands for several values, as that of a colour does for its sizes, all are told by their names. */
function swatchesOf(values: readonly CommerceOptionValue[]): readonly SwatchItem[] {
  const pictures = values.flatMap(({ swatch }) => (typeof swatch === 'object' ? [swatch?.uri] : []));
  const isClear = new Set(pictures).size === pictures.length;
  return isClear ? values : values.map(({ swatch: _, ...value }) => value);
}

function ProductForm({
  product,
  defaultVariantId,
  commerceDataSource,
  onAddToCart,
  onChangeOption,
  renderStepper,
  stepperProps,
  renderButton,
  buttonProps,
  swatchesProps,
  style,
  swatchesStyle,
  actionBarStyle,
  stepperStyle,
  buttonStyle,
}: AddToCartProps & Required<Pick<AddToCartProps, 'product'>>) {
  const { i18n, keys } = useEdition();
  const { id, options, variants } = product;
  const texts = keys.tessel.cart;
  const [quantity, setQuantity] = useState(1);
  /** Absent until the shopper chooses something. */
  const [chosen, setChosen] = useState<CommerceVariant['optionValues']>();
  const [followedId, setFollowedId] = useState(defaultVariantId);
  const suggest = (variantId?: string) =>
    variantId ? variants?.find((one) => one.id === variantId) : variants?.[0];
  // One that the product doesn't have changes nothing.
  if (defaultVariantId !== followedId && suggest(defaultVariantId)) {
    setFollowedId(defaultVariantId);
    setChosen(undefined);
  }
  const suggested = suggest(followedId);
  const variant = chosen ? variantWith(variants, chosen) : suggested;
  const optionValues = chosen ?? suggested?.optionValues ?? [];

  const choices = useMemo(
    () => options?.map((option) => ({ ...option, values: swatchesOf(option.values ?? []) })),
    [options],
  );
  const updateOption = (optionId: string, value: string) => {
    const others = optionValues.filter(({ name }) => name !== optionId);
    const next = [...others, { name: optionId, value }];
    setChosen(next);
    onChangeOption?.(optionId, value, variantWith(variants, next));
  };

  const send = async () => {
    // What comes in one form only is ordered by its own id.
    const variantId = variant?.id ?? (variants || chosen ? '' : id);
    if (!quantity || !variantId) throw new Error(i18n.string(texts.error));
    return bagTurnsOf(commerceDataSource).run(() =>
      commerceDataSource.addToCart(variantId, quantity, product),
    );
  };
  const addToCart = () => {
    if (onAddToCart) onAddToCart(send());
    else void attemptChange(send);
  };

  return (
    <View style={style}>
      {choices && (
        <View style={swatchesStyle}>
          {choices.map(({ id: optionId, name, values }) => (
            <View key={optionId} role="group" aria-label={name}>
              <Swatches
                title={name}
                items={values}
                defaultValue={optionValues.find((one) => one.name === optionId)?.value}
                onChangeSwatch={(value) => updateOption(optionId, value)}
                {...swatchesProps}
              />
            </View>
          ))}
        </View>
      )}
      <View style={[styles.actions, actionBarStyle]}>
        <View style={[styles.half, stepperStyle]}>
          {renderStepper ? (
            renderStepper(setQuantity)
          ) : (
            <Stepper
              count={quantity}
              {...stepperProps}
              onChange={(count) => {
                setQuantity(count);
                stepperProps?.onChange?.(count);
              }}
            />
          )}
        </View>
        <View style={[styles.half, buttonStyle]}>
          {renderButton ? (
            renderButton(addToCart)
          ) : (
            <Button title={i18n.string(texts.actions.add.actionBtn)} onPress={addToCart} {...buttonProps} />
          )}
        </View>
      </View>
    </View>
  );
}

/** All that it takes to buy a product: its options, the quantity and the way into the bag. */
export const AddToCart = forgivingMemo(function AddToCart({ product, ...props }: AddToCartProps) {
  useWarning(!product && 'AddToCart: product is required');
  // What was chosen of one product says nothing about the next.
  return product && <ProductForm key={product.id} product={product} {...props} />;
});

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 10 },
  half: { flex: 1 },
});
