/**
 * Draws a heading with the number of pieces above a list of products from the kit. A `q` in the
 * address makes it a search for that keyword; without one, or with an empty one, it lists the
 * category of the route. The list fetches through the data source it is given and reports its
 * total back, which fills the heading.
 */
const { AppActions, Cellary, React, ReactNative, TLApp, TLComponents, useAppliedTheme } = globalThis.tessel;

/** The products of the category in the page's address, or those that its `q` finds. */
globalThis.import = ({ dataSource }) => {
  const { implementation } = TLApp.useRouteData().dataSources[dataSource];
  const { categoryId } = TLApp.useRouteParams();
  const { q: keyword } = TLApp.useRouteQuery();
  const { styles } = useAppliedTheme();
  const look = (name) => styles.find((style) => style.name === name)?.value;
  const face = { fontFamily: look('Text')?.fontFamily };
  const open = Cellary.useActionCreator(AppActions.RouterOpen);
  // Undefined until the list has reported; the heading then holds a blank, so that its line is
  // there from the start. A total of 12 for the keyword mat reads 12 pieces for “mat”.
  const [total, setTotal] = React.useState();
  return React.createElement(
    ReactNative.View,
    { style: { flex: 1 } },
    React.createElement(
      ReactNative.Text,
      { role: 'heading', style: [look('Title'), { padding: 20 }] },
      total === undefined ? ' ' : `${total} pieces${keyword ? ` for “${keyword}”` : ''}`,
    ),
    React.createElement(keyword ? TLComponents.ProductIndexSearch : TLComponents.ProductIndex, {
      // Another search begins anew.
      key: keyword,
      commerceDataSource: implementation,
      productQuery: keyword ? { keyword } : { categoryId },
      refinementBlacklist: ['cgid'],
      setTitleTotalItem: setTotal,
      // The list only tells which product was pressed; the address is made here.
      onNavigate: ({ id }) => open(`/shop/product/${id}`),
      modalType: keyword && 'half-screen',
      filterType: keyword ? undefined : 'drilldown',
      mergeSortToFilter: !keyword,
      refineActionBarProps: { filterButtonTextStyle: face, sortButtonTextStyle: face },
      productItemProps: {
        hideBrand: true,
        titleStyle: look('Text'),
        variantTextStyle: face,
        priceStyle: face,
        originalPriceStyle: face,
        reviewCountStyle: face,
        promoStyle: face,
        imageStyle: { width: '100%', aspectRatio: 0.712 },
      },
    }),
  );
};
