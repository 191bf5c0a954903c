/*
 * Runs the whole app against a sandbox and checks the reviews screen by its texts and by the
 * requests it sends. Faults put into the sandbox make an answer fail or arrive late. The tests
 * cover loading step by step, sorting and filtering with a retry, answers out of order, and a
 * product without reviews.
 */
import { startApp } from '@src/start/in-tests';
import { act, screen, waitFor } from '@testing-library/react-native';

const { sandbox, open, press, readFailure } = startApp();

const shows = async (text: string | RegExp) => expect(await screen.findByText(text)).toBeOnTheScreen();

/** What the reviews service was asked for. */
const requests = async () => (await sandbox.requests()).filter(({ path }) => path.endsWith('/batch.json'));

/** Waits until every answer that is on its way has reached the screen, or would have. */
async function settle() {
  // A request without a status is still waiting for its answer.
  await waitFor(async () => expect((await requests()).every(({ status }) => status)).toBe(true), {
    timeout: 3000,
  });
  // An answer can be on record before the app has dealt with it. The pause inside act gives the
  // resulting updates time to reach the screen.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
}

test('the reviews of a product come step by step, each time from the first, until all are there', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await open('/shop/product/LG402_SGE/reviews');
  await shows('Showing 1-20 of 70');
  await shows('Reviews (70)');
  await press('load 20 more reviews');
  await shows('Showing 1-40 of 70');

  // The fault hits one request: this press fails and leaves 40 reviews on the screen, and the same
  // press afterwards succeeds.
  await sandbox.fault({ match: 'batch.json', status: 503 });
  await press('load 20 more reviews');
  await readFailure();
  await shows('Showing 1-40 of 70');
  await press('load 20 more reviews');
  await shows('Showing 1-60 of 70');
  await press('load remaining reviews');
  await waitFor(() => expect(screen.queryByText(/^Showing/)).toBeNull());
  // Each review shows its age once, so 70 matches mean 70 reviews, with none doubled by fetching
  // from the first again.
  expect(screen.getAllByText(/ ago$/)).toHaveLength(70);

  // 60 appears twice, for the failed request and its repetition. The offset stays 0 while the
  // limit grows.
  const steps = (await requests()).map(({ query }) => [query['offset.q1'], query['limit.q1']]);
  expect(steps).toEqual([20, 40, 60, 60, 70].map((limit) => ['0', String(limit)]));
});

test('another choice begins anew at the first twenty, and can be asked for again when it fails', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await open('/shop/product/LG402_SGE/reviews');
  await press('load 20 more reviews');
  await shows('Showing 1-40 of 70');
  await press(/^Sort By/);
  await press('Most Recent');
  await press('Apply');
  await shows('Showing 1-20 of 70');

  await press('Filter');
  await press('Rating');
  await press('3 Stars');
  await press('2 Stars');
  await sandbox.fault({ match: 'batch.json', status: 503 });
  await press('Apply: 2 results');
  await press('try again');
  await shows('Reviews (9)');
  expect(screen.getAllByText(/ ago$/)).toHaveLength(9);
  // The last request is the retry. It must carry the sorting and the filter chosen before, and the
  // limit must be back at 20.
  expect((await requests()).at(-1)?.query).toMatchObject({
    'sort.q1': 'submissiontime:desc',
    'limit.q1': '20',
    'filter.q1': expect.arrayContaining(['rating:eq:3,2']),
  });
});

test('of two choices the last one counts, though its answer comes first', async () => {
  await open('/shop/product/LG402_SGE/reviews');
  await press('Filter');
  await press('Rating');
  await press('3 Stars');
  await press('2 Stars');
  // Holds back the answer for 3 and 2 stars, which has 9 reviews, so that the later choice of 3
  // stars alone, with 5, is answered first.
  await sandbox.fault({ match: 'rating%3Aeq%3A3%2C2', delay: 1000 });
  await press('Apply: 2 results');
  await press('2 Stars');
  await shows('Reviews (5)');
  // Without this wait the test would end before the late answer could overwrite the newer one.
  await settle();
  await shows('Reviews (5)');
});

test('a product without reviews has no way to refine or to load them', async () => {
  await open('/shop/product/AC802/reviews');
  await shows('ratings snapshot');
  // The snapshot title is there before any answer, so without waiting the buttons would be missing
  // merely because nothing had loaded yet.
  await settle();
  expect(screen.queryByRole('button', { name: /^(Sort By|Filter|load)/ })).toBeNull();
});
