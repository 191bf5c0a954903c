import { pillsOf, withoutPill } from './pills';

const selection = { cgid: ['leggings'], c_colour: ['Black', 'Rose'], c_size: ['Black'] };
const facets = ['c_size', 'c_colour', 'c_type'].map((id) => ({ id, title: id, values: [] }));

test('a pill stands for each chosen value of the filters that are offered', () => {
  expect(pillsOf(selection, facets)).toEqual([
    { id: 'c_colour', value: 'Black' },
    { id: 'c_colour', value: 'Rose' },
    { id: 'c_size', value: 'Black' },
  ]);
  expect(pillsOf(selection, facets, ['c_colour'])).toEqual([{ id: 'c_size', value: 'Black' }]);
  expect(pillsOf(undefined, facets)).toEqual([]);
});

test.each([
  [
    { id: 'c_colour', value: 'Rose' },
    { ...selection, c_colour: ['Black'] },
  ],
  [
    { id: 'c_size', value: 'Black' },
    { cgid: ['leggings'], c_colour: ['Black', 'Rose'] },
  ],
])('without %j the rest stays, the category too', (pill, expected) => {
  expect(withoutPill(selection, pill)).toEqual(expected);
});
