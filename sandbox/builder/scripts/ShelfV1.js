/**
 * Lists a category's products out of the app's store, with a line on how many are shown and a
 * button for more. It keeps no state itself: an effect first adds a listing for the category, then
 * asks for its first page, and each change in the store draws it again. The commands for both
 * steps come from the store, too.
 */
const { AppActions, Cellary, React, ReactNative, TLComponents, useAppliedTheme } = globalThis.tessel;

/**
 * Size of a page, both for the request and for working out which page comes next.
 */
const limit = 24;

/**
 * The order matters: a failure is told even if products are there, and an empty shelf counts as
 * empty only after a success. With 24 of 60 products it says 24 of 60.
 */
function describe(status, shown, total) {
  if (status === 'failure') return 'Our shelves can’t be reached at the moment.';
  if (total > 0) return `${shown} of ${total}`;
  return status === 'success' ? 'There are no products here.' : 'One moment …';
}

/** The products of a category as the app's commerce domains know them. The state brings the commands along. */
globalThis.import = ({ categoryId }) => {
  const store = Cellary.useGlobalStore();
  const { integrations } = Cellary.useStoreState(store);
  const open = Cellary.useActionCreator(AppActions.RouterOpen);
  const { styles } = useAppliedTheme();
  const look = styles.find(({ name }) => name === 'Text')?.value;
  const { ids = [], entities = {} } = integrations?.domains.search?.instances ?? {};
  const search = entities[ids[0]];
  const listing = search?.productIndices.entities[categoryId];
  const { status, payload } = listing?.productIndex ?? {};
  const { products = [], total = 0 } = payload ?? {};
  // Takes the command from the listing, so it can be called only once the listing exists.
  const fetchPage = (page) => {
    const { fetchProductIndex } = listing.actionCreators;
    store.dispatch(fetchProductIndex.create({ id: categoryId, pageData: { limit, page } }));
  };
  // Runs after every drawing and takes one step at a time: no listing yet, add one; listing idle,
  // fetch page 1. With any other status it does nothing, which ends the chain.
  React.useEffect(() => {
    if (search && !listing) store.dispatch(search.actionCreators.addProductIndexData.create(categoryId));
    else if (status === 'idle') fetchPage(1);
  });
  const tiles = products.map((product) =>
    React.createElement(TLComponents.ProductItem, {
      ...product,
      key: product.id,
      style: { width: '48%' },
      titleStyle: look,
      hideBrand: true,
      hidePromos: true,
      onPress: () => open(`/shop/product/${product.id}`),
    }),
  );
  return React.createElement(
    ReactNative.View,
    { style: { padding: 20, gap: 20 } },
    React.createElement(ReactNative.Text, { style: look }, describe(status, products.length, total)),
    React.createElement(
      ReactNative.View,
      { style: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20 } },
      tiles,
    ),
    products.length < total &&
      React.createElement(TLComponents.Button, {
        title: 'Show more',
        loading: status === 'loading-more',
        // With 24 products loaded this asks for page 2, with 48 for page 3.
        onPress: () => fetchPage(Math.ceil(products.length / limit) + 1),
      }),
  );
};
