/*
 * Drives the search screen through its field and buttons, and checks what reaches its owner and
 * what is offered again later. The history is kept in storage and outlives a mounted screen, which
 * is why the first test unmounts the screen and renders it anew.
 */
import { press } from '@platform/in-tests';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SearchScreen } from './SearchScreen';
import { clear } from './search-history';

beforeEach(clear);

const field = () => screen.getByLabelText('search bar');
const submit = async (text: string) => {
  await fireEvent.changeText(field(), text);
  await fireEvent(field(), 'submitEditing');
};

test('what was searched for and pressed is offered again, until it is cleared', async () => {
  const onInputSubmit = jest.fn();
  const onResultPress = jest.fn();
  const linen = { title: 'Linen dress', id: '1' };
  const search = (results?: Array<typeof linen>) => (
    <SearchScreen results={results} onInputSubmit={onInputSubmit} onResultPress={onResultPress} />
  );
  await render(search());
  expect(screen.queryByText('RECENT SEARCHES:')).not.toBeOnTheScreen();
  await submit('dress');
  expect(onInputSubmit).toHaveBeenCalledWith('dress');
  expect(await screen.findByRole('button', { name: 'Search dress' })).toBeOnTheScreen();

  // Now that results are given, the rows are results, and the press puts the whole item, id
  // included, into the history.
  await screen.rerender(search([linen]));
  await press('Search Linen dress');
  await screen.unmount();
  await render(search());
  await screen.findByRole('button', { name: 'Search Linen dress' });
  await submit('socks');
  await screen.findByRole('button', { name: 'Search socks' });
  await press('Search Linen dress');
  // The first press was on a result, the second on its entry read back from storage, and both hand
  // over the same fields.
  expect(onResultPress.mock.calls).toEqual([[linen], [linen]]);

  await press('Clear Recent Search');
  expect(screen.queryByText('RECENT SEARCHES:')).not.toBeOnTheScreen();
});

test('an empty list of results leaves the screen empty, no list at all does not', async () => {
  const popular = () => <Text>Popular</Text>;
  await render(<SearchScreen results={[]} renderNoResults={popular} />);
  // An empty list means a search that found nothing, so even renderNoResults isn't called.
  expect(screen.queryByText('Popular')).not.toBeOnTheScreen();
  await render(<SearchScreen renderNoResults={popular} />);
  expect(screen.getByText('Popular')).toBeOnTheScreen();
});
