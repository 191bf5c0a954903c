/*
 * Lets a shopper pick option values until they settle on one variant, which can then go into the
 * bag. useLoaded adds a place for the product and loads it. Each swatch press goes to selectOption
 * of the product domain, and the variant selected there decides the button's title and whether it
 * can be pressed.
 */
import { Button } from '@framework/components/buttons/Button';
import { Swatches } from '@framework/components/swatches/Swatches';
import { useCart } from '@framework/domains/cart';
import { useProduct } from '@framework/domains/product';
import { textStyles } from '@src/theme/styles';
import { Text } from 'react-native';
import { RecordState } from './RecordState';
import { useLoaded } from './use-loaded';

/** A product of which the shopper chooses value by value. What isn't there can be chosen too. */
export function ProductChoice({ productId }: { productId: string }) {
  const products = useProduct().getProductInstance();
  const choice = products?.getProductData(productId);
  const bag = useCart().getCartInstance();
  const load = () => choice?.fetchProduct();
  useLoaded({ record: choice?.product, add: () => products?.addProductData(productId), load });
  // Undefined as long as no variant is selected or no product is there. The button is disabled
  // then, so nothing goes into the bag without a variant.
  const variantId = choice?.selectedVariant?.id;
  return (
    <>
      <RecordState record={choice?.product} loadAgain={load} />
      <Text style={textStyles.common}>{choice?.title}</Text>
      {choice?.options.map(({ id, name, values }) => (
        <Swatches
          key={id}
          label
          title={name}
          items={values.map((value) => ({
            value: value.value,
            name: value.isSelectable ? value.name : `${value.name} (not available)`,
          }))}
          onChangeSwatch={(value) => choice.selectOption(id, value)}
        />
      ))}
      <Button
        title={variantId ? `Add ${variantId} to the bag` : 'Choose colour and size'}
        disabled={!variantId}
        onPress={() => bag?.addCartItem({ productId, variantId })}
      />
    </>
  );
}
