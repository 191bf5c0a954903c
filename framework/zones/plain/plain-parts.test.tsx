import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { SerializableDivider } from './SerializableDivider';
import { SerializableProgressBar } from './SerializableProgressBar';
import { SerializableScrollView } from './SerializableScrollView';
import { extractHostStyles, extractSandwichedStyles } from './style-functions';

/** The styles of the outermost view of a part, and of those directly in it. */
async function draw(part: ReactElement) {
  await render(part);
  const outer = screen.root;
  const inner = (outer?.children ?? []).filter((child) => typeof child !== 'string');
  return [outer, ...inner].map((view) => StyleSheet.flatten(view?.props.style));
}

test.each([
  ['a quarter', { min: 0, max: 200, value: 50 }, '25%'],
  ['more than there is', { max: 200, value: 300 }, '150%'],
  ['a range without an end', { value: 50 }, '0%'],
])('the progress bar fills %s', async (_, props, width) => {
  const [, filled] = await draw(<SerializableProgressBar {...props} />);
  expect(filled.width).toBe(width);
});

test('a line keeps clear of one end', async () => {
  const style = { height: 2, backgroundColor: 'red' };
  const [outer, gap, line] = await draw(
    <SerializableDivider mode="insetRight" insetWidth={16} style={style} />,
  );
  expect(outer).toMatchObject({ height: 2, backgroundColor: 'transparent', flexDirection: 'row-reverse' });
  expect(gap).toEqual({ height: '100%', width: 16 });
  expect(line).toEqual({ height: '100%', flexGrow: 1, backgroundColor: 'red' });
});

test.each([
  ['lays out its content', {}, { alignItems: 'center' }],
  ['gives way to one for the content', { contentContainerStyle: { padding: 4 } }, { padding: 4 }],
])('the style of what scrolls %s', async (_, props, expected) => {
  await render(<SerializableScrollView style={{ height: 40, alignItems: 'center' }} {...props} />);
  expect(StyleSheet.flatten(screen.root?.props.contentContainerStyle)).toEqual(expected);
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
