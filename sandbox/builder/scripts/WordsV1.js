const { React, ReactNative, useAppliedTheme } = globalThis.tessel;

/** A text in one of the styles that the editors have set for the app. */
globalThis.import = ({ text, look, isHeading, style }) => {
  const { styles } = useAppliedTheme();
  const themed = styles.find(({ name }) => name === look)?.value;
  return React.createElement(
    ReactNative.Text,
    { role: isHeading ? 'heading' : undefined, style: [themed, style] },
    text,
  );
};
