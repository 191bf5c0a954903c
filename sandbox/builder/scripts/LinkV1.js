const { AppActions, Cellary, React, TLComponents } = globalThis.tessel;

/** Whatever is in it opens another page. */
globalThis.import = ({ href, style, children }) => {
  const open = Cellary.useActionCreator(AppActions.RouterOpen);
  return React.createElement(
    TLComponents.TouchableOpacityLink,
    { href, style, onPress: () => open(href) },
    children,
  );
};
