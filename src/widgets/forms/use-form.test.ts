import { act, renderHook } from '@testing-library/react-native';
import { defineSchema, regexSchemaPresets, requiredText } from './rules';
import { useForm } from './use-form';

const schema = defineSchema({
  city: requiredText('Where?').trim(),
  postalCode: regexSchemaPresets().postalCode,
});
const initialValues = { city: '', postalCode: '', countryCode: 'us' };
const onSubmit = jest.fn(async (_: typeof initialValues) => {});

async function openForm({ validateOnSubmitOnly = false } = {}) {
  const { result } = await renderHook(() =>
    useForm({ initialValues, schema, validateOnSubmitOnly, onSubmit }),
  );
  return {
    state: () => result.current,
    submit: () => act(() => result.current.submitForm()),
    /** All at once, as a chosen address is. */
    write: (values: Partial<typeof initialValues>) =>
      act(async () => {
        for (const [name, value] of Object.entries(values)) result.current.setFieldValue(name, value);
      }),
    leave: (name: string) => act(async () => result.current.setFieldTouched(name)),
  };
}

beforeEach(() => onSubmit.mockReset());

test('every field is judged after each change, also of several fields at once', async () => {
  const { state, write, leave } = await openForm();
  expect(state().isValid).toBe(true);
  await leave('city');
  expect(state().errors).toEqual({ city: 'Where?', postalCode: 'Postal code must be 5 or 9 characters' });
  await write({ city: 'New Farm', postalCode: '4005', countryCode: 'au' });
  expect(state().errors).toEqual({});
  await write({ countryCode: 'us' });
  expect(state().isValid).toBe(false);

  await act(() => state().resetForm());
  expect(state()).toMatchObject({ values: initialValues, errors: {} });
  expect(state().textInput('city').touched).toBe(false);
});

test('a form can also be judged at each submit alone', async () => {
  const { state, submit, write, leave } = await openForm({ validateOnSubmitOnly: true });
  await write({ city: 'New Farm' });
  await leave('postalCode');
  expect(state().errors).toEqual({});
  expect(await submit()).toBe(false);
  const errors = { postalCode: 'Postal code must be 5 or 9 characters' };
  await write({ city: 'Venice ', postalCode: '90210' });
  expect(state().errors).toEqual(errors);
  expect(await submit()).toBe(true);
  expect(onSubmit.mock.calls).toEqual([[{ city: 'Venice', postalCode: '90210', countryCode: 'us' }]]);
});

test('what the shop finds wrong stands until it is changed', async () => {
  const { state, submit, write, leave } = await openForm();
  onSubmit.mockImplementation(async () => state().setFieldError('postalCode', 'Nobody lives there'));
  await write({ city: 'New Farm', postalCode: '90210' });
  await submit();
  await leave('postalCode');
  expect(state().errors).toEqual({ postalCode: 'Nobody lives there' });
  await write({ postalCode: '90211' });
  expect(state().errors).toEqual({});
});

test('a form that is sent twice at once arrives once, and what goes wrong is logged', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const { state, write } = await openForm();
  await write({ city: 'New Farm', postalCode: '90210' });
  const error = new Error('No answer');
  onSubmit.mockRejectedValue(error);
  const sendTwice = () => act(() => Promise.all([state().submitForm(), state().submitForm()]));
  expect(await sendTwice()).toEqual([true, true]);
  expect(log.mock.calls).toEqual([[error]]);
  await sendTwice();
  expect(onSubmit).toHaveBeenCalledTimes(2);
});
