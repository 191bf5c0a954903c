/*
 * Checks endpoint zones from the outside: pages are opened against a sandbox service, and the
 * tests compare what the screen shows, what the service received and what is left in storage. Most
 * of them concern when an answer may be reused and when a request must be sent again. Storage is
 * emptied before each test, since a kept answer would otherwise reach the next one. The last table
 * checks `toRequest` alone, without a page.
 */
import { signedIn, signedOut } from '@framework/commerce/customer-changes';
import { type Part, startPages } from '@framework/zones/in-tests';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { throughKept } from './kept-answers';
import { toRequest } from './request';

const { sandbox, openPage } = startPages();

beforeEach(() => AsyncStorage.clear());

const text = (words: string, slot?: string): Part => ['SerializableText', { text: words, slot }];
/**
 * Each text has the slot of a loading state, so the words on the screen tell which state the zone
 * is in. A `url` in `props` replaces the one built from the path.
 */
const endpoint = (path: string, props = {}): Part => [
  'EndpointZone',
  { url: `${sandbox.url}/demo-api/${path}`, ...props },
  text('Not yet', 'idle'),
  text('{{ data.visits }} visits', 'success'),
  text('Got {{ data.received }}', 'success'),
  text('Failed: {{ error.message }}', 'failure'),
];
const seen = async (words: string | RegExp) => expect(await screen.findByText(words)).toBeOnTheScreen();
/**
 * Gives the body of each request that arrived, or its query where there was no body.
 */
const asked = async () =>
  (await sandbox.requests())
    .filter(({ service }) => service === 'demo-api')
    .map(({ query, body }) => body ?? query);

test('an answer serves for five minutes, and no longer', async () => {
  // Both entries are long out of date, but only this one has a key that begins like a web address.
  // Storing a new answer clears it away and leaves the feed's entry alone.
  const old = 'https://elsewhere.example/old';
  const feed = '/App/1/feed';
  await AsyncStorage.multiSet(
    [old, feed].flatMap((key) => [
      [key, '{}'],
      [`${key}/expiresAt`, '1'],
    ]),
  );
  const url = `${sandbox.url}/demo-api/visits`;
  // Two rounds, one for each letter. The second still reads 1, because it is served from the
  // device.
  for (const _ of 'ab') {
    await openPage([endpoint('visits')]);
    await seen('1 visits');
  }
  // Moves the expiry to one millisecond after the epoch, so the kept answer is there but no longer
  // fresh.
  await AsyncStorage.setItem(`${url}/expiresAt`, '1');
  await openPage([endpoint('visits')]);
  await seen('2 visits');
  expect(await AsyncStorage.getItem(url)).toBe('{"data":{"visits":2}}');
  expect((await AsyncStorage.getAllKeys()).filter((key) => !key.startsWith(url))).toEqual([
    feed,
    `${feed}/expiresAt`,
  ]);
});

// The value `never` matches none of the modes, so the second zone asks neither at the start nor
// after the sign-in.
test('who signs in gets an answer of their own, and what was sent isn’t sent again', async () => {
  await openPage([
    endpoint('sign-up', { method: 'POST', body: { name: 'Ada' } }),
    endpoint('visits', { requestOn: 'never' }),
    endpoint('visits'),
  ]);
  await seen('Got name=Ada');
  await seen('1 visits');
  await act(() => signedIn.emit());
  await seen('2 visits');
  // One sign-up and two visits: the POST isn't repeated, while the GET is.
  expect(await asked()).toHaveLength(3);
});

test('an answer on its way serves only the shopper who asked for it', async () => {
  const late = Promise.withResolvers<string>();
  const asked = throughKept('https://who.example', () => late.promise);
  // Comes after the call has noted whose answers it belongs to and before its answer arrives, so
  // that answer must be returned but not stored.
  signedOut.emit();
  late.resolve('Ada');
  await asked;
  // Storing isn't awaited by `throughKept`, so a turn of the event loop gives a wrongly kept
  // answer time to land.
  await new Promise((resolve) => setTimeout(resolve));
  expect(await throughKept('https://who.example', async () => 'Mia')).toBe('Mia');
});

test.each([
  ['http://elsewhere.example/visits', 'another’s plain http'],
  ['onboarded', 'an entry of the app'],
])('%s is refused: it is %s', async (url) => {
  // Planted as a fresh answer with a minute left: if the zone looked it up under the bare address,
  // it would show 7 visits.
  const entries = [
    [url, '{"data":{"visits":7}}'],
    [`${url}/expiresAt`, String(Date.now() + 60_000)],
  ] as const;
  await AsyncStorage.multiSet(entries);
  await openPage([endpoint('', { url })]);
  await seen(/^Failed: .*https/);
  // The refusal comes before any use of storage, so both entries are still as they were.
  expect(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())).toEqual(entries);
});

test('a path is one of the app’s own host, never an entry of the app', async () => {
  await openPage([endpoint('', { url: '/demo-api/visits' })]);
  await seen('1 visits');
  expect(await AsyncStorage.getItem('/demo-api/visits')).toBeNull();
});

// Without `of` in the query the address can't be completed, so the zone stays idle and the service
// hears nothing until the first move.
test('a zone that follows its address asks for each that is complete', async () => {
  const zone = endpoint('visits?of={{ query.of | parseJSON }}', { requestOn: 'update' });
  const { moveTo } = await openPage([['RoutingZone', {}, zone]]);
  await seen('Not yet');
  await moveTo({ query: { of: '1' } });
  await seen('1 visits');
  await moveTo({ query: { of: '2' } });
  // Polls the service, because the second request may still be on its way when the move is done.
  await waitFor(async () => expect(await asked()).toEqual([{ of: '1' }, { of: '2' }]));
});

describe('a form', () => {
  // The text within the form shows the outcome as the form's store has it, and the endpoint's
  // texts show it as the zone has it, so a test can tell the two apart.
  const signUp = (props = {}): Part => [
    'FormZone',
    {},
    ['SerializableTextInput', { name: 'name', accessibilityLabel: 'name' }],
    ['SubmitFormTrigger', { accessibilityRole: 'button', accessibilityLabel: 'Send' }],
    text('The form has {{ submission.payload.received }}{{ submission.failure.message }}'),
    endpoint('sign-up', {
      method: 'POST',
      requestOn: 'submit',
      body: { name: '{{ values.name }}' },
      ...props,
    }),
  ];
  const type = (words: string) => userEvent.type(screen.getByLabelText('name'), words);
  const send = () => userEvent.press(screen.getByRole('button', { name: 'Send' }));

  test('sends what stands in it each time, and hears of the answer while the typing goes on', async () => {
    await openPage([signUp()]);
    await seen('Not yet');
    await type('Ada');
    // Holds the answer back for half a second, so that the typing below falls between the request
    // and its answer.
    await sandbox.fault({ match: 'sign-up', delay: 500 });
    await send();
    await type(' L');
    await seen('The form has name=Ada');
    await seen('Got name=Ada');
    // The body has changed from `Ada` to `Ada L`, so this counts as a new request however soon it
    // comes.
    await send();
    await seen('The form has name=Ada%20L');
    expect(await asked()).toEqual(['name=Ada', 'name=Ada%20L']);
  });

  // A failure ends the reuse at once, while a success leaves it open for another second.
  test('is sent once by a double click, and again after a failure', async () => {
    await sandbox.fault({ match: 'sign-up', status: 500 });
    await openPage([signUp()]);
    await type('Ada');
    await send();
    await seen(/^Failed: /);
    // However long the presses take here, they are those of a double click.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now());
    await send();
    await seen('Got name=Ada');
    // With the clock standing still, this press falls within the second after the success and gets
    // the same answer without a request.
    await send();
    // The first entry is the attempt that failed and the second is the one that succeeded; the
    // third press adds none.
    expect(await asked()).toEqual(['name=Ada', 'name=Ada']);
  });

  test('is empty again when a customer has gone, not when a guest has signed in', async () => {
    await openPage([signUp()]);
    await type('Ada');
    await act(() => signedIn.emit());
    expect(screen.getByDisplayValue('Ada')).toBeOnTheScreen();
    await act(() => signedOut.emit());
    expect(screen.getByLabelText('name')).toHaveDisplayValue('');
  });

  // In the last two cases nothing is sent, yet the form must hear of a failure just as when the
  // service answers with 500.
  test.each([
    ['the service fails', {}, /^The form has .*500/],
    ['there is no address', { url: '' }, /no address/],
    ['its address isn’t secure', { url: 'http://elsewhere.example/sign-up' }, /^The form has .*https/],
  ])('doesn’t count as sent when %s', async (_, props, expected) => {
    await sandbox.fault({ match: 'sign-up', status: 500, times: 3 });
    await openPage([signUp(props)]);
    await seen('Not yet');
    await send();
    await seen(expected);
  });
});

const body = { name: 'Ada', sizes: { top: 's' } };
// A header that is given wins over the one of the encoding. An unknown type such as `xml` gets
// neither a header nor data.
test.each([
  ['json', {}, 'application/json', body],
  ['formData', {}, 'application/x-www-form-urlencoded', 'name=Ada&sizes%5Btop%5D=s'],
  ['formData', { 'Content-Type': 'text/plain' }, 'text/plain', 'name=Ada&sizes%5Btop%5D=s'],
  ['xml', {}, undefined, undefined],
])('a body goes as %s with the headers %j', (contentType, headers, type, data) => {
  expect(toRequest({ url: '/a', body, contentType, headers })).toEqual({
    url: '/a',
    method: 'GET',
    headers: type ? { 'Content-Type': type } : {},
    data,
  });
});
