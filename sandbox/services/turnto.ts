/*
 * Answers for the review service with a list of reviews for one article and with summaries for
 * several. Requests need a bearer token. An article number leads through its group to a style, and
 * the reviews belong to the style, so articles of one style share them.
 */
import { Hono } from 'hono';
import type { Service } from '../service.ts';
import { findGroup } from '../shop/products.ts';
import { averageOf, type Review, reviewsOf } from '../shop/reviews.ts';

const PAGE_SIZE = 10;

/**
 * The id follows from the place in the list: the first review gets 5000, the second 5001.
 */
const reviewDocument = (review: Review, index: number) => ({
  id: 5000 + index,
  title: review.title,
  text: review.text,
  rating: review.rating,
  user: { nickName: review.author },
  dateCreated: review.writtenAt.toISOString(),
  dimensions: [{ dimensionId: 'quality', dimensionLabel: 'Quality', value: review.quality }],
});

function summaryOf(sku: string, reviews: readonly Review[]) {
  // Run for each of the five ratings, so one that nobody gave appears as 0.
  const countOf = (stars: number) => reviews.filter(({ rating }) => rating === stars).length;
  // Null says that there is nothing to average.
  const quality = reviews.length > 0 ? averageOf(reviews.map((review) => review.quality)) : null;
  return {
    sku,
    averageRating: averageOf(reviews.map(({ rating }) => rating)),
    reviews: reviews.length,
    ratingBreakdown: Object.fromEntries([1, 2, 3, 4, 5].map((stars) => [stars, countOf(stars)])),
    dimensions: [{ id: 'quality', label: 'Quality', average: quality }],
  };
}

const app = new Hono()
  .basePath('/turnto/v1.1')
  .use(async (c, next) =>
    c.req.header('authorization')?.startsWith('Bearer ') ? next() : c.json({ message: 'Unauthorized' }, 401),
  )
  .get('/reviews', (c) => {
    const style = findGroup(c.req.query('sku') ?? '')?.style;
    return c.json({ reviews: style ? reviewsOf(style).slice(0, PAGE_SIZE).map(reviewDocument) : [] });
  })
  .get('/products/ugc_summary', (c) => {
    const skus = c.req.query('sku')?.split(',') ?? [];
    return c.json(
      skus.flatMap((sku) => {
        // Unknown articles drop out, so the answer can be shorter than the question. Each summary
        // carries its `sku` to be matched by.
        const style = findGroup(sku)?.style;
        return style ? summaryOf(sku, reviewsOf(style)) : [];
      }),
    );
  });

/** Reviews at TurnTo, which tells them by article number. */
export const turnto: Service = { name: 'turnto', paths: ['/turnto'], app };
