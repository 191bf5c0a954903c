const { React, TLComponents } = globalThis.tessel;

/** A control of the kit that keeps its value: `value` is the name of what shows it, `onChange` of what tells a new one. */
globalThis.import = ({ component, value, start, onChange, props }) => {
  const [kept, keep] = React.useState(start);
  return React.createElement(TLComponents[component], {
    ...props,
    [value]: kept,
    [onChange]: (next) => keep(next),
  });
};
