/**
 * Draws a button that posts the name of a set to the sandbox's settings and changes its title once
 * that has succeeded.
 */
const { React, TLApp, TLComponents, useAppliedTheme } = globalThis.tessel;

/** Publishes a further set of pages, as an editor would while the app is open. */
globalThis.import = ({ set, style }) => {
  const { colors, styles } = useAppliedTheme();
  const api = TLApp.useAPI();
  const [isDone, setDone] = React.useState(false);
  // A failure is only logged: the button keeps its first title and can be pressed again.
  const publish = () =>
    api.post('/_sandbox/settings', { published: [set] }).then(() => setDone(true), console.warn);
  return React.createElement(TLComponents.Button, {
    title: `${isDone ? 'Published' : 'Publish'} “${set}”`,
    size: 'large',
    light: !isDone,
    palette: { ...TLComponents.palette, primary: colors.find(({ name }) => name === 'Ink')?.value },
    titleStyle: { fontFamily: styles.find(({ name }) => name === 'Title')?.value.fontFamily },
    style,
    onPress: publish,
  });
};
