import { openCategory } from './open-category';

const categories = [{ id: 'clothing-tops', title: 'Tops' }];

test.each([
  ['with categories', { id: 'clothing', categories }, false, '/shop/category/clothing'],
  ['without', { id: 'clothing-tops', categories: [] }, false, '/shop/pindex/clothing-tops'],
  ['from a carousel', { id: 'clothing', categories }, true, '/shop/pindex/clothing'],
  ['with an id that is no path', { id: 'tops/tees?' }, false, '/shop/pindex/tops%2Ftees%3F'],
])('opens a category %s', (_, category, fromCarousel, expected) => {
  const open = jest.fn();
  openCategory({ open }, { ...category, title: 'Title' }, fromCarousel);
  expect(open).toHaveBeenCalledWith(expected, { title: 'Title' });
});
