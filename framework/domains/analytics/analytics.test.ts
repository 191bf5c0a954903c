/*
 * Drives the facade against a started store and checks two ends: the calls that reach the mocked
 * source, and the outcome kept in the instance's state.
 */
import { domainsLens, follow, startDomains } from '@framework/domains/in-tests';
import { waitFor } from '@testing-library/react-native';
import { makeAnalyticsFacade } from './facade';

const domains = startDomains();
const facadeOf = makeAnalyticsFacade({ lens: domainsLens.extendWithPath('analytics') });

test('each kind of event reaches what counts it, and a failure is kept', async () => {
  const { store, analytics } = await domains.openStore();
  const events = follow(facadeOf(store));
  const outcome = () =>
    Object.values(store.state.integrations.domains.analytics.instances.entities)[0]?.analyticsEvent;
  // Taken once, since the commands hold nothing that changes; `outcome` reads the store afresh.
  const api = events().getAnalyticsInstance();

  api?.dispatchAnalyticsClickEvent();
  // Checked without waiting, so the source has to be called within the dispatch. The missing
  // argument arrives as `{}`.
  expect(analytics.click.mock.calls).toEqual([[{}]]);
  api?.dispatchAnalyticsScreenViewEvent({ screen_name: 'offers' });
  expect(analytics.screenview.mock.calls).toEqual([[{ screen_name: 'offers' }]]);
  // Nobody counts these.
  api?.dispatchAnalyticsGenericEvent({ eventType: 'scroll' });
  await waitFor(() => expect(outcome()?.status).toBe('success'));

  // The rejection must end in the state as text, not escape from the dispatch.
  analytics.click.mockRejectedValue(new Error('Offline'));
  api?.dispatchAnalyticsClickEvent({ button: 'more' });
  await waitFor(() => expect(outcome()).toMatchObject({ status: 'failure', failure: 'Error: Offline' }));
});
