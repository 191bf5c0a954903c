/*
 * Runs the content domain in a real store, first against the sandbox shop and then against a
 * hand-made builder service. The tests go through the facade: an entry is added, asked to fetch,
 * and then watched until its async state settles. The last test dispatches an internal action
 * directly and checks that a handler sees it while the state stays as it was.
 */
import type { LayoutDataSource } from '@framework/commerce';
import { domainsLens, follow, startDomains } from '@framework/domains/in-tests';
import { createDomainInternalActionCreators } from '@framework/domains/machinery/commands';
import { waitFor } from '@testing-library/react-native';
import { createContentSource } from './commerce-source';
import { createInternalContentEntryActionCreators, INTERNAL_ACTION_KEYS, makeContentFacade } from './index';

const domains = startDomains();
const facadeOf = makeContentFacade({ lens: domainsLens.extendWithPath('content') });

/**
 * `content` is a function because a facade shows one moment of the state; each call reads the
 * latest one.
 */
async function openContent() {
  const { store, shop } = await domains.openStore();
  const facade = follow(facadeOf(store));
  return { store, shop, content: () => facade().getContentInstance() };
}

test('a text of the shop is read by its id, and one that is not there fails', async () => {
  const { content } = await openContent();
  // The entry has to be added first, since its fetch command lives on the entry. The second lookup
  // finds it because `content()` is read anew.
  const read = (id: string) => {
    content()?.addContentEntry(id);
    content()?.getContentEntry(id)?.fetchSelectedContentResults();
  };
  const entry = (id: string) => content()?.getContentEntry(id)?.contentEntry;
  read('delivery-note');
  read('no-such-note');
  await waitFor(() =>
    expect(entry('delivery-note')).toMatchObject({
      status: 'success',
      payload: {
        contentInstanceId: 'delivery-note',
        value: { customProperties: { body: expect.stringContaining('We pack on weekdays') } },
      },
    }),
  );
  await waitFor(() => expect(entry('no-such-note')).toMatchObject({ status: 'failure' }));
  content()?.removeContentEntry('delivery-note');
  expect(entry('delivery-note')).toBeUndefined();
});

test('what is available can be asked of the builder’s own service, and not of a shop', async () => {
  const { store, shop, content } = await openContent();
  const available = () => content()?.availableContent;
  content()?.fetchAvailableContentResults();
  // The failure leaves the empty list from the initial state in place, so `ids` can be read even
  // now.
  await waitFor(() => expect(available()).toMatchObject({ status: 'failure', payload: { ids: [] } }));

  const models = ['autumn', 'winter'].map((id) => ({ id, title: id, type: 'story' }));
  const layouts: LayoutDataSource = {
    fetchLayoutData: async () => undefined,
    fetchComponents: async () => undefined,
    // The term is an empty string when none is given, and each id includes that, so both models
    // come back. With "win" just "winter" does.
    fetchAvailableModels: async ({ term }) => models.filter(({ id }) => id.includes(term)),
  };
  const { setInstance } = createDomainInternalActionCreators({ domainName: 'content' });
  const instance = createContentSource(shop, layouts);
  store.dispatch(setInstance.create({ instanceId: 'builder', implementationName: 'builder', instance }));
  // This works only if the stream gives its current value on subscribing, as the facade is read at
  // once.
  const builder = () => follow(facadeOf(store))().getContentInstance('builder');
  builder()?.fetchAvailableContentResults();
  await waitFor(() => expect(builder()?.availableContent.payload?.ids).toEqual(['autumn', 'winter']));
  // The second answer replaces the first list and is not added to it.
  builder()?.fetchAvailableContentResults({ term: 'win' });
  await waitFor(() => expect(builder()?.availableContent.payload?.ids).toEqual(['winter']));
});

test('another app can follow what an entry is asked for, which the domain itself does nothing with', async () => {
  const { store, content } = await openContent();
  content()?.addContentEntry('delivery-note');
  const queries: unknown[] = [];
  store.registerHandler(({ actionKey, payload }) => {
    if (actionKey === INTERNAL_ACTION_KEYS.setQuery) queries.push(payload);
  });
  const before = store.state;
  const { setQuery } = createInternalContentEntryActionCreators({ contentEntryId: 'delivery-note' });
  store.dispatch(setQuery.create('express'));
  expect(queries).toEqual([{ contentEntryId: 'delivery-note', query: 'express' }]);
  // `toBe` compares references: not even an equal copy of the state may have been made.
  expect(store.state).toBe(before);
});
