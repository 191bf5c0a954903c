import { isOk } from '@framework/cellary/result';
import { parseMixedExpression } from '@framework/query-language/parser';
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { SerializableDivider } from './SerializableDivider';
import { SerializableProgressBar } from './SerializableProgressBar';
import { SerializableScrollView } from './SerializableScrollView';
import { extractHostStyles, extractSandwichedStyles } from './style-functions';

interface Drawn {
  props: { style?: TextStyle; contentContainerStyle?: TextStyle };
  children: Array<Drawn | string> | null;
}

/** The outermost view of a part, and those directly in it. */
async function draw(part: ReactElement) {
  await render(part);
  const outer = screen.toJSON() as unknown as Drawn;
  const inner = (outer.children ?? []).filter((child) => typeof child !== 'string');
  return { outer, inner: inner.map(({ props }) => StyleSheet.flatten(props.style) ?? {}) };
}

const missing = parseMixedExpression('{{ $parent[9] }}');

test.each([
  ['a quarter', { min: 0, max: 200, value: 50 }, '25%'],
  ['more than there is', { max: 200, value: 300 }, '150%'],
  ['a range without an end', { value: 50 }, '0%'],
  ['a value that can’t be had', { max: 200, value: isOk(missing) && missing.ok }, '0%'],
])('the progress bar fills %s', async (_, props, width) => {
  const { inner } = await draw(<SerializableProgressBar {...(props as { value: number })} />);
  expect(inner[0]?.width).toBe(width);
});

test('a line keeps clear of one end', async () => {
  const style = { height: 2, backgroundColor: 'red' };
  const { outer, inner } = await draw(
    <SerializableDivider mode="insetRight" insetWidth={16} style={style} />,
  );
  expect(StyleSheet.flatten(outer.props.style)).toMatchObject({
    height: 2,
    backgroundColor: 'transparent',
    flexDirection: 'row-reverse',
  });
  expect(inner).toEqual([
    { height: '100%', width: 16 },
    { height: '100%', flexGrow: 1, backgroundColor: 'red' },
  ]);
});

test('the style of what scrolls lays out its content, unless that has a style of its own', async () => {
  const style = { height: 40, alignItems: 'center' } as const;
  const { outer } = await draw(<SerializableScrollView style={style} />);
  expect(StyleSheet.flatten(outer.props.contentContainerStyle)).toEqual({ alignItems: 'center' });
  const own = await draw(<SerializableScrollView style={style} contentContainerStyle={{ padding: 4 }} />);
  expect(StyleSheet.flatten(own.outer.props.contentContainerStyle)).toEqual({ padding: 4 });
});

test('in nested views, what shows the children stays with them', () => {
  const style = { flex: 1, display: 'flex', flexDirection: 'row', height: 40, padding: 4 } as const;
  expect(extractHostStyles(style)).toEqual([
    { flex: 1, height: 40 },
    { display: 'flex', flexDirection: 'row', padding: 4, height: '100%' },
  ]);
  expect(extractSandwichedStyles(style)).toEqual([
    { flex: 1, height: 40 },
    { padding: 4, height: '100%' },
    { display: 'flex', flexDirection: 'row' },
  ]);
});
