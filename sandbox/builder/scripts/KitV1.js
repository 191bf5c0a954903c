const { AppActions, Cellary, React, TLComponents } = globalThis.tessel;

/** Any component of the kit, by its name. In its properties {"open": path} stands for a press that opens the path. */
globalThis.import = ({ component, props, children }) => {
  const open = Cellary.useActionCreator(AppActions.RouterOpen);
  const revive = (value) => {
    if (Array.isArray(value)) return value.map(revive);
    if (typeof value !== 'object' || value === null) return value;
    const entries = Object.entries(value);
    // Stores have opening hours, too.
    if (entries.length === 1 && typeof value.open === 'string') return () => open(value.open);
    return Object.fromEntries(entries.map(([name, one]) => [name, revive(one)]));
  };
  return React.createElement(TLComponents[component], revive(props), children);
};
