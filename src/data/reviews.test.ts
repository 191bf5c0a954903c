/*
 * Checks which product the reviews are asked for, how a page is requested, and how the answer is
 * turned into the app's reviews and statistics. Some tests let the sandbox answer by itself and
 * look at the recorded request or the merged page; the others go through fetchWith, which replaces
 * the whole batch answer by a given one.
 */
import { startSandbox } from '@sandbox/in-tests';
import { BazaarvoiceDataSource } from './reviews';

const sandbox = startSandbox();

const source = () => new BazaarvoiceDataSource({ endpoint: `${sandbox.url}/reviews-api`, passkey: 'key' });

// A third part, and whatever follows it, is cut off. Of several ids the first one counts, and no
// ids give an empty text.
test.each([
  ['S1_BLK_S', 'S1_BLK'],
  ['S1_BLK', 'S1_BLK'],
  [['S1_BLK_One_Sz', 'S2'], 'S1_BLK'],
  [undefined, ''],
])('the reviews of %j are those of "%s"', (ids, expected) => {
  expect(source().idFromQuery({ ids })).toBe(expected);
});

test('asks for a page of reviews together with the statistics', async () => {
  const page = await source().fetchReviews({
    ids: 'S1_BLK_S',
    page: 3,
    limit: 20,
    filter: ['rating:eq:5,4'],
  });
  expect(page).toMatchObject({ page: 3, limit: 20 });
  const [request] = await sandbox.requests();
  // Page 3 with 20 to a page skips the first two pages, so the offset is (3 - 1) * 20 = 40. The
  // caller's filter comes after the two fixed ones.
  expect(request).toMatchObject({
    path: '/reviews-api/data/batch.json',
    query: {
      'filter.q0': 'id:eq:S1_BLK',
      'filter.q1': ['isratingsonly:eq:false', 'productid:eq:S1_BLK', 'rating:eq:5,4'],
      'offset.q1': '40',
    },
  });
});

test('more reviews than the service gives at once are one page all the same', async () => {
  await sandbox.set({ reviews: { LG402: 130 } });
  const { reviews, ...page } = await source().fetchReviews({ ids: 'LG402_SGE', limit: 130 });
  // Distinct ids are counted, since parts that overlap would also add up to 130 reviews.
  expect(new Set(reviews.map(({ id }) => id)).size).toBe(130);
  expect(page).toMatchObject({ page: 1, limit: 130, total: 130 });
});

/**
 * Answers the batch with these statistics in q0 and these reviews in q1. An empty list of
 * statistics stands for a product without any.
 */
const fetchWith = async (statistics: object[], reviews: Array<object | null> = []) => {
  const BatchedResults = {
    q0: { Results: statistics.map((one) => ({ ReviewStatistics: one })) },
    q1: { Id: 'q1', Results: reviews, TotalResults: reviews.length, Offset: 0, Limit: 10 },
  };
  await sandbox.fault({ match: 'batch.json', status: 200, body: { BatchedResults } });
  return source().fetchReviews({ ids: 'S1_BLK' });
};

// A null average becomes 0 just like a missing one, 4.25 is rounded to 4.3, and star values that
// the distribution leaves out are counted as 0.
test.each([
  [[], 0, [0, 0, 0, 0, 0]],
  [[{ AverageOverallRating: null, TotalReviewCount: 0 }], 0, [0, 0, 0, 0, 0]],
  [
    [
      {
        AverageOverallRating: 4.25,
        RatingDistribution: [
          { RatingValue: 1, Count: 2 },
          { RatingValue: 5, Count: 7 },
        ],
      },
    ],
    4.3,
    [7, 0, 0, 0, 2],
  ],
])(
  'of the statistics %j, the average is %d and the counts from five stars to one are %j',
  async (statistics, averageRating, counts) => {
    const page = await fetchWith(statistics);
    expect(page.statistics).toMatchObject({
      averageRating,
      ratingDistribution: counts.map((count, index) => ({ value: 5 - index, count })),
    });
  },
);

test('a review says what the reviewer wears the product for, and how it fits', async () => {
  const { reviews } = await fetchWith(
    [],
    [
      {
        Id: '1',
        Rating: 4,
        UserNickname: 'Ada',
        Badges: { verifiedPurchaser: {} },
        AdditionalFields: { SpecificActivity: { Id: 'SpecificActivity', Value: 'Yoga' } },
        SecondaryRatings: { Fit_22: { Id: 'Fit_22', Value: 3, ValueRange: 5 } },
        TagDimensions: { Pro: { Values: ['Soft'] } },
        Photos: [{ Caption: 'Me', Sizes: { large: { Url: 'https://photos/1.jpg' } } }],
      },
      null,
      { Id: '2', Rating: 1, SecondaryRatings: null, Photos: null, TagDimensions: { Pro: null } },
    ],
  );
  // Three entries come in and two reviews go out, as the null between them is dropped. The second
  // review has null where others have lists, and still gets empty lists.
  expect(reviews).toMatchObject([
    {
      user: { name: 'Ada', isVerifiedBuyer: true },
      context: [{ id: 'SpecificActivity', value: 'Yoga' }],
      dimensions: [{ id: 'Fit_22', value: 3, maxLabel: 5 }],
      pros: ['Soft'],
      photos: [{ uri: 'https://photos/1.jpg', alt: 'Me' }],
    },
    { user: { isVerifiedBuyer: false }, context: [], dimensions: [], pros: [], photos: [] },
  ]);
});
