import type { CommerceProduct } from '@framework/commerce/records';
import { AddToCart } from '@framework/commerce-widgets/bag/AddToCart';
import { CartCount } from '@framework/commerce-widgets/bag/CartCount';
import { CartItem } from '@framework/commerce-widgets/bag/CartItem';
import { CartItemGhost } from '@framework/commerce-widgets/bag/CartItemGhost';
import { VariantCartItem } from '@framework/commerce-widgets/bag/VariantCartItem';
import { alert } from '@platform/alert';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Exhibits, picture, prices } from './samples';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
});

const values = (...names: string[]) => names.map((name) => ({ name, value: name }));

const dress: CommerceProduct = {
  id: 'dress',
  title: 'Linen Midi Dress',
  options: [
    {
      id: 'color',
      name: 'Colour',
      values: [
        { name: 'Navy', value: 'Navy', swatch: '#1f2a44' },
        { name: 'Rose', value: 'Rose', swatch: '#e9a08e' },
      ],
    },
    { id: 'size', name: 'Size', values: values('8', '10') },
  ],
  variants: ['Navy 8', 'Navy 10', 'Rose 10'].map((id) => {
    const [color = '', size = ''] = id.split(' ');
    return {
      id,
      available: id !== 'Rose 10',
      optionValues: [
        { name: 'color', value: color },
        { name: 'size', value: size },
      ],
    };
  }),
};

const shop = {
  addToCart: async (id: string, quantity?: number) => {
    alert(`${quantity} × ${id}`);
    return { id: 'bag', items: [] };
  },
};

const line = {
  itemId: 'line',
  productId: 'Navy 8',
  title: dress.title,
  handle: dress.id,
  itemText: dress.title,
  images: [{ uri: picture }],
  options: dress.options,
  variants: dress.variants,
  price: prices.reduced,
  originalPrice: prices.full,
};

const askForOpening = () => alert(dress.title);

function PlainLine() {
  const [quantity, setQuantity] = useState(1);
  return (
    <CartItem
      {...line}
      quantity={quantity}
      updateQty={async (_, next) => setQuantity(next)}
      removeItem={async () => setQuantity(0)}
      onImagePress={askForOpening}
    />
  );
}

function VariantLine({ productId = line.productId }) {
  const [quantity, setQuantity] = useState(1);
  return (
    <VariantCartItem
      {...line}
      productId={productId}
      quantity={quantity}
      inventory={{ stock: 3 }}
      onQtyChange={async (_, next) => setQuantity(next)}
      onMoveToWishlist={askForOpening}
      onImagePress={askForOpening}
    />
  );
}

export const bagWidgets: Exhibits = {
  AddToCart: {
    'of a dress that isn’t there in each colour and size': (
      <AddToCart
        product={dress}
        commerceDataSource={shop}
        onAddToCart={(request) => request.catch(({ message }) => alert(message))}
      />
    ),
  },
  CartCount: {
    'its badge in five places': (
      <View style={styles.row}>
        {(['center', 'topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const).map((place, index) => (
          <CartCount key={place} count={index + 8} textPosition={place} />
        ))}
      </View>
    ),
    empty: <CartCount count={0} />,
  },
  CartItem: { 'with its own details': <PlainLine /> },
  VariantCartItem: {
    'three in stock': <VariantLine />,
    'sold out': <VariantLine productId="Rose 10" />,
  },
  CartItemGhost: { 'of a line': <CartItemGhost /> },
};
