/*
 * Checks which marks a row draws as its state and its filter vary. Title and marks are read
 * together as the text of the whole row.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SelectableRow, type SelectableRowProps } from './SelectableRow';

/**
 * Marks made of text can be read back, whereas the row's own tick is a bare `View` and leaves just
 * 'Shorts'.
 */
const marks = {
  renderCheckMark: () => <Text>(x)</Text>,
  renderUncheckMark: () => <Text>( )</Text>,
  filterIdForCustomCheckedMark: ['type'],
};

test.each<[string, SelectableRowProps, text: string]>([
  ['chosen', { selected: true }, 'Shorts(x)'],
  ['not chosen', {}, 'Shorts( )'],
  ['chosen in a filter that has custom marks', { selected: true, filterItemId: 'type' }, 'Shorts(x)'],
  ['chosen in another filter', { selected: true, filterItemId: 'colour' }, 'Shorts'],
  ['not chosen in another filter', { filterItemId: 'colour' }, 'Shorts'],
  ['chosen with ring and dot', { selected: true, radioButton: true }, 'Shorts( )'],
])('the custom marks of a row that is %s', async (_, props, text) => {
  await render(<SelectableRow title="Shorts" {...marks} {...props} />);
  expect(screen.root).toHaveTextContent(text);
});
