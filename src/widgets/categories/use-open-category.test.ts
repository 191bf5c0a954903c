import { categoryPath } from './use-open-category';

const categories = [{ id: 'clothing-tops', title: 'Tops' }];

test.each([
  ['with categories', { id: 'clothing', categories }, false, 'shop/category/clothing'],
  ['without', { id: 'clothing-tops', categories: [] }, false, 'shop/pindex/clothing-tops'],
  ['from a carousel', { id: 'clothing', categories }, true, 'shop/pindex/clothing'],
  ['with an id that is no path', { id: 'tops/tees?' }, false, 'shop/pindex/tops%2Ftees%3F'],
])('the path of a category %s', (_, category, fromCarousel, expected) => {
  expect(categoryPath(category, fromCarousel)).toBe(expected);
});
