/*
 * Covers how given props are merged with defaults, and that a component with defaults can still be
 * reached through a ref. The table runs mergeProps once for each pairing of a default with a given
 * value.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Component, createRef } from 'react';
import { Text } from 'react-native';
import { applyDefaults, mergeProps } from './apply-defaults';

const margin = { margin: 4 };

// The kind of the default decides: lists grow, records are merged, and anything else is replaced,
// even by a value of another type. For a record default, 12 gives [margin, 12], while 'wide' is no
// style and is dropped.
test.each([
  ['a text gives way', 'old', 'new', 'new'],
  ['an empty default gives way', 0, 5, 5],
  ['a list grows by an item', ['a'], 'b', ['a', 'b']],
  ['a list grows by a list', ['a'], ['b', 'c'], ['a', 'b', 'c']],
  ['a record takes the fields given', margin, { padding: 2 }, { margin: 4, padding: 2 }],
  ['a record is copied for null', margin, null, margin],
  ['a style sheet entry is laid over a record', margin, 12, [margin, 12]],
  ['a record stays for a text', margin, 'wide', margin],
])('%s', (_, byDefault, given, expected) => {
  const defaults = { prop: byDefault, other: 1 };
  expect(mergeProps<object>(defaults, { prop: given, own: 2 })).toEqual({
    prop: expected,
    other: 1,
    own: 2,
  });
  // The same defaults serve every drawing, so a merge that wrote into them would make a list grow
  // each time.
  expect(defaults).toEqual({ prop: byDefault, other: 1 });
});

class Field extends Component<{ label?: string; hint?: string }, { value: unknown }> {
  state = { value: '' };
  setValue = (value: unknown) => this.setState({ value });
  render = () => <Text>{`${this.props.label} ${this.props.hint} ${this.state.value}`}</Text>;
}

test('a class with defaults hands a value on to what it wraps', async () => {
  const WithDefaults = applyDefaults({ label: 'Email' }, Field);
  const field = createRef<Pick<Field, 'setValue'>>();
  await render(<WithDefaults ref={field} hint="required" />);
  await act(() => field.current?.setValue('mia@shop.example'));
  // One word from each source: the default label, the given hint, and the value set through the
  // ref.
  expect(screen.getByText('Email required mia@shop.example')).toBeOnTheScreen();
});
