/**
 * Makes the type SignatureV1 known to the layout builder as soon as the script runs; the component
 * draws its text below a line in the theme's colour Sand.
 */
const { React, ReactNative, TLComponents, useAppliedTheme } = globalThis.tessel;

/** The line with which every page ends. */
function Signature({ text }) {
  const { colors, styles } = useAppliedTheme();
  const color = colors.find(({ name }) => name === 'Sand')?.value;
  const look = styles.find(({ name }) => name === 'Quiet')?.value;
  const style = { borderTopWidth: 2, borderTopColor: color, margin: 20, paddingVertical: 20 };
  return React.createElement(
    ReactNative.View,
    { style },
    React.createElement(ReactNative.Text, { style: look }, text),
  );
}

// Pages refer to the component by this name, so it has to equal the type in their parts.
TLComponents.LayoutBuilder.registerComponent('SignatureV1', Signature);
