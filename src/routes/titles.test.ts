import { externalTitle, helpTitle, listingTitle, orderTitle, personalDetailsTitle } from './titles';

test.each([
  [listingTitle, { title: 'Leggings', fromSearch: true, total: 42 }, 'Leggings (42)'],
  [listingTitle, { title: 'Leggings', fromSearch: true, total: 0 }, 'Leggings'],
  [listingTitle, { title: 'Leggings', total: 42 }, 'Leggings'],
  [helpTitle, { title: 'Returns' }, 'RETURNS'],
  [helpTitle, {}, 'TERMS OF USE'],
  [orderTitle, { title: 'Order', orderId: 'A1' }, 'My Orders - A1'],
  [orderTitle, { orderId: 'A1' }, 'My Orders'],
  [personalDetailsTitle, {}, 'Personal Details'],
  [externalTitle, { title: null, query: { title: 'From data' } }, 'From data'],
  [externalTitle, {}, 'From query'],
])('%p of %j is "%s"', (title, data, expected) => {
  expect(title({ data, query: { title: 'From query' }, params: { helpId: 'terms-of-use' } })).toBe(expected);
});
