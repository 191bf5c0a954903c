/**
 * Draws a product with its price and choices, and below it the bag that it can be put into. Both
 * come from the shop's data source when the component appears, and each is drawn as soon as it is
 * there. Later changes to the bag, from the buy button or from a line, all run through follow,
 * which takes over the bag that the shop returns. The bag on screen is thus the shop's answer and
 * is not calculated here.
 */
const { React, ReactNative, TLApp, TLComponents, native, useAppliedTheme } = globalThis.tessel;
const { View, Text } = ReactNative;
const { AddToCart, CartCount, CartItem, CartItemGhost, Price, VariantCartItem } = TLComponents;
const { createElement, useEffect, useState } = React;

/** The product without the values that none of its variants has: another colour is another product. */
function limitOptions({ options = [], variants = [], ...product }) {
  // An option's id is what variants call the name of a value. If a colour lists red and blue, but
  // the variants have only red, then blue is dropped.
  const isOffered = (name, value) =>
    variants.some(({ optionValues }) => optionValues.some((one) => one.name === name && one.value === value));
  const offered = options.map(({ id, values, ...option }) => ({
    ...option,
    id,
    values: values.filter(({ value }) => isOffered(id, value)),
  }));
  return { ...product, variants, options: offered };
}

/** The product that the page's address names, and the bag that it goes into. */
globalThis.import = ({ dataSource, failure }) => {
  const { implementation: shop } = TLApp.useRouteData().dataSources[dataSource];
  const { productId } = TLApp.useRouteParams();
  const { colors, styles } = useAppliedTheme();
  const look = (name) => styles.find((style) => style.name === name)?.value;
  const face = { fontFamily: look('Text')?.fontFamily };
  const palette = { ...TLComponents.palette, primary: colors.find(({ name }) => name === 'Ink')?.value };
  const [product, setProduct] = useState();
  const [bag, setBag] = useState();
  const [notice, setNotice] = useState('');
  // The two requests are independent: if the product fails, the bag still appears, and the other
  // way round. A failure is only logged, so the product stays away or the bag keeps its ghost.
  useEffect(() => {
    shop.fetchProduct(productId).then((found) => setProduct(limitOptions(found)), console.warn);
    shop.fetchCart().then(setBag, console.warn);
  }, [shop, productId]);

  // Takes the promise of a bag, not a function, so the request is already under way when the old
  // notice is cleared. If it fails, the bag stays as it was and the notice tells of it.
  const follow = async (change) => {
    setNotice('');
    try {
      setBag(await change);
    } catch {
      setNotice(failure);
    }
  };
  // A quantity of 0 or less takes the line out instead of updating it.
  const changeQty = (itemId, quantity) =>
    follow(quantity > 0 ? shop.updateCartItemQty(itemId, quantity) : shop.removeCartItem(itemId));

  // Returns a list of elements, hence the keys. An empty notice draws nothing.
  const drawProduct = ({ title, images = [], price, originalPrice }) => [
    createElement(native.FastImage, {
      key: 'picture',
      source: images[0],
      accessibilityLabel: images[0]?.alt,
      style: { aspectRatio: 0.9 },
    }),
    createElement(Text, { key: 'title', role: 'heading', style: look('Headline') }, title),
    createElement(Price, { key: 'price', price, originalPrice, priceStyle: look('Title') }),
    createElement(AddToCart, {
      key: 'buy',
      product,
      commerceDataSource: shop,
      onAddToCart: follow,
      swatchesStyle: { gap: 8 },
      swatchesProps: { textStyle: face },
      stepperProps: { qtyStyle: face },
      buttonProps: { palette, size: 'large', titleStyle: face },
    }),
    notice && createElement(Text, { key: 'notice', role: 'alert', style: look('Text') }, notice),
  ];
  // Lines that hold a variant of the product on this page are drawn as variants, others as plain
  // items. Until the product has loaded, all lines are plain ones.
  const drawLine = (line) =>
    product?.variants.some(({ id }) => id === line.productId)
      ? createElement(VariantCartItem, {
          key: line.itemId,
          ...line,
          onQtyChange: changeQty,
          titleStyle: face,
          priceStyle: face,
          itemDetailLabelStyle: face,
          itemDetailValueStyle: face,
          stepperProps: { qtyStyle: face },
        })
      : createElement(CartItem, {
          key: line.itemId,
          ...line,
          // CartItem hands over the whole line where VariantCartItem hands over its id, so both
          // are brought to the form that changeQty takes.
          updateQty: ({ itemId }, quantity) => changeQty(itemId, quantity),
          // A quantity of 0 leads changeQty to the removal.
          removeItem: ({ itemId }) => changeQty(itemId, 0),
        });
  return createElement(
    View,
    { style: { padding: 20, gap: 16 } },
    product && drawProduct(product),
    createElement(
      View,
      { style: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 24 } },
      createElement(Text, { role: 'heading', style: look('Title') }, 'Your bag'),
      createElement(CartCount, { count: bag?.itemCount, textPosition: 'topRight' }),
    ),
    bag ? bag.items.map(drawLine) : createElement(CartItemGhost),
  );
};
