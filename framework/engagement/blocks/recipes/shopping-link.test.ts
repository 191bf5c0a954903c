/*
 * Checks which products end up in the link that shoppingLink builds from a story's blocks.
 */
import { shoppingLink } from './shopping-link';

const list = (...ids: Array<string | undefined>) => ({
  private_type: 'RecipeList',
  items: ids.map((productId) => ({ text: 'A mat', productId })),
});
const text = { private_type: 'Text' };

// An undefined and an empty id are both left out. The & inside 'a&b' becomes %26, so it can't
// split the parameter in two.
test.each([
  ['all that are known', [text, list('12', undefined, '34')], '/kit?id=12&id=34'],
  ['none', [list(undefined, '')], '/kit?'],
  ['those of the first list', [list('12'), list('34')], '/kit?id=12'],
  ['an odd one', [list('a&b')], '/kit?id=a%26b'],
  ['those of no list', [text], '/kit?'],
])('the link to the products of a story names %s', (_case, private_blocks, link) => {
  expect(shoppingLink('/kit?', { private_blocks })).toBe(link);
});
