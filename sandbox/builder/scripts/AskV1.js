const { AppActions, Cellary, React, TLComponents } = globalThis.tessel;

/** A button for something that the app around the page can do. */
globalThis.import = ({ title, actionName, parameters = [], style }) => {
  const ask = Cellary.useActionCreator(AppActions.HostAction);
  return React.createElement(TLComponents.Button, {
    title,
    style,
    onPress: () => ask({ actionName, parameters }),
  });
};
