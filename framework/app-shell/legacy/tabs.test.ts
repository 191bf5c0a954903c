/*
 * Checks how the older fields of a tab end up in its options, and how often they warn.
 */
import { deprecatedOptions } from './tabs';

const icon = 1;
const options = { topBar: { title: { fontSize: 20 } }, bottomTab: { badge: '2' } };

// In the last row, the label warns for the title and, beside an icon, for the tab's text; the
// icon's warning makes 3.
test.each([
  [{ options }, options, 0],
  [{ label: 'Bag' }, { topBar: { title: { text: 'Bag' } } }, 1],
  [{ icon, selectedIcon: 2 }, { bottomTab: { icon, selectedIcon: 2 } }, 2],
  [
    { options, label: 'Bag', icon },
    { topBar: { title: { text: 'Bag', fontSize: 20 } }, bottomTab: { badge: '2', text: 'Bag', icon } },
    3,
  ],
])('a tab with %j has the options %j, and %i warnings', (tab, expected, warnings) => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  expect(deprecatedOptions({ name: 'bag', ...tab })).toEqual(expected);
  expect(warn).toHaveBeenCalledTimes(warnings);
  warn.mockRestore();
});
