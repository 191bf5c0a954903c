/*
 * Checks which titles become links and how many separators stand between three items.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Breadcrumbs } from './Breadcrumbs';

test('leads back to what can be pressed, with a separator between two', async () => {
  const onPress = jest.fn();
  const items = [{ title: 'Clothing', onPress }, { title: 'Dresses', href: '/dresses' }, { title: 'Midi' }];
  await render(<Breadcrumbs items={items} separator="" />);
  await fireEvent.press(screen.getByRole('link', { name: 'Clothing' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  // "Dresses" has an address but no onPress, so it stays plain text.
  expect(screen.getAllByRole('link')).toHaveLength(1);
  // Three items have two gaps. The trailing separator below adds the third.
  expect(screen.getAllByText('>')).toHaveLength(2);
  await screen.rerender(<Breadcrumbs items={items} showTrailingSeparator />);
  expect(screen.getAllByText('>')).toHaveLength(3);
});
