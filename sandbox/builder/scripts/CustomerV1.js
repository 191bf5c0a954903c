/**
 * Shows a sign-in form to guests, and to customers their name, the children and a button to sign
 * out. Customer, status and failure are read from the account in the app's store, and commands are
 * dispatched to the same store, whose new state draws the component again. The only state of its
 * own is whether a sign-in was tried, which tells a refused attempt from the first look for a
 * customer.
 */
const { Cellary, React, ReactNative, TLComponents, useAppliedTheme } = globalThis.tessel;

const fields = {
  fieldsTypes: { email: 'email', password: { isMasked: true } },
  fieldsOptions: {
    email: { label: 'Email', error: 'Please enter an email address', autoCapitalize: 'none' },
    password: { label: 'Password' },
  },
};

/** Signs customers in and out by the commands that the app's state brings along. The rest is for those signed in. */
globalThis.import = ({ children }) => {
  const store = Cellary.useGlobalStore();
  const { integrations } = Cellary.useStoreState(store);
  const { styles } = useAppliedTheme();
  const [hasTried, setHasTried] = React.useState(false);
  const customers = Cellary.getDefaultedEntity()(integrations.domains.account.instances);
  const { data = {}, actionCreators } = customers?.account ?? {};
  // Looks the command up by name, so 'fetch', 'login' and 'logout' have to exist among the
  // account's action creators.
  const send = (command, ...args) => store.dispatch(actionCreators[command].create(...args));
  // Runs after every drawing, as it has no list of dependencies. The test for 'idle' keeps it from
  // fetching again once the status has moved on.
  React.useEffect(() => {
    if (data.status === 'idle') send('fetch');
    // What a guest is refused after a sign-out is no news.
    if (data.payload) setHasTried(false);
  });

  const look = styles.find(({ name }) => name === 'Text')?.value;
  const words = (text, props) => React.createElement(ReactNative.Text, { style: look, ...props }, text);
  const button = (title, onPress) =>
    React.createElement(TLComponents.Button, {
      title,
      onPress,
      size: 'large',
      style: { borderRadius: 26 },
      palette: { primary: '#333132', onPrimary: '#FFFFFF' },
      titleStyle: { fontFamily: 'Gotham-Medium', fontSize: 14 },
      loading: data.status === 'loading',
    });
  // Stands below all hooks, which React needs to be called in the same order each time.
  if (!actionCreators) return words('Nobody can sign in here.');
  const { payload: customer, status, failure } = data;
  if (customer) {
    return React.createElement(
      React.Fragment,
      null,
      words(`You are ${customer.firstName} ${customer.lastName}.`),
      children,
      button('Sign out', () => send('logout')),
    );
  }
  // Waits only before the first attempt. During a sign-in the form has to stay, or what was typed
  // would go with it; its button shows the loading instead.
  if (!hasTried && (status === 'idle' || status === 'loading')) return words('One moment …');
  const onSubmit = (values) => {
    setHasTried(true);
    send('login', values);
  };
  return React.createElement(
    React.Fragment,
    null,
    // A guest has no account, which is no news.
    hasTried && status === 'failure' && words(failure, { role: 'alert' }),
    React.createElement(TLComponents.Form, { ...fields, onSubmit }, (submit) => button('Sign in', submit)),
  );
};
