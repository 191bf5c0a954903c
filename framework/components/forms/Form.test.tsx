/*
 * Drives the form as its users do, to check that what was typed outlives new renders: those with a
 * late or new `value`, and those with other children.
 */
import { press } from '@platform/in-tests';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Text, TextInput } from 'react-native';
import { Form, type FormHandle } from './Form';
import type { FormRecord } from './field-kinds';
import type { FormEntries } from './form-record';

const fieldsTypes = { name: 'text', city: 'optionalText' } as const;
const field = (label: string) => screen.getByLabelText(label);

// The owner stores its answers in `echoes` instead of applying them at once, so the test chooses
// when each one arrives.
test('an owner that hands back late what it was told takes nothing away, but can give another record', async () => {
  const form = createRef<FormHandle>();
  const echoes: Array<() => void> = [];
  const told: Array<FormRecord | undefined> = [];
  function Owner() {
    const [value, setValue] = useState<FormEntries>({ id: 7, name: 'A' });
    return (
      <>
        <Text role="button" onPress={() => setValue({ id: 8, name: 'Ada' })}>
          Another
        </Text>
        <Form
          ref={form}
          fieldsTypes={fieldsTypes}
          value={value}
          onChange={(record) => {
            // Two entries for each change. They must match, so getValue already gives the new text
            // inside onChange, before the owner has drawn anything again.
            told.push(record, form.current?.getValue());
            echoes.push(() => setValue((others) => ({ ...others, ...record })));
          }}
        />
      </>
    );
  }
  await render(<Owner />);
  await userEvent.type(field('name'), 'da');
  const [first, second] = ['Ad', 'Ada'].map((name) => ({ name, city: undefined }));
  expect(told).toEqual([first, first, second, second]);
  // Hands back "Ad" while the field holds "Ada"; the older text must not win.
  await act(async () => echoes[0]?.());
  expect(field('name')).toHaveDisplayValue('Ada');
  await userEvent.type(field('city'), 'P');
  // The first of these still has no city, though "P" has been typed by now.
  for (const echo of echoes.slice(1)) await act(async () => echo());
  expect(field('city')).toHaveDisplayValue('P');
  // This record has the same name but no city and never came from onChange, so it replaces what
  // was typed.
  await press('Another');
  expect(field('city')).toHaveDisplayValue('');
});

// The null holds the first place among the children. If the form dropped it, the input would move
// from first to second place once the text appears, and be mounted anew without its text.
test('what stands below the fields keeps what was typed in it', async () => {
  const form = (isWrong: boolean) => (
    <Form fieldsTypes={fieldsTypes}>
      {isWrong ? <Text>Wrong</Text> : null}
      <TextInput aria-label="Own" />
    </Form>
  );
  await render(form(false));
  await userEvent.type(field('Own'), 'Hi');
  await screen.rerender(form(true));
  expect(field('Own')).toHaveDisplayValue('Hi');
});
