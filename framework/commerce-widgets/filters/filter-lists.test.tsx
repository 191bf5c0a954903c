/*
 * Drives the two lists of filters as a shopper would, by pressing values and buttons, and reads
 * the outcome from `onApply`, `onReset` and the screen. The table runs the rules of a selection
 * through `FilterList`; the later tests take `FilterListDrilldown`, where a filter must be opened
 * before its values can be pressed. What lasts across a rerender depends on whether the owner
 * hands in the same object or another.
 */
import { press } from '@platform/in-tests';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FilterList } from './FilterList';
import { FilterListDrilldown, type FilterListDrilldownProps } from './FilterListDrilldown';
import type { FilterSelection } from './use-filter-selection';

/**
 * The id doubles as the title, and a value is its title in lower case: 'Rose' is pressed, 'rose'
 * is applied.
 */
const filter = (id: string, ...titles: string[]) => ({
  id,
  title: id,
  values: titles.map((title) => ({ title, value: title.toLowerCase() })),
});
const items = [filter('cgid', 'Dresses', 'Tops'), filter('Colour', 'Black', 'Rose', 'White')];

/**
 * Throws when the value isn't on show, so a closed filter can't pass for an unticked one.
 */
const isTicked = (name: string) => screen.getByRole('button', { name }).props.accessibilityState.selected;

// Each case gives the single-choice filters, the selection at the start, the presses and what is
// applied. With 'Colour' as a single choice, 'White' then 'Black' leaves `['black']`, while 'cgid'
// is untouched by that rule and gains 'tops'.
test.each<[string, string[], FilterSelection, presses: string[], applied: FilterSelection]>([
  [
    'adds values in the order of the presses',
    ['cgid'],
    {},
    ['White', 'Black'],
    { Colour: ['white', 'black'] },
  ],
  ['takes a value back', ['cgid'], { Colour: ['white', 'black'] }, ['White'], { Colour: ['black'] }],
  ['keeps the empty list of a last value', ['cgid'], { Colour: ['white'] }, ['White'], { Colour: [] }],
  ['replaces the value of a single choice', ['cgid'], { cgid: ['tops'] }, ['Dresses'], { cgid: ['dresses'] }],
  ['keeps a single choice that is pressed again', ['cgid'], { cgid: ['tops'] }, ['Tops'], { cgid: ['tops'] }],
  [
    'lets any filter have one value only',
    ['Colour'],
    {},
    ['White', 'Black', 'Tops'],
    { Colour: ['black'], cgid: ['tops'] },
  ],
  ['hands back what no filter knows', ['cgid'], { gone: ['x'] }, ['Rose'], { gone: ['x'], Colour: ['rose'] }],
])('a selection %s', async (_, singleFilterIds, selectedItems, presses, applied) => {
  const onApply = jest.fn();
  // A copy to compare with at the end, since the owner's object must come through the presses
  // unchanged.
  const before = structuredClone(selectedItems);
  await render(
    <FilterList
      items={items}
      selectedItems={selectedItems}
      singleFilterIds={singleFilterIds}
      accordionProps={{ state: 'open' }}
      onApply={onApply}
      onReset={jest.fn()}
    />,
  );
  // One press after another: a toggle builds on the selection of the last render, so each must be
  // drawn before the next.
  for (const name of presses) await press(name);
  await press('APPLY');
  expect(onApply).toHaveBeenCalledWith(applied);
  expect(selectedItems).toEqual(before);
});

const drilldown = (props?: Partial<FilterListDrilldownProps>) => (
  <FilterListDrilldown items={items} onApply={jest.fn()} onReset={jest.fn()} {...props} />
);

test('what is ticked stays until the owner hands in another selection', async () => {
  const selectedItems = { Colour: ['black'] };
  await render(drilldown({ selectedItems }));
  await press(/Colour/);
  await press('Rose');
  await screen.rerender(drilldown({ selectedItems }));
  expect([isTicked('Black'), isTicked('Rose')]).toEqual([true, true]);
  // Equal content in a new object is enough to drop the pending 'Rose'.
  await screen.rerender(drilldown({ selectedItems: { ...selectedItems } }));
  expect([isTicked('Black'), isTicked('Rose')]).toEqual([true, false]);
  await screen.rerender(drilldown());
  expect([isTicked('Black'), isTicked('Rose')]).toEqual([false, false]);
});

test('an open filter takes its new values, and closes when the listing loses it', async () => {
  await render(drilldown());
  await press(/Colour/);
  await screen.rerender(drilldown({ items: [filter('Colour', 'Green')] }));
  expect(screen.getByText('Green')).toBeOnTheScreen();
  await screen.rerender(drilldown({ items: [filter('Size', '8')] }));
  expect(screen.getByText('Refine')).toBeOnTheScreen();
  // 'Colour' is back in the listing but must stay closed, so its values are not on show.
  await screen.rerender(drilldown());
  expect(screen.queryByText('Black')).not.toBeOnTheScreen();
});

test('the buttons of a drill-down list tell that they were pressed, a choice that applies at once does not', async () => {
  const onApply = jest.fn();
  const onReset = jest.fn();
  await render(drilldown({ onApply, onReset, applyOnSelect: true }));
  await press(/Colour/);
  await press('Rose');
  // `lastCall` holds all arguments, so this also proves that no second one came with a choice
  // applied at once.
  expect(onApply.mock.lastCall).toEqual([{ Colour: ['rose'] }]);
  // Inside an open filter this leads back to the list, where the count of chosen values stands
  // behind the name.
  await press('Colour');
  expect(screen.getByText('Colour (1)')).toBeOnTheScreen();
  await press('Done');
  expect(onApply.mock.lastCall).toEqual([{ Colour: ['rose'] }, { isButtonPress: true }]);
  await press('Clear All');
  expect(onReset).toHaveBeenCalledWith({ isButtonPress: true });
  expect(screen.queryByText('Clear All')).not.toBeOnTheScreen();
});

// `undefined` leaves the closing picture at its default, while `null` takes it away and turns the
// same button into one that applies.
test.each([
  ['closes the list', undefined, 'onClose'],
  ['applies, where there is no picture for closing', null, 'onApply'],
] as const)('the button in the header %s', async (_, closeIcon, called) => {
  const actions = { onClose: jest.fn(), onApply: jest.fn() };
  await render(drilldown({ ...actions, closeIcon }));
  await press('Done');
  // Only one of the two callbacks may have been called; the next line tells which.
  expect(Object.entries(actions).filter(([, { mock }]) => mock.calls.length > 0)).toHaveLength(1);
  expect(actions[called]).toHaveBeenCalledTimes(1);
});

test('a renderer of the caller may leave some rows to the list', async () => {
  await render(
    drilldown({
      // `renderOwn` draws the list's row for whatever the caller doesn't draw itself.
      renderFilterItem: (item, index, _chosen, _open, renderOwn) =>
        item.id === 'cgid' ? <Text>Sorting</Text> : renderOwn({ item, index }, true),
      // Here `renderOwn` takes the filter first and returns the function that draws the value.
      renderFilterItemValue: (item, index, value, select, _selected, renderOwn) =>
        value.title === 'Rose' ? (
          <Text onPress={select}>Pink</Text>
        ) : (
          renderOwn(item, true)({ item: value, index })
        ),
    }),
  );
  expect(screen.getByText('Sorting')).toBeOnTheScreen();
  await press(/Colour/);
  await fireEvent.press(screen.getByText('Pink'));
  await press('White');
  await press('Colour');
  // The summary names the value by its title, not by the 'Pink' that the caller drew, so `select`
  // has ticked the real value.
  expect(screen.getByText('Rose, White')).toBeOnTheScreen();
});
