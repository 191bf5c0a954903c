/*
 * Answers for a comma-separated list of product ids, with one result for each id that leads to a
 * style. The style's reviews are summed up in a rollup, and unless a snippet is asked for, the
 * first of them follow as documents. The key must be present, but its value is not compared with
 * anything.
 */
import { Hono } from 'hono';
import type { Service } from '../service.ts';
import { findGroup } from '../shop/products.ts';
import { averageOf, type Review, reviewsOf } from '../shop/reviews.ts';

const PAGE_SIZE = 10;

/**
 * The id comes from the position in the list, so the first review of any product is 1000.
 * Reordering the reviews changes their ids.
 */
const reviewDocument = (review: Review, index: number) => ({
  review_id: 1000 + index,
  details: {
    headline: review.title,
    comments: review.text,
    nickname: review.author,
    location: review.place,
    created_date: review.writtenAt.toISOString(),
    bottom_line: review.rating > 3 ? 'Yes' : 'No',
    properties: [{ key: 'activity', label: 'Activity', value: review.activity }],
  },
  metrics: { rating: review.rating },
  badges: { is_verified_buyer: review.isVerified, is_verified_reviewer: false, is_staff_reviewer: false },
});

/**
 * Ratings of 5, 4 and 2 give a ratio of 2/3 and the histogram [0, 1, 0, 1, 1]. Without reviews the
 * divisor becomes 1, so the ratio is 0 and not NaN, which JSON would send as null.
 */
const rollupOf = (name: string, reviews: readonly Review[]) => ({
  name,
  average_rating: averageOf(reviews.map(({ rating }) => rating)),
  review_count: reviews.length,
  recommended_ratio: reviews.filter(({ rating }) => rating > 3).length / (reviews.length || 1),
  rating_histogram: [1, 2, 3, 4, 5].map((stars) => reviews.filter(({ rating }) => rating === stars).length),
  properties: [],
});

/** Reviews at PowerReviews, which tells them by merchant and language. */
export const powerReviews: Service = {
  name: 'powerreviews',
  paths: ['/powerreviews'],
  app: new Hono().get('/powerreviews/m/:merchant/l/:locale/product/:ids/:subject{reviews|snippet}', (c) => {
    if (!c.req.query('apikey')) return c.json({ message: 'Unauthorized' }, 401);
    const { ids, subject } = c.req.param();
    const results = ids.split(',').flatMap((page_id) => {
      const style = findGroup(page_id)?.style;
      if (!style) return [];
      const reviews = reviewsOf(style);
      const rollup = rollupOf(style.name, reviews);
      if (subject === 'snippet') return { page_id, rollup };
      // The rollup counts all reviews, though no more than ten are sent.
      return { page_id, rollup, reviews: reviews.slice(0, PAGE_SIZE).map(reviewDocument) };
    });
    return c.json({ results });
  }),
};
