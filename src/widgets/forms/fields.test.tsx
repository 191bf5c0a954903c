import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { FormDatePicker } from './FormDatePicker';
import { FormPicker } from './FormPicker';
import { FormTextInput } from './FormTextInput';
import { PhoneInput } from './PhoneInput';
import { SwitchRow } from './SwitchRow';

const setField = jest.fn();

beforeEach(() => setField.mockClear());

test('an error is read out, and hides while the shopper types if the form wants that', async () => {
  const touch = jest.fn();
  const message = 'Please enter a valid email address';
  const props = {
    title: 'Email',
    formFieldName: 'email',
    errorsMessage: message,
    setFormikFieldTouched: touch,
    formikValidateOnChange: false,
    formikValidateOnBlur: true,
  };
  await render(<FormTextInput {...props} />);
  const type = () => userEvent.type(screen.getByLabelText('Email'), 'a');
  expect(screen.queryByText(message)).toBeNull();
  await type();
  expect(touch.mock.calls).toEqual([['email', true]]);

  await screen.rerender(<FormTextInput {...props} touched />);
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith(message);
  await type();
  expect(touch.mock.calls.slice(1)).toEqual([
    ['email', false],
    ['email', true],
  ]);
});

test('only what belongs to a phone number counts in its field', async () => {
  const props = { title: 'Phone', formFieldName: 'phone', setFormikField: setField, maxLength: 10 };
  await render(<PhoneInput {...props} />);
  await userEvent.paste(screen.getByLabelText('Phone'), '(0412) 345-678 9');
  expect(setField.mock.calls).toEqual([['phone', '0412345678']]);
});

test('the words beside a switch press it, unless it is disabled', async () => {
  const onPress = jest.fn();
  await render(<SwitchRow title="I agree" onPress={onPress} disableAnimation />);
  await userEvent.press(screen.getByText('I agree'));
  expect(screen.getByRole('button', { name: 'I agree' })).toBeSelected();
  await screen.rerender(<SwitchRow title="I agree" onPress={onPress} disabled />);
  await userEvent.press(screen.getByText('I agree'));
  expect(onPress.mock.calls).toEqual([[true]]);
});

/** The wheels of the system, while they show. */
const wheels = (name: string) => screen.container.queryAll(({ type }) => type === name);

const turnWheel = async (name: string, nativeEvent: object) => {
  const [wheel] = wheels(name);
  if (!wheel) throw new Error('The wheel is hidden');
  await fireEvent(wheel, 'change', { nativeEvent });
};

test('a state is chosen from a list, which one choice may shut', async () => {
  const items = ['QLD', 'NSW'].map((value) => ({ value, label: `State of ${value}` }));
  const props = { title: 'State', formFieldName: 'stateCode', setFormikField: setField, items };
  await render(<FormPicker {...props} toggleAfterChange />);
  await userEvent.press(screen.getByRole('button', { name: 'State' }));
  await turnWheel('RNCPicker', { newValue: 'QLD', newIndex: 1 });
  expect(setField.mock.calls).toEqual([['stateCode', 'QLD']]);
  expect(wheels('RNCPicker')).toEqual([]);
  await screen.rerender(<FormPicker {...props} selectedValue="QLD" />);
  expect(screen.getByText('State of QLD')).toBeOnTheScreen();
});

test('the only entry of a list is chosen by itself, once', async () => {
  const props = { formFieldName: 'countryCode', setFormikField: setField };
  const items = () => [{ value: 'nz', label: 'New Zealand' }];
  await render(<FormPicker {...props} items={items()} />);
  await screen.rerender(<FormPicker {...props} items={items()} selectedValue="nz" />);
  expect(setField.mock.calls).toEqual([['countryCode', 'nz']]);
});

test('a day is shown in the order of the region and chosen with wheels', async () => {
  await render(
    <FormDatePicker title="Date" formFieldName="date" setFormikField={setField} selectedValue="2027-02-01" />,
  );
  expect(screen.getByText('02/01/2027')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Date' }));
  await turnWheel('RNDateTimePicker', { timestamp: new Date(2027, 1, 28).getTime() });
  expect(setField.mock.calls).toEqual([['date', '2027-02-28']]);
});
