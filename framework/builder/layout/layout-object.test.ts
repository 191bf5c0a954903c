import type { BuilderTheme } from '@framework/builder/service/documents';
import {
  formatApiComponentsAsLayoutBuilderObject as format,
  type LayoutBuilderObject,
} from './layout-object';
import { getAppliedTheme } from './theme';

type Id = number | string | null;

const component = (id: Id, parent_id: Id) => ({
  id,
  parent_id,
  name: `n${id}`,
  type: `T${id}V1`,
});

/** Reads like "1(2(3)4)". */
const outline = ({ id, childObjects }: LayoutBuilderObject): string =>
  childObjects ? `${id}(${childObjects.map(outline).join(' ')})` : id;

test.each([
  ['no components', [], 'Unknown'],
  ['a root alone', [component(1, null)], '1'],
  [
    'components in each other, in the order of the list',
    [component(1, null), component(3, 2), component(2, null), component(5, null), component(4, 2)],
    '1(2(3 4) 5)',
  ],
  [
    'components that hang on the root by its id, on nobody or on each other',
    [component(1, null), component(2, 1), component(3, 99), component(4, 5), component(5, 4)],
    '1',
  ],
  [
    'components without an id, with one as a text, and with the id of another that holds it',
    [component(1, null), component(null, null), component('2', null), component(3, 2), component(3, 3)],
    '1(null 2(3(3)))',
  ],
])('a screen of %s', (_, components, expected) => {
  expect(outline(format(components))).toBe(expected);
});

test('of a long screen, each component is asked once where it hangs', () => {
  let questions = 0;
  const components = Array.from({ length: 100 }, (_, id) => ({
    ...component(id, null),
    get parent_id() {
      questions += 1;
      return id < 2 ? null : id - 1;
    },
  }));
  expect(outline(format(components))).toMatch(/^0\(1\(2\(.*\(99\)+$/);
  expect(questions).toBeLessThanOrEqual(components.length);
});

test('what the app has for a component is laid into it, but not into the root', () => {
  const screen = format([component(1, null), component(2, null)], undefined, (type) => ({ for: type }));
  expect([screen.props, screen.childObjects?.[0]?.props]).toEqual([undefined, { for: 'T2V1' }]);
});

test('a style has the colours of the palette, the last one for each attribute', () => {
  const color = (id: number | undefined, color_palette: string) => ({
    id,
    name: `c${id}`,
    theme_color_values: [{ color_palette, value: `#${id}` }],
  });
  const links = [
    { attribute_name: 'color', theme_color_id: 1 },
    { attribute_name: 'color', theme_color_id: 2 },
    { attribute_name: 'backgroundColor', theme_color_id: 3 },
    { attribute_name: null, theme_color_id: 1 },
  ];
  const theme: BuilderTheme = {
    theme_colors: [color(1, 'light'), color(2, 'light'), color(3, 'dark'), color(undefined, 'light')],
    theme_styles: [{ id: 1, name: 's', value: { fontSize: 12 }, theme_style_theme_colors: links }],
  };
  const { colors, styles } = getAppliedTheme('light', theme);
  expect(colors.map(({ id }) => id)).toEqual([1, 2, -1]);
  expect(styles).toEqual([{ id: 1, name: 's', value: { fontSize: 12, color: '#2' } }]);
});
