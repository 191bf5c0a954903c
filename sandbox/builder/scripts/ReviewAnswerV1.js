/**
 * Reads the first review in the app's store and shows its failure or the given thanks, depending
 * on the status of its sending. With no review, or any other status, it draws nothing.
 */
const { Cellary, React, ReactNative, useAppliedTheme } = globalThis.tessel;

/** What has become of the last review that was sent. */
globalThis.import = ({ thanks }) => {
  const { integrations } = Cellary.useStoreState(Cellary.useGlobalStore());
  const { styles } = useAppliedTheme();
  const { ids = [], entities = {} } = integrations?.domains.review?.instances ?? {};
  const { status, failure } = entities[ids[0]]?.submitReviewData ?? {};
  const { text, role } =
    {
      failure: { text: failure, role: 'alert' },
      success: { text: thanks, role: 'status' },
    }[status] ?? {};
  const style = styles.find(({ name }) => name === 'Text')?.value;
  return text ? React.createElement(ReactNative.Text, { role, style }, text) : null;
};
