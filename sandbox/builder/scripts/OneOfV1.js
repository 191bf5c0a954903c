/**
 * Draws a line for each text and keeps the chosen text in its state, starting with the first.
 */
const { React, TLComponents } = globalThis.tessel;

/** Rows of which one is chosen. */
globalThis.import = ({ texts, props }) => {
  const [chosen, choose] = React.useState(texts[0]);
  return texts.map((text) =>
    React.createElement(TLComponents.RadioButtonLine, {
      ...props,
      key: text,
      text,
      active: text === chosen,
      // Texts serve as keys and as the choice itself, so they have to differ.
      onPress: () => choose(text),
    }),
  );
};
