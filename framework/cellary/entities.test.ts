/*
 * Checks the entity reducers and selectors on a small collection, first directly and then through
 * a lens. Besides the contents, the tests fix which objects keep their identity, because a change
 * is noticed by comparing references.
 */
import { createEntityAdaptor, defaultIdSelector, type EntityState } from './entities';
import { createLens } from './lens';

interface Review {
  id: string;
  stars: number;
}

const lens = createLens<{ reviews?: EntityState<Review> }>().fromPath('reviews');
const { empty, reducers, lensedReducers, selectors } = createEntityAdaptor({
  idSelector: defaultIdSelector,
  lens,
});

const [a, b, c] = ['a', 'b', 'c'].map((id) => ({ id, stars: 1 })) as [Review, Review, Review];
const newA = { id: 'a', stars: 5 };
/**
 * Holds the very objects a and b, which the identity checks below depend on.
 */
const held = reducers.setAll([a, b])(empty);

// Adding keeps the first entity of an id: of c, newA and a five-star c, only the first c gets in,
// and a keeps its one star.
test.each([
  ['addOne', reducers.addOne(c), [a, b, c]],
  ['addMany of which some are there already', reducers.addMany([c, newA, { ...c, stars: 5 }]), [a, b, c]],
  ['setOne', reducers.setOne(newA), [newA, b]],
  ['setMany', reducers.setMany([c, newA]), [newA, b, c]],
  ['setAll', reducers.setAll([c, newA]), [c, newA]],
  ['setAll in another order', reducers.setAll([b, a]), [b, a]],
  ['removeOne', reducers.removeOne('a'), [b]],
])('%s', (_, update, expected) => {
  const reviews = update(held);
  expect(selectors.selectAll({ reviews })).toEqual(expected);
  // The selector goes by the ids, so an entity left behind without its id would show only here.
  expect(Object.keys(reviews.entities).sort()).toEqual([...reviews.ids].sort());
});

test.each([
  ['adding what is there', reducers.addMany([newA, b])],
  ['setting the same entities', reducers.setAll([a, b])],
  ['removing what is not there', reducers.removeOne('c')],
])('%s keeps the collection', (_, update) => {
  expect(update(held)).toBe(held);
});

test('replacing an entity keeps the list of ids, by which others notice who has come and gone', () => {
  expect(reducers.setOne(newA)(held).ids).toBe(held.ids);
});

test('the lensed reducers change the collection where it is, and nothing where there is none', () => {
  const changed = lensedReducers.removeOne('a')({ reviews: held });
  expect(selectors.selectById('b')(changed)).toBe(b);
  // Plain objects inherit a 'constructor', which must not pass for an entity.
  for (const id of ['a', 'constructor']) expect(selectors.selectById(id)(changed)).toBeUndefined();
  const without = {};
  expect(lensedReducers.addOne(a)(without)).toBe(without);
  expect(selectors.selectAll(without)).toEqual([]);
});
