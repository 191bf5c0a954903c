import { createLens, Store, StoreProvider, useGlobalActionCreator } from '@framework/cellary';
import { startDomains } from '@framework/domains/in-tests';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import {
  createComponentAdaptor,
  createReviewInstanceInitialState,
  createSubmitReviewActionCreators,
  createSubmitReviewEffect,
  createSubmitReviewReducer,
  reviewDomainInitialState,
  useReviewInstance,
  useReviewList,
} from './index';

const domains = startDomains();

function useReviews() {
  const instance = useReviewInstance({});
  const list = useReviewList({ reviewListId: 'LG402' });
  return {
    add: useGlobalActionCreator(instance?.actionCreators.addReviewListData),
    fetch: useGlobalActionCreator(list?.actionCreators.fetchReviewList),
    submit: useGlobalActionCreator(instance?.actionCreators.submitReview),
    list: list?.reviewListData,
    submission: instance?.submitReviewData,
  };
}

async function openReviews() {
  const { store } = await domains.openStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>{children}</StoreProvider>
  );
  const { result } = await renderHook(useReviews, { wrapper });
  return () => result.current;
}

test('a list loads page by page, and adding it again leaves it as it is', async () => {
  const reviews = await openReviews();
  await act(() => reviews().add('LG402'));
  await act(() => reviews().fetch({ limit: 2, page: 2, sortBy: 'Rating:desc' }));
  await waitFor(() => expect(reviews().list).toMatchObject({ status: 'success', payload: { page: 2 } }));
  expect(reviews().list?.payload?.reviews).toHaveLength(2);
  const [request] = await domains.sandbox.requests();
  expect(request?.query).toMatchObject({
    Filter: 'ProductId:LG402',
    Limit: '2',
    Offset: '2',
    Sort: 'Rating:desc',
  });
  await act(() => reviews().add('LG402'));
  expect(reviews().list?.status).toBe('success');
});

test('a review without a text fails with the words of the service, and goes through with one', async () => {
  const reviews = await openReviews();
  const submit = (body?: string) => act(() => reviews().submit({ listId: 'LG402', rating: 4, body }));
  await submit();
  await waitFor(() =>
    expect(reviews().submission).toEqual({
      status: 'failure',
      payload: undefined,
      failure: 'Error: Please rate the product and say in a few words why.',
    }),
  );
  await submit('Stays in place');
  await waitFor(() =>
    expect(reviews().submission).toMatchObject({
      status: 'success',
      payload: { review: { rating: 4, text: 'Stays in place' } },
    }),
  );
  expect((await domains.sandbox.requests()).at(-1)?.query).toMatchObject({ Action: 'submit' });
});

test('another app sends reviews from a store of its own, and keeps them there', async () => {
  const context = {
    instanceId: 'club',
    implementationName: 'own',
    instance: { fetchReviewList: () => Promise.reject(), createReview: async () => ({ id: 'r1' }) },
  };
  type State = { reviews: typeof reviewDomainInitialState };
  const lens = createLens<State>().fromPath('reviews');
  const club = createReviewInstanceInitialState(context);
  const store = new Store<State>({
    reviews: { ...reviewDomainInitialState, instances: { ids: ['club'], entities: { club } } },
  });
  store.registerReducer(createSubmitReviewReducer({ lens }));
  store.registerEffect(createSubmitReviewEffect({ lens, instanceId: 'club' }));
  store.dispatch(createSubmitReviewActionCreators(context).submitReview.create({ rating: 5 }));
  const submission = () => lens.get(store.state)?.instances.entities.club?.submitReviewData;
  await waitFor(() => expect(submission()).toMatchObject({ status: 'success', payload: { id: 'r1' } }));

  const { lensedReducers, selectors } = createComponentAdaptor({ lens, instanceId: 'club' });
  const kept = lensedReducers.addOne({ reviewId: 'r1', rating: 5 })(store.state);
  expect(selectors.selectById('r1')(kept)).toEqual({ reviewId: 'r1', rating: 5 });
});
