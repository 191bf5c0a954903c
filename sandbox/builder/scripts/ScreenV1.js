/**
 * Fetches the components of the page with the given id and returns them as its own content; until
 * they arrive, or if they fail, it draws nothing.
 */
const { React, TLApp } = globalThis.tessel;

/** Another page inside this one. */
globalThis.import = ({ layoutDataSource: { selectedSource, fixedID } }) => {
  const { implementation } = TLApp.useRouteData().dataSources[selectedSource];
  const [content, setContent] = React.useState(null);
  React.useEffect(() => {
    implementation.fetchComponents(fixedID).then(setContent, console.warn);
  }, [implementation, fixedID]);
  return content;
};
