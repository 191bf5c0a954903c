/*
 * Draws the ready forms whole and uses them as a shopper would: finds fields by their labels,
 * types, presses the button and reads the lines of errors. Mocks for `onSubmit` and for the
 * console's warnings are shared by the tests and emptied before each. The tests follow what a form
 * keeps when its owner draws it again, and what the owner's options replace.
 */
import type { FormEntries } from '@framework/components/forms/form-record';
import { render, screen, userEvent } from '@testing-library/react-native';
import { AddressForm } from './AddressForm';
import { ChangePassword } from './ChangePassword';
import { LoginForm } from './LoginForm';
import { PromoForm } from './PromoForm';
import { RegistrationForm } from './RegistrationForm';
import { UpdateNameOrEmail } from './UpdateNameOrEmail';

const onSubmit = jest.fn();
const warn = jest.spyOn(console, 'warn').mockImplementation();

// Clearing forgets the calls but leaves the silent `warn` in place.
beforeEach(() => jest.clearAllMocks());

/**
 * Typing adds to what a field holds, so it is emptied first.
 */
const type = async (label: string, text: string) => {
  const field = screen.getByLabelText(label);
  await userEvent.clear(field);
  await userEvent.type(field, text);
};
const submit = () => userEvent.press(screen.getByRole('button', { name: 'Submit' }));
/**
 * A line may be made of several children, hence the join. A field that fails without a message
 * would not be seen here.
 */
const errors = () => screen.queryAllByRole('alert').map((line) => line.children.join(''));

test('a form is handed on once every field passes, with its texts as they were typed', async () => {
  await render(<RegistrationForm value={{ firstName: 'Ada' }} onSubmit={onSubmit} />);
  // An empty field isn't complained about before the first try to submit.
  expect(errors()).toEqual([]);
  await submit();
  expect(errors()).toEqual([
    'Please enter your last name',
    'Please enter a valid email address',
    'Password should have at least 6 characters',
    'Passwords must match',
  ]);
  await type('*Last Name', 'Lovelace');
  // The space in front doesn't keep the address from passing, and it is still there in the
  // submitted record below.
  await type('*Email Address', ' ada@solvane.example');
  await type('*Password', 'secret');
  // As long as the password and different only in its last letter, so nothing but the comparison
  // can fail.
  await type('*Confirm Password', 'secres');
  await submit();
  expect(errors()).toEqual(['Passwords must match']);
  expect(onSubmit).not.toHaveBeenCalled();

  await type('*Confirm Password', 'secret');
  await submit();
  expect(onSubmit.mock.calls).toEqual([
    [
      {
        firstName: 'Ada',
        lastName: 'Lovelace',
        emailAddress: ' ada@solvane.example',
        password: 'secret',
        confirmPassword: 'secret',
      },
    ],
  ]);
  // The form was drawn many times and is built on AccountForm, yet there is a single notice, under
  // the name of the outer form.
  expect(warn.mock.calls).toEqual([
    ['RegistrationForm is deprecated and will be removed in the next version of Tessel.'],
  ]);
});

test('each form for a password says in its own way that there is none', async () => {
  const { rerender } = await render(<ChangePassword />);
  await submit();
  const tooShort = 'Password should have at least 6 characters';
  // The current password is held to the same length as the new one. The repetition fails too,
  // although both are equally empty.
  expect(errors()).toEqual([tooShort, tooShort, 'Passwords must match']);
  // Another component in the same place starts afresh, so nothing of the form before is left.
  await rerender(
    <UpdateNameOrEmail value={{ firstName: 'Ada', lastName: 'L', emailAddress: 'a@b.example' }} />,
  );
  await submit();
  expect(errors()).toEqual(['Password is missing or invalid']);
  await type('*Password', 'secre');
  // After a try to submit, the line changes with the typing, without another press.
  expect(errors()).toEqual([tooShort]);
});

test('options take the place of those of a field, but a password stays hidden unless they show it', async () => {
  // Neither entry repeats the field's error, and these options replace all of the field's own. So
  // the empty password fails below without a line, and the address falls back on the message of
  // its kind.
  const fieldsOptions = { emailAddress: { label: 'Address' }, password: { label: 'Key' } };
  const { rerender } = await render(<LoginForm fieldsOptions={fieldsOptions} />);
  await submit();
  expect(errors()).toEqual(['Email is required']);
  await type('Address', 'ada');
  expect(errors()).toEqual(['ada is not an valid email']);
  expect(screen.getByLabelText('Key')).toHaveProp('secureTextEntry', true);

  // What was settled at first stays.
  const shown = { password: { label: 'Key', secureTextEntry: false } };
  // AccountForm settled its options and value at the first drawing, so neither the new address nor
  // the shown password gets through.
  await rerender(<LoginForm fieldsOptions={shown} value={{ emailAddress: 'other' }} />);
  expect(screen.getByLabelText('Key')).toHaveProp('secureTextEntry', true);
  expect(screen.getByLabelText('Address')).toHaveDisplayValue('ada');
  // Another `key` makes a new form, which settles the options given now.
  await rerender(<LoginForm key="another" fieldsOptions={shown} />);
  expect(screen.getByLabelText('Key')).toHaveProp('secureTextEntry', false);
});

test('an address has the fields that its owner wants, and keeps its zeros', async () => {
  // Drops two fields, one with `false` and one with `null`, and adds one. The object is built anew
  // at each call, as most owners do it.
  const form = (value: FormEntries) => (
    <AddressForm
      value={value}
      fieldsTypes={{ isPoBox: false, stateCode: null, company: 'optionalText' }}
      fieldsOptions={{ city: { placeholder: 'Suburb' }, company: { placeholder: 'Company' } }}
      onSubmit={onSubmit}
    />
  );
  const ada = {
    firstName: 'Ada',
    lastName: 'L',
    address1: '1 Bay St',
    phone: '0400123456',
    email: 'a@b.example',
  };
  const { rerender } = await render(form(ada));
  expect(screen.queryByRole('switch')).toBeNull();
  await submit();
  // The state would be an error as well if `null` hadn't taken the field out. The city keeps its
  // own error although its placeholder was replaced.
  expect(errors()).toEqual(['Please enter the city', 'Please enter a valid zip code']);
  await type('Suburb', 'Darwin');
  await type('Zip Code', '0800');
  // A copy with the same content doesn't count as another record, so the city and the code just
  // typed stay.
  await rerender(form({ ...ada }));
  await submit();
  const { phone, email, ...name } = ada;
  // Compared as lists of entries, because toEqual ignores both the order of an object's keys and
  // those that are undefined. This way `company` has to come last, and the empty `address2` has to
  // be there.
  expect(Object.entries(onSubmit.mock.calls[0][0])).toEqual(
    Object.entries({
      ...name,
      address2: undefined,
      city: 'Darwin',
      postalCode: '0800',
      phone,
      email,
      company: undefined,
    }),
  );

  // A record with other content does replace what was typed: 'Darwin' gives way to 'Perth'.
  await rerender(form({ ...ada, city: 'Perth' }));
  expect(screen.getByLabelText('Suburb')).toHaveDisplayValue('Perth');
});

test('a single option changes nothing else of the field for promotion codes', async () => {
  await render(<PromoForm fieldsOptions={{ promoCode: { placeholder: 'Voucher' } }} onSubmit={onSubmit} />);
  // The return key comes from the form's own options, which a merge by field name alone would have
  // lost.
  expect(screen.getByLabelText('Voucher')).toHaveProp('returnKeyType', 'go');
  await submit();
  expect(errors()).toEqual(['Please enter a valid promo code']);
});
