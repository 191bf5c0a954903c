/*
 * Runs the catalogue's thunks against a sandbox shop and reads the outcome back through the
 * selectors. Each test starts with an empty store and imports the thunks itself, after startStore
 * has set the sandbox's address.
 */
import { startStore } from '@src/store/in-tests';
import { categoriesSelector, recommendedProductsSelectors } from './selectors';

const { sandbox, dispatch, select } = startStore();

test('the catalogue fills the store by id', async () => {
  const { fetchCategory, fetchProduct, fetchRecommendedProducts } = await import('./thunks');
  expect(select(categoriesSelector)).toBeUndefined();
  await Promise.all([
    fetchCategory(dispatch),
    fetchProduct(dispatch, 'LG402_INK'),
    fetchRecommendedProducts(dispatch, 'LG402_INK'),
  ]);
  expect(select(categoriesSelector)?.map(({ id }) => id)).toContain('clothing');
  expect(select(({ product }) => product.data.LG402_INK?.value)).toMatchObject({ id: 'LG402_INK' });
  const { getNormalizedRecommendation } = recommendedProductsSelectors;
  expect(select(getNormalizedRecommendation('LG402_INK'))).not.toHaveLength(0);

  // From here on products can't be found. The thunk still resolves, to false, and the failure is
  // kept under the id that was asked for.
  await sandbox.fault({ match: 'products', status: 404 });
  expect(await fetchProduct(dispatch, 'gone')).toBe(false);
  expect(select(({ product }) => product.data.gone)).toMatchObject({
    loading: false,
    error: expect.anything(),
  });
});

test('without the recommender there are no best sellers, and nothing fails', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  const { fetchBestSellers } = await import('./thunks');
  await fetchBestSellers(dispatch);
  // The list has to be filled first: otherwise the empty one below could just be the state before
  // any request.
  expect(select(recommendedProductsSelectors.bestSellers)).not.toHaveLength(0);
  await sandbox.fault({ match: 'homepage-carousel$', status: 500 });
  await fetchBestSellers(dispatch);
  expect(select(recommendedProductsSelectors.bestSellers)).toEqual([]);
});
