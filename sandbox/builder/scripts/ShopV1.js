/**
 * Fetches the products with the given ids from a data source and draws them as tiles in one row,
 * which share its width equally. Until they arrive, or if they fail, the row is empty.
 */
const { AppActions, Cellary, React, ReactNative, TLApp, TLComponents, useAppliedTheme } = globalThis.tessel;

/** Products side by side, as the shop knows them now. */
globalThis.import = ({ dataSource, products: ids, style }) => {
  const { implementation } = TLApp.useRouteData().dataSources[dataSource];
  const { styles } = useAppliedTheme();
  const open = Cellary.useActionCreator(AppActions.RouterOpen);
  const [products, setProducts] = React.useState([]);
  // Dependencies are compared by identity, so a new array fetches again even if it holds the same
  // ids.
  React.useEffect(() => {
    implementation.fetchProducts(ids).then(setProducts, console.warn);
  }, [implementation, ids]);
  const tiles = products.map((product) =>
    React.createElement(TLComponents.ProductItem, {
      ...product,
      key: product.id,
      style: { flex: 1 },
      titleStyle: styles.find(({ name }) => name === 'Text')?.value,
      hideBrand: true,
      hidePromos: true,
      // Stands after the product's own properties, so nothing in them can replace the press.
      onPress: () => open(`/shop/product/${product.id}`),
    }),
  );
  return React.createElement(ReactNative.View, { style: [{ flexDirection: 'row', gap: 12 }, style] }, tiles);
};
