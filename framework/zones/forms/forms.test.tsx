/*
 * Draws small pages around a form zone, then types, presses and moves between addresses, and reads
 * the outcome from the inputs, the texts and the actions that reached the app-wide store. The
 * helpers at the top build the parts that openPage draws. Two tests go without a page: one
 * dispatches straight to a store from createFormStore, and the last runs toValidation over parsed
 * rules.
 */
import { isOk } from '@framework/cellary';
import { addContext, noContexts } from '@framework/query-language/contexts';
import { parseMixedExpression } from '@framework/query-language/parser';
import { type Part, startPages } from '@framework/zones/in-tests';
import { press } from '@platform/in-tests';
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { FormBlur, FormRegister, FormReset, FormSetValue, FormUnregister } from './actions';
import { createFormStore } from './form-store';
import { toValidation } from './validation';

/**
 * startPages hooks into beforeAll, so it is called while the file loads, before a test runs.
 */
const { openPage } = startPages();

const text = (words: string, props = {}): Part => ['SerializableText', { text: words, ...props }];
/**
 * The name doubles as the accessibility label, by which the tests find the input again.
 */
const input = (name: string, props = {}): Part => [
  'SerializableTextInput',
  { name, accessibilityLabel: name, ...props },
];
const trigger = (type: string, label: string, props = {}): Part => [
  type,
  { accessibilityRole: 'button', accessibilityLabel: label, ...props },
];
/** Follows the address, too. */
const form = (...parts: Part[]): Part => ['RoutingZone', {}, ['FormZone', {}, ...parts]];

/**
 * Reads the value property, so it sees what the hook hands to the input and not a defaultValue.
 */
const shown = (name: string) => screen.getByLabelText(name).props.value;

test('a form tells what is wrong with it, and is sent once nothing is', async () => {
  // Finds something until a name has been typed. The null beside it in validationRules shows that
  // an empty entry does no harm.
  const needed = '{{ values.name | ifElse :"" :"Tell us your name" }}';
  const { actions } = await openPage([
    form(
      input('name', { validationRules: [null, needed] }),
      input('town', { defaultValue: 'Perth' }),
      text('{{ errors.name }}', { if: '{{ touched.name }}' }),
      text('From {{ values.town }}, {{ submission.status }}'),
      trigger('SubmitFormTrigger', 'Send'),
      trigger('SetFormTouchedTrigger', 'Check'),
      trigger('SetFormUntouchedTrigger', 'Not yet'),
      trigger('SetFormValueTrigger', 'From Hobart', { name: 'town', value: 'Hobart' }),
      trigger('ResetFormValueTrigger', 'From home', { name: 'town' }),
      trigger('ResetFormValueTrigger', 'Nothing'),
    ),
  ]);
  expect(await screen.findByText('From Perth, idle')).toBeOnTheScreen();
  // Sending leaves the field untouched, so the message stays hidden behind its condition on
  // touched.name even though the rule has found something.
  await press('Send');
  expect(screen.queryByText('Tell us your name')).toBeNull();
  await press('Check');
  expect(screen.getByText('Tell us your name')).toBeOnTheScreen();
  await press('Not yet');
  expect(screen.queryByText('Tell us your name')).toBeNull();
  await press('From Hobart');
  expect(shown('town')).toBe('Hobart');
  await press('Nothing');
  await press('From home');
  expect(shown('town')).toBe('Perth');
  // Checked before the name is typed: the first press on "Send" must not have let a submission
  // through.
  expect(actions.filter(({ actionKey }) => actionKey === 'form:submit')).toEqual([]);
  await userEvent.type(screen.getByLabelText('name'), 'Ada');
  // With "Ada" in the field the rule finds nothing, so this press gets through and the status goes
  // from idle to loading.
  await press('Send');
  expect(screen.getByText('From Perth, loading')).toBeOnTheScreen();
});

test('a rule may quote the form, which holds what the rule has found before', async () => {
  // $this is the form's record and not a text, so matches fails, and its failure message becomes
  // the error. That message quotes the form, errors included, so the form has to settle although
  // its own error is part of what the rule reads.
  const quote = '{{ $this | matches :"@" }}';
  await openPage([form(input('name', { validationRules: [quote] }), text('{{ errors.name }}'))]);
  expect(await screen.findByText(/^matches: expected string, got .*"name":""/)).toBeOnTheScreen();
  await userEvent.type(screen.getByLabelText('name'), 'Ada');
  expect(screen.getByText(/"name":"Ada"/)).toBeOnTheScreen();
});

test('a form waits until the typing is over, and the input doesn’t', async () => {
  // The input is there only while the address has "open", which lets the end of the test take it
  // away in the middle of typing.
  const slow = input('name', { debounceMilliseconds: 300, if: '{{ $(RoutingZone).query.open }}' });
  const open = { query: { open: 'yes' } };
  const { actions, moveTo } = await openPage([form(slow)], open);
  const sent = () =>
    actions.filter(({ actionKey }) => actionKey === 'form:set-value').map(({ payload }) => payload);
  // The input must show each text at once. 100 ms pass after each, less than the 300 ms of the
  // debounce.
  const type = async (...texts: string[]) => {
    for (const words of texts) {
      await fireEvent.changeText(screen.getByLabelText('name'), words);
      expect(shown('name')).toBe(words);
      await act(() => jest.advanceTimersByTime(100));
    }
  };
  await screen.findByLabelText('name');
  // The page has loaded under real timers; from here on time moves only by the steps below.
  jest.useFakeTimers();
  await type('a', 'ab', 'abc');
  // "abc" has waited 100 ms already, so this makes 299, and the single millisecond after it
  // completes the 300. The timers of "a" and "ab" were cleared by the next text.
  await act(() => jest.advanceTimersByTime(199));
  expect(sent()).toEqual([]);
  await act(() => jest.advanceTimersByTime(1));
  expect(sent()).toEqual([{ name: 'name', value: 'abc' }]);

  await type('abcd');
  // Only 100 ms after "abcd" the blur sends it without waiting for the rest, which makes two in
  // all.
  await fireEvent(screen.getByLabelText('name'), 'blur');
  expect(sent()).toHaveLength(2);

  await type('abcde');
  // Without "open" the input goes, and its timer with it: "abcde" is never sent, however long the
  // test waits.
  await moveTo({});
  await act(() => jest.advanceTimersByTime(1000));
  expect(sent()).toHaveLength(2);
  expect(actions.map(({ actionKey }) => actionKey)).toContain('form:unregister');
  jest.useRealTimers();
});

test('what was typed outlives a new default and an absence, and nothing else does', async () => {
  // One query entry serves as default and as condition, so an address without it removes both
  // inputs.
  const asked = {
    defaultValue: '{{ $(RoutingZone).query.default }}',
    if: '{{ $(RoutingZone).query.default }}',
  };
  const { moveTo } = await openPage([form(input('typed', asked), input('untouched', asked))], {
    query: { default: 'one' },
  });
  await screen.findByLabelText('typed');
  await fireEvent.changeText(screen.getByLabelText('typed'), 'own');
  await moveTo({ query: { default: 'two' } });
  expect([shown('typed'), shown('untouched')]).toEqual(['own', 'two']);
  // Both fields are gone here. When they return, "own" is still known, while the untouched field
  // takes the default of that moment.
  await moveTo({});
  await moveTo({ query: { default: 'three' } });
  expect([shown('typed'), shown('untouched')]).toEqual(['own', 'three']);
});

test('a reset without a name takes back everything, even what was left in a field that is gone', () => {
  const store = createFormStore();
  const register = (name: string) =>
    store.dispatch(
      FormRegister.create({ name, defaultValue: 'own', subscriptionRoots: [], validate: () => undefined }),
    );
  for (const name of ['here', 'gone']) {
    register(name);
    store.dispatch(FormSetValue.create(name, 'typed'));
    store.dispatch(FormBlur.create(name));
  }
  expect(store.state).toMatchObject({ values: { here: 'typed' }, touched: { here: true } });
  // The field leaves before the reset, so its typed text is no longer that of a registered field.
  // Registering it again shows whether the reset reached that text as well.
  store.dispatch(FormUnregister.create('gone'));
  store.dispatch(FormReset.create());
  register('gone');
  expect(store.state.values).toEqual({ here: 'own', gone: 'own' });
  expect(store.state.touched).toEqual({ here: false, gone: false });
});

test('one option of a group is chosen', async () => {
  // The options come in two spellings, id with title and value with label, and the repeater reads
  // both in one form from the group's "options".
  const group = (name?: string): Part => [
    'RadioGroupComponent',
    {
      name,
      defaultValue: 'm',
      values: [
        { id: 's', title: 'Small' },
        { value: 'm', label: 'Medium' },
      ],
    },
    [
      'SerializableRepeater',
      { type: 'list', data: '{{ options }}' },
      [
        'RadioButtonComponent',
        { value: '{{ value }}', selected: '{{ selected }}', accessibilityLabel: '{{ label }}' },
        text('{{ label }}'),
      ],
    ],
  ];
  await openPage([form(group('size'), text('Size {{ values.size }}'))]);
  expect(await screen.findByText('Size m')).toBeOnTheScreen();
  // Asks anew at each call. getByRole throws unless exactly one radio is checked, so it also
  // proves that no second one is.
  const chosen = () => screen.getByRole('radio', { checked: true });
  expect(chosen()).toHaveTextContent('Medium');
  await userEvent.press(screen.getByText('Small'));
  expect(chosen()).toHaveTextContent('Small');
  expect(screen.getByText('Size s')).toBeOnTheScreen();
});

// The first rule with a truthy result wins: 5 comes out as the text "5" and "Required" is not
// reached, while false, 0 and null count as nothing found. A rule that fails gives its failure as
// the message.
test.each([
  [['{{ "" }}', '{{ "Required" }}'], 'Required'],
  [['{{ false }}', '{{ 0 }}', '{{ null }}'], undefined],
  [['{{ 5 }}', '{{ "Required" }}'], '5'],
  [['{{ $parent[9] }}'], 'Nothing is published at $parent[9]'],
])('the rules %j find %j', (texts, expected) => {
  // Keeps the parsed expressions alone; a text that doesn't parse would drop out of the list.
  const rules = texts.map((one) => parseMixedExpression(one)).flatMap((one) => (isOk(one) ? [one.ok] : []));
  expect(toValidation(rules).validate(addContext({}, [], noContexts))).toBe(expected);
});
