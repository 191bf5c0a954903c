const { AppActions, Cellary, React, TLComponents } = globalThis.tessel;

/** A button for something that the app around the page can do. */
globalThis.import = ({ actionName, parameters = [], ...button }) => {
  const ask = Cellary.useActionCreator(AppActions.HostAction);
  return React.createElement(TLComponents.Button, {
    ...button,
    onPress: () => ask({ actionName, parameters }),
  });
};
