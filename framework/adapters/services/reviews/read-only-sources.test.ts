/*
 * Checks the two read-only review sources, PowerReviews and TurnTo, side by side against a local
 * sandbox. The first tests look at the requests that each operation makes, the later ones at the
 * records that come back, either from the sandbox's own data or from an answer set for a single
 * case. Where the sources should behave alike, one test runs for both.
 */
import type { ReviewQuery } from '@framework/commerce';
import { startSandbox } from '@sandbox/in-tests';
import { PowerReviewsDataSource } from './power-reviews';
import { TurnToDataSource } from './turnto';

const sandbox = startSandbox();

/**
 * Without a locale the source falls back to en_US, which the expected paths below rely on.
 */
const powerReviews = (locale?: string) =>
  new PowerReviewsDataSource({
    endpoint: `${sandbox.url}/powerreviews/`,
    merchantId: '7',
    apikey: 'k3y',
    locale,
  });

const turnto = (version?: string) =>
  new TurnToDataSource({ endpoint: `${sandbox.url}/turnto/`, key: 'k3y', version });

/**
 * Narrow enough that a source can be indexed with it and called with a query, so that one table
 * covers several methods.
 */
type Operation = 'fetchReviewDetails' | 'fetchReviewSummary' | 'fetchReviewStatistics';

const details = 'fetchReviewDetails';
const summary = 'fetchReviewSummary';
const statistics = 'fetchReviewStatistics';

/**
 * Two ids show which operations take only the first. The filter, limit, page and sort are there to
 * prove that TurnTo's request carries none of them.
 */
const two: ReviewQuery = { ids: ['LG402_SGE', 'SB101_BLK'], filter: ['5'], limit: 3, page: 2, sort: 'new' };
/**
 * Both characters have a meaning in an address. PowerReviews puts ids in the path and must encode
 * them, while TurnTo sends them as a parameter.
 */
const slashed = { ids: 'a/b?x' };

test.each<[Operation, ReviewQuery, string]>([
  [details, two, '/powerreviews/m/7/l/en_US/product/LG402_SGE/reviews'],
  [statistics, two, '/powerreviews/m/7/l/en_US/product/LG402_SGE/reviews'],
  [summary, two, '/powerreviews/m/7/l/en_US/product/LG402_SGE,SB101_BLK/snippet'],
  [details, slashed, '/powerreviews/m/7/l/en_US/product/a%2Fb%3Fx/reviews'],
  [summary, slashed, '/powerreviews/m/7/l/en_US/product/a%2Fb%3Fx/snippet'],
])('PowerReviews: %s of %j asks for %s', async (operation, query, path) => {
  await powerReviews()[operation](query);
  // The list must match in length too, so this also proves that each operation makes exactly one
  // request.
  expect(await sandbox.requests()).toMatchObject([{ path, query: { apikey: 'k3y' } }]);
});

test.each<[Operation, ReviewQuery, string, string]>([
  [details, two, '/turnto/v1.1/reviews', 'LG402_SGE'],
  [summary, two, '/turnto/v1.1/products/ugc_summary', 'LG402_SGE,SB101_BLK'],
  [statistics, two, '/turnto/v1.1/products/ugc_summary', 'LG402_SGE,SB101_BLK'],
  [details, slashed, '/turnto/v1.1/reviews', 'a/b?x'],
])('TurnTo: %s of %j asks %s for %s', async (operation, query, path, sku) => {
  await turnto()[operation](query);
  const [request] = await sandbox.requests();
  expect(request).toMatchObject({ path, headers: { authorization: 'Bearer k3y' } });
  // An exact comparison: the sku is the only parameter, and the key is found in the authorization
  // header instead.
  expect(request?.query).toEqual({ sku });
});

test('without a product nothing is asked for', async () => {
  // Goes through the ways of naming no product: an empty list, no ids at all and an empty text.
  const answers = await Promise.all([
    powerReviews().fetchReviewDetails({ ids: [] }),
    powerReviews().fetchReviewSummary({}),
    powerReviews().fetchReviewStatistics({ ids: '' }),
    turnto().fetchReviewSummary({}),
    turnto().fetchReviewStatistics({ ids: [] }),
  ]);
  expect(answers).toEqual([[], [], [], [], []]);
  // TurnTo's details differ from the other reads here: they reject instead of giving an empty
  // list.
  await expect(turnto().fetchReviewDetails({ ids: [] })).rejects.toThrow('No id provided');
  // Comes after all the calls above, the rejected one included, so none of them may have reached
  // the sandbox.
  expect(await sandbox.requests()).toEqual([]);
});

test.each([
  ['PowerReviews', powerReviews],
  ['TurnTo', turnto],
])('%s tells reviews apart, and the same figures with each question', async (_, open) => {
  const source = open();
  const [page] = await source.fetchReviewDetails({ ids: 'LG402_SGE' });
  expect(page).toMatchObject({ id: 'LG402_SGE', reviews: { length: 10 } });
  // A set drops repeated ids, so its size equals the number of reviews only if every id is
  // different.
  expect(new Set(page?.reviews.map(({ id }) => id)).size).toBe(10);
  const [figures] = await source.fetchReviewSummary({ ids: 'LG402_SGE' });
  expect(figures).toMatchObject({ id: 'LG402_SGE', reviewCount: 70 });
  const [all] = await source.fetchReviewStatistics({ ids: 'LG402_SGE' });
  // The statistics must repeat every figure of the summary, though they may hold more.
  expect(all).toMatchObject({ ...figures });
  const counts = all?.ratingDistribution ?? [];
  // Compared as numbers, so a source may give the rating as a number or as text. The order from 1
  // to 5 is checked too.
  expect(counts.map(({ value }) => Number(value))).toEqual([1, 2, 3, 4, 5]);
  // The counts of the ratings must add up to the reviewCount of 70 seen above.
  expect(counts.reduce((sum, { count }) => sum + count, 0)).toBe(70);
});

test('a PowerReviews review has what its shopper and the other shop have told', async () => {
  const rollup = { average_rating: 4, review_count: 2 };
  // Made without a review_id on purpose of the check below: the ids S1-0 and S1-1 can then only
  // come from product and position.
  const review = (brand: object) => ({
    details: { headline: 'Soft', properties: [{ key: 'age', label: 'Age', value: '30' }], ...brand },
    metrics: { rating: 4 },
    badges: { is_verified_buyer: true },
  });
  // The first has just the base of the logo's address and must get no logo. The second has both
  // parts, which are joined as they stand.
  const reviews = [
    review({ brand_base_url: 'https://other.example' }),
    review({ brand_base_url: 'https://other.example', brand_logo_uri: '/logo.png' }),
  ];
  const body = { results: [{ page_id: 'S1', rollup, reviews }] };
  await sandbox.fault({ match: 'GET /powerreviews/', status: 200, body });
  const [page] = await powerReviews('fr_CA').fetchReviewDetails({ ids: 'S1' });
  expect(page?.reviews).toMatchObject([
    { id: 'S1-0', title: 'Soft', reviewedAtLogo: undefined, user: { isVerifiedBuyer: true } },
    { id: 'S1-1', reviewedAtLogo: 'https://other.example/logo.png', context: [{ id: 'age', value: '30' }] },
  ]);
  expect(await sandbox.requests()).toMatchObject([{ path: expect.stringContaining('/l/fr_CA/') }]);
});

test('a quality that nobody has rated at TurnTo has no average', async () => {
  // Null and 0 are easily taken for the same. The quality with null must vanish from the averages,
  // while the one with 0 must stay.
  const dimensions = [
    { id: 'fit', average: null },
    { id: 'quality', average: 0 },
  ];
  const body = [{ sku: 'S1', averageRating: 4, reviews: 1, dimensions }];
  await sandbox.fault({ match: 'GET /turnto/v2/', status: 200, body });
  // The version is given with its slash and takes the place of v1.1 in the path, which the match
  // above depends on. As lists must agree in length, a leftover entry for fit would fail.
  expect(await turnto('v2/').fetchReviewStatistics({ ids: 'S1' })).toMatchObject([
    { dimensionAverages: [{ id: 'quality', averageRating: 0 }] },
  ]);
});

test('neither service takes reviews', async () => {
  await expect(powerReviews().writeReview()).rejects.toThrow('Not implemented');
  await expect(turnto().writeReview()).rejects.toThrow('Not implemented');
});
