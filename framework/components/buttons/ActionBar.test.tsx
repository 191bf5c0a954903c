/*
 * Renders three children, the middle one null, and reads the styles they end up with.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ActionBar } from './ActionBar';

test('children share the width, and an empty one keeps its gap', async () => {
  await render(
    <ActionBar separatorWidth={8}>
      <Text>Filter</Text>
      {null}
      <Text style={{ flex: 2 }}>Sort</Text>
    </ActionBar>,
  );
  expect(screen.getByText('Filter')).toHaveStyle({ flex: 1 });
  expect(screen.getByText('Sort')).toHaveStyle({ flex: 2 });
  // `Children.count` includes the null, so `last` is 2 and the indexes 0 and 1 each get a gap.
  const gaps = screen.container.queryAll(({ props }) => props.style?.width === 8);
  expect(gaps).toHaveLength(2);
});
