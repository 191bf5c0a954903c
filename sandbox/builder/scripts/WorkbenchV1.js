/**
 * Tries out a number of the app's helpers in one component and shows what each gave as a line of
 * text, with a button below that opens the next page in a modal. The helpers come from a shared
 * global object, not from imports. What they give is gathered in one record, whose entries become
 * the lines in the order they are written in.
 */
const { AnalyticsDispatcher, Cellary, React, ReactNative, TLApp, TLComponents, useAppliedTheme } =
  globalThis.tessel;

const { line } = TLApp.CreateWebStyles({
  line: { paddingVertical: 12, borderTopWidth: 1, borderColor: '#DBDBDB' },
});
/**
 * Memoized, so that later renders show the date of the first call.
 */
const getOpening = Cellary.memoize(() => new Date().toLocaleDateString('en-AU'));

/** An app of the older kind, for the names that it gives its tabs. It stands in this one and never starts. */
class Workshop extends TLApp.TLApp {
  /**
   * Does nothing, so that a call to it can't start a second app inside this one.
   */
  async startApp() {}
}

const isSameTool = (one, other) => one.toLowerCase() === other.toLowerCase();

/** What a bundle exports, or that it wasn't let in. */
function useBundle(bundle) {
  // The dots stand until the promise settles. A rejection for any reason ends in the same words.
  const [text, setText] = React.useState('…');
  React.useEffect(() => {
    TLApp.evaluateBundle(bundle).then(setText, () => setText('Not let in'));
  }, [bundle]);
  return text;
}

/** Does one small thing with each tool that no other script here needs. */
globalThis.import = ({ tools, signed, forged, next }) => {
  const store = Cellary.useGlobalStore();
  const { integrations } = TLApp.useServerObservableState(store.state$, store.state);
  const { styles } = useAppliedTheme();
  const look = styles.find(({ name }) => name === 'Text')?.value;
  // The function makes React build one workshop for each mounted component, not one for each
  // render.
  const [workshop] = React.useState(
    () => new Workshop({ screens: {}, env: { engagement: { appId: 'workshop', baseURL: '' } } }),
  );
  TLApp.useServerLayoutEffect('workbench', () => {
    TLApp.lockScroll();
    return TLApp.unlockScroll;
  });

  const { analyticsDispatcher } = TLApp.useRouteData();
  const isCounted = analyticsDispatcher instanceof AnalyticsDispatcher.AnalyticsDispatcher;

  const shop = Cellary.getDefaultedEntity()(integrations.domains.product.instances);
  const hands = Cellary.flattenRecord({ left: Cellary.ok('a hammer'), right: Cellary.ok('a nail') });
  // The id becomes the name of the screen in the modal, and the path is shown on the button.
  const { id: name, path } = TLApp.buildPath({ path: next }, '/demo');
  // Two of these entries call useBundle, which is a hook, so they may not be put behind a
  // condition.
  const lines = {
    Open: `since ${getOpening()}`,
    Tools: Cellary.uniqueWith(tools, isSameTool).join(', '),
    Hands: Cellary.extract(({ left, right }) => `${left} and ${right}`, String)(hands),
    Tab: workshop.defaultIdFromName('bench'),
    Help: useBundle(signed),
    Stranger: useBundle(forged),
    Drawer: TLApp.Injector.has(TLApp.REDUX_STORE_TOKEN) ? 'open' : 'locked',
    Label: TLApp.pathForScreen({}, 7),
    Visitors: isCounted ? 'counted' : 'unknown',
    Shop: shop ? `delivers by ${shop.implementationName}` : 'on its way',
  };
  const openNext = () =>
    new TLApp.Navigator({ componentId: '', tabs: [] }).showModal({
      stack: { children: [{ component: { name } }] },
    });
  return React.createElement(
    React.Fragment,
    null,
    ...Object.entries(lines).map(([title, text]) =>
      React.createElement(ReactNative.Text, { style: [look, line] }, `${title}: ${text}`),
    ),
    React.createElement(TLComponents.Button, {
      title: `Open ${path}`,
      onPress: openNext,
      size: 'large',
      palette: { primary: '#333132', onPrimary: '#FFFFFF' },
      titleStyle: { fontFamily: 'Gotham-Medium', fontSize: 14 },
    }),
  );
};
