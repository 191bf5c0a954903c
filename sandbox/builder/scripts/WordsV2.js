/**
 * Draws one text in the current theme: the look is found by its name, a Rose line is laid on its
 * left, and the caller's style comes last, so that it wins.
 */
const { React, ReactNative, useAppliedTheme } = globalThis.tessel;

/** The same text with a line at its side. */
globalThis.import = ({ text, look, isHeading, style }) => {
  const { colors, styles } = useAppliedTheme();
  const themed = styles.find(({ name }) => name === look)?.value;
  const borderLeftColor = colors.find(({ name }) => name === 'Rose')?.value;
  return React.createElement(
    ReactNative.Text,
    {
      role: isHeading ? 'heading' : undefined,
      style: [themed, { borderLeftWidth: 3, borderLeftColor, paddingLeft: 14 }, style],
    },
    text,
  );
};
