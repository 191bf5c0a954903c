/*
 * Joins page 6 and then page 4 to page 5, and checks which page each field of the result comes
 * from.
 */
import { type HeldPages, joinPages } from './join-pages';

const page = (number: number, rest?: HeldPages): HeldPages => ({
  page: number,
  products: [{ id: `on page ${number}`, title: '' }],
  prevCursor: `before ${number}`,
  nextCursor: `after ${number}`,
  hasNextPage: number < 9,
  total: 90 + number,
  ...rest,
});

test('pages stand in their order, with what lies before the first and after the last of them', () => {
  const later = joinPages(page(5), page(6), { page: 6 });
  const both = joinPages(later, page(4), { page: 4 });
  expect(later.minPage).toBe(5);
  expect(both.products?.map(({ id }) => id)).toEqual(['on page 4', 'on page 5', 'on page 6']);
  // The cursors come from the outer pages, but `total` from the page fetched last: 90 + 4.
  expect(both).toMatchObject({
    page: 6,
    minPage: 4,
    prevCursor: 'before 4',
    nextCursor: 'after 6',
    hasNextPage: true,
    total: 94,
  });
  // Page 5 lies within 4 to 6, so the same object comes back.
  expect(joinPages(both, page(5), { page: 5 })).toBe(both);
});
