import { press } from '@platform/in-tests';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { SearchBar, type SearchBarProps } from './SearchBar';

// On iOS the field clears itself.
beforeEach(() => jest.replaceProperty(Platform, 'OS', 'android'));
afterEach(() => jest.restoreAllMocks());

const field = () => screen.getByLabelText('search bar');

/** What the owner hears while a shopper types "dress" and does something. */
async function reports(props: SearchBarProps, act: () => Promise<void>) {
  const heard: string[] = [];
  const hear = (name: string) => (text?: string) => heard.push(`${name} ${text ?? ''}`.trim());
  await render(
    <SearchBar
      onChange={hear('change')}
      onSubmit={hear('submit')}
      onCancel={hear('cancel')}
      showCancel
      {...props}
    />,
  );
  await fireEvent.changeText(field(), 'dress');
  await act();
  return { heard, text: field().props.value };
}

const submit = () => fireEvent(field(), 'submitEditing');

test.each<[string, SearchBarProps, () => Promise<void>, string[], text: string]>([
  ['a submit', {}, submit, ['change dress', 'submit dress'], ''],
  [
    'a submit that keeps the text',
    { shouldClearOnSubmit: false },
    submit,
    ['change dress', 'submit dress'],
    'dress',
  ],
  [
    'a submit of a text that the owner sets',
    { value: 'skirt' },
    submit,
    ['change dress', 'submit dress'],
    'skirt',
  ],
  ['the cancel button', {}, () => press('Cancel search'), ['change dress', 'cancel'], ''],
  [
    'the clear button',
    { clearButtonMode: 'always' },
    () => press('Clear search'),
    ['change dress', 'change'],
    '',
  ],
  [
    'the button in the field',
    { showRightBtnIcon: true, rightBtnIcon: 1 },
    () => press('Search and return results for dress'),
    ['change dress', 'submit dress'],
    '',
  ],
])('%s', async (_, props, act, heard, text) => {
  expect(await reports(props, act)).toEqual({ heard, text });
});
