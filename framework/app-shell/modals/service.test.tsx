/*
 * Runs the modal service against a navigation root with one home screen, and checks that the
 * promise of `showModal` settles on each way out. `Home` leaks its service into `modals`, `ask`
 * opens a question through it, and the tests then press a button or dismiss from outside.
 */
import { useActionCreator } from '@framework/cellary';
import { Injector } from '@framework/injector';
import * as navigation from '@platform/navigation';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  MODAL_CONTEXT_TOKEN,
  type ModalAnswer,
  ModalContext,
  ModalProvider,
  ModalReject,
  ModalResolve,
  makeModal,
  useModals,
} from '.';

interface Question {
  text: string;
}

/** Answers as the components of a published page do. */
function Page() {
  // Dispatches actions instead of calling props, so it reaches the answer only through the
  // handlers that the modal's own store has.
  const accept = useActionCreator(ModalResolve);
  const refuse = useActionCreator(ModalReject);
  return (
    <>
      <Text onPress={() => accept('yes from a page')}>Accept</Text>
      <Text onPress={() => refuse()}>Refuse</Text>
    </>
  );
}

const Ask = makeModal<Question, string>(({ text, resolve, reject }: Question & ModalAnswer<string>) => (
  <>
    <Text>{text}</Text>
    <Text onPress={() => resolve(`yes to ${text}`)}>Yes</Text>
    <Text onPress={() => reject('no')}>No</Text>
    <Page />
  </>
));

let modals: ReturnType<typeof useModals>;
const Home = () => {
  modals = useModals();
  return <Text>Home</Text>;
};
Injector.provide({ provide: MODAL_CONTEXT_TOKEN, useValue: ModalContext });
navigation.registerComponent('home', () => () => (
  <ModalProvider failure={({ close }) => <Text onPress={close}>Close what failed</Text>}>
    <Home />
  </ModalProvider>
));

/**
 * The catch turns a rejection into a plain `{ reason }`, so both outcomes can be compared with
 * `toEqual`, and none is left unhandled.
 */
const ask = async (text: string) => {
  let answer: Promise<unknown> = Promise.resolve();
  await act(async () => {
    answer = modals.showModal(Ask, { text }).catch((reason) => ({ reason }));
  });
  // Wrapped in an object, because an async function that returned the promise itself would wait
  // for the answer, and no test could press a button before it.
  return { answer };
};

beforeEach(async () => {
  await render(<navigation.NavigationRoot />);
  await act(() => navigation.setRoot({ stack: { children: [{ component: { name: 'home' } }] } }));
});

test.each([
  ['Yes', 'yes to more?'],
  ['No', { reason: 'no' }],
  ['Accept', 'yes from a page'],
  ['Refuse', { reason: undefined }],
])('"%s" closes the modal and then settles the promise', async (button, expected) => {
  const { answer } = await ask('more?');
  await userEvent.press(screen.getByText(button));
  expect(await answer).toEqual(expected);
  expect(screen.queryByText('more?')).toBeNull();
});

test('a modal that is closed without an answer rejects, also under another one', async () => {
  const lower = await ask('lower?');
  const upper = await ask('upper?');
  await act(() => modals.dismissAllModals());
  expect(await Promise.all([lower.answer, upper.answer])).toEqual([
    { reason: undefined },
    { reason: undefined },
  ]);
});

// React can't draw a plain object as a child, so a `text` that is an object makes the content
// throw while its neighbours are intact.
test('a modal that cannot be drawn fails alone, and can be closed', async () => {
  const log = jest.spyOn(console, 'error').mockReturnValue();
  const { answer } = await ask({ title: 'no text' } as never);
  await userEvent.press(screen.getByText('Close what failed'));
  // The failure view's `close` rejects without a reason.
  expect(await answer).toEqual({ reason: undefined });
  expect(screen.getByText('Home')).toBeOnTheScreen();
  log.mockRestore();
});
