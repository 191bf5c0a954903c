/*
 * Checks how the shop's suggestions become one flat list, and how suggested categories become menu
 * items that name the category around them.
 */
import { getAllSuggestions, getRelatedCategories } from './suggestions';

// "Gift Certificate" and "Gift Cards" drop out by their titles in both rows. "Card of Gold" passes
// that filter and drops out only by its product id, when the option is false.
test.each([
  ['all', undefined, ['Halo', 'Tanks', 'Halo Tank', 'Card of Gold']],
  ['those without physical gift cards', { withPhysicalGiftCards: false }, ['Halo', 'Tanks', 'Halo Tank']],
])('lists brands, categories and products, but no titles of gift cards: %s', (_, options, expected) => {
  const suggestion = {
    query: '',
    brandSuggestions: { brands: [{ title: 'Halo' }, { title: 'Gift Certificate' }] },
    categorySuggestions: {
      categories: [
        { categoryId: 'collection-gift_card', title: 'Gift Cards' },
        { categoryId: 'clothing-tanks', title: 'Tanks' },
      ],
    },
    productSuggestions: {
      products: [
        { productId: 'TK201_BLK', title: 'Halo Tank' },
        { productId: 'PHYGC_GLD_50', title: 'Card of Gold' },
      ],
    },
  };
  expect(getAllSuggestions(suggestion, options).map(({ title }) => title)).toEqual(expected);
});

// "clothing-tanks-long" finds its parent "clothing-tanks" on the second level of the tree.
// "clothing-hats" is not in the tree and has a hyphen, so no subtitle is made from it.
test.each([
  ['bags', undefined],
  ['clothing-tanks', 'in CLOTHES'],
  ['yoga_and_more-mats', 'in YOGA AND_MORE'],
  ['clothing-tanks-long', 'in TANK TOPS'],
  ['clothing-hats-red', undefined],
  ['a-b-c-d', undefined],
])('the category %s is found "%s"', (categoryId, subtitle) => {
  const tree = [
    { id: 'clothing', title: 'Clothes', categories: [{ id: 'clothing-tanks', title: 'Tank Tops' }] },
  ];
  const suggestion = { query: '', categorySuggestions: { categories: [{ categoryId, title: 'Title' }] } };
  expect(getRelatedCategories(suggestion, tree)).toEqual([
    { label: 'Title', subtitle, url: `shop/pindex/${categoryId}` },
  ]);
});
