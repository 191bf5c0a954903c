/*
 * Runs the Bazaarvoice source against a local sandbox, checking both the requests that go out and
 * the records that come back. Each test first sets the answer for the next request, then calls the
 * source, and where the request matters reads it back from the sandbox. No call is mocked inside
 * the source, so serializing of parameters is covered too.
 */
import { startSandbox } from '@sandbox/in-tests';
import { BazaarvoiceDataSource } from './bazaarvoice';

const sandbox = startSandbox();

const source = () => new BazaarvoiceDataSource({ endpoint: `${sandbox.url}/reviews-api/`, passkey: 'key' });

/** Answers the next request for the document. */
const answer = (document: string, body: object) =>
  sandbox.fault({ match: `/reviews-api/data/${document}.json`, status: 200, body });

/**
 * Limit is not 0 because the page number is worked out by dividing by it. Without Includes the
 * statistics stay undefined.
 */
const noReviews = { Results: [], TotalResults: 0, Offset: 0, Limit: 10 };

// The first two cases end in the same request: a filter that repeats the product's own is merged,
// limit 0 falls back to 10, and page 0 sends no Offset. In the third, only the first of two ids is
// used, page 3 of 20 starts at 20 * 2 = 40, and the extra filter brings in FilteredStats.
test.each([
  [{ ids: 'S1_BLK' }, { Filter: 'ProductId:S1_BLK', Limit: '10' }],
  [
    { ids: 'S1_BLK', filter: ['ProductId:S1_BLK'], limit: 0, page: 0 },
    { Filter: 'ProductId:S1_BLK', Limit: '10' },
  ],
  [
    { ids: ['S1_BLK', 'S2_RED'], filter: ['Rating:5'], limit: 20, page: 3, sort: 'Rating:desc' },
    {
      FilteredStats: 'Reviews',
      Filter: ['Rating:5', 'ProductId:S1_BLK'],
      Limit: '20',
      Sort: 'Rating:desc',
      Offset: '40',
    },
  ],
])('the query %j becomes the request %j', async (query, expected) => {
  await answer('reviews', noReviews);
  await source().fetchReviewDetails(query);
  const [request] = await sandbox.requests();
  // Compares the whole query, so a parameter too many fails as well, such as FilteredStats where
  // the product's own filter is the only one.
  expect(request?.query).toEqual({
    apiversion: '5.4',
    passkey: 'key',
    Include: 'Products',
    Stats: 'Reviews',
    ...expected,
  });
});

test('a page has its reviews, and the statistics of those that pass the filters', async () => {
  const statistics = { AverageOverallRating: 4.25, TotalReviewCount: 4 };
  await answer('reviews', {
    Results: [
      {
        Id: '7',
        Rating: 5,
        UserNickname: 'Ada',
        UserLocation: '',
        ContextDataValues: { Age: { Id: 'Age', Value: '25to34', ValueLabel: '25 to 34' } },
      },
    ],
    TotalResults: 41,
    Offset: 40,
    Limit: 20,
    Includes: {
      Products: {
        S1: {
          Id: 'S1',
          ReviewStatistics: { AverageOverallRating: 3, TotalReviewCount: 41 },
          FilteredReviewStatistics: { ...statistics, RecommendedCount: 3, NotRecommendedCount: 1 },
        },
      },
    },
  });
  // Page 3 comes from 40 / 20 + 1 and the ratio 0.75 from 3 / (3 + 1). The average must be the
  // filtered 4.25, not the overall 3.
  expect(await source().fetchReviewDetails({ ids: 'S1' })).toMatchObject([
    {
      id: 'S1',
      page: 3,
      total: 41,
      reviews: [
        {
          id: '7',
          user: { name: 'Ada', location: undefined },
          context: [{ id: 'Age', value: '25to34', valueLabel: '25 to 34' }],
          dimensions: [],
        },
      ],
      statistics: { averageRating: 4.25, reviewCount: 4, recommendedRatio: 0.75 },
    },
  ]);
});

test('a question comes with its answers', async () => {
  // AnswerIds names a2 before a1 and one id that has no document. This tells the order of the ids
  // from that of the map, and shows that the gap is skipped.
  await answer('questions', {
    Results: [{ Id: 'q', QuestionSummary: 'Warm?', AnswerIds: ['a2', 'a1', 'deleted'] }],
    Includes: { Answers: { a1: { Id: 'a1', AnswerText: 'No' }, a2: { Id: 'a2', AnswerText: 'Yes' } } },
  });
  expect(await source().fetchQuestions({ ids: 'S1' })).toMatchObject([
    { id: 'q', summary: 'Warm?', answers: [{ text: 'Yes' }, { text: 'No' }] },
  ]);
});

test('what the service has against a review is a result, an answer without a review is none', async () => {
  const submit = () =>
    source().writeReview({ productId: 'S1', additionalRatings: { Fit: null, Quality: 4 } });
  await answer('submitreview', { HasErrors: true, Errors: [{ Message: 'Too short', Code: 'TOO_SHORT' }] });
  expect(await submit()).toMatchObject({
    hasErrors: true,
    submissionId: '',
    errors: [{ message: 'Too short', code: 'TOO_SHORT' }],
  });
  const [request] = await sandbox.requests();
  // The null rating arrives as an empty text, and the number as text, since both travel in the
  // query.
  expect(request?.query).toMatchObject({ ProductId: 'S1', Rating_Fit: '', Rating_Quality: '4' });
  // Neither a review nor errors: the one kind of answer that makes the call reject.
  await answer('submitreview', {});
  await expect(submit()).rejects.toThrow('Incorect write review response type.');
});
