import { press } from '@platform/in-tests';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { BackHandler, Text } from 'react-native';
import * as navigation from '.';
import { useHoldAppearance } from '.';

const listening = jest.spyOn(BackHandler, 'addEventListener');
const events: string[] = [];
navigation.screenAppeared.subscribe(({ componentId }) => events.push(`+${componentId}`));
navigation.screenDisappeared.subscribe(({ componentId }) => events.push(`-${componentId}`));
navigation.screenRemoved.subscribe(({ componentId }) => events.push(`x${componentId}`));
const told = () => events.splice(0).join(' ');

const Page = ({ componentId }: { componentId: string }) => <Text>{`page ${componentId}`}</Text>;
navigation.registerComponent('page', () => Page);

const tab = (id: string) => ({
  stack: {
    id,
    children: [{ component: { name: 'page', id: `${id}-root`, options: { bottomTab: { text: id } } } }],
  },
});
const page = (id: string, options: navigation.Options = {}) => ({ name: 'page', id, options });
const run = (command: () => unknown) => act(async () => void (await command()));

beforeEach(async () => {
  await render(<navigation.NavigationRoot />);
  await run(() => navigation.setRoot({ bottomTabs: { id: 'ROOT', children: [tab('Home'), tab('Shop')] } }));
  told();
});

test('a screen appears when it is first shown, uncovered and when its tab is selected again', async () => {
  await run(() => navigation.push(undefined, page('a')));
  expect(told()).toBe('-Home-root +a');
  await press(/Shop/);
  expect(told()).toBe('-a +Shop-root');
  await press(/Home/);
  expect(told()).toBe('-Shop-root +a');
  await run(() => navigation.pop());
  expect(told()).toBe('xa -a +Home-root');
});

test.each([
  ['covers', 'fullScreen', '-Home-root +m', 'xm -m +Home-root'],
  ['leaves in view', 'overFullScreen', '+m', 'xm -m'],
] as const)('a modal that %s what is below it', async (_, modalPresentationStyle, shown, closed) => {
  await run(() => navigation.showModal(page('m', { modalPresentationStyle })));
  expect(told()).toBe(shown);
  await run(() => navigation.dismissModal('m'));
  expect(told()).toBe(closed);
});

test('a see-through modal can hide the tabs below it', async () => {
  const shopTab = () => screen.getByText('Shop', { includeHiddenElements: true });
  const options = { modalPresentationStyle: 'overCurrentContext', bottomTabs: { visible: false } } as const;
  await run(() => navigation.showModal(page('m', options)));
  expect(shopTab()).not.toBeVisible();
  await run(() => navigation.dismissModal('m'));
  expect(shopTab()).toBeVisible();
});

test('commands given in one go take effect in their order, whether they are awaited or not', async () => {
  await run(() => {
    void navigation.showModal(page('search'));
    void navigation.dismissModal('search');
    void navigation.push(undefined, page('a'));
    void navigation.push(undefined, page('b'));
    void navigation.pop('a');
  });
  expect(navigation.currentScreen()).toBe('b');
  expect(screen.getByText('page b')).toBeOnTheScreen();
  await run(() => navigation.pop());
  expect(navigation.currentScreen()).toBe('Home-root');
});

test('the current stack is that of a modal shown as a stack, and not a modal shown alone', async () => {
  await run(() => navigation.showModal({ stack: { id: 'S', children: [{ component: page('s') }] } }));
  await run(() => navigation.showModal(page('alone')));
  await run(() => navigation.push(undefined, page('a')));
  await run(() => navigation.pop('s'));
  expect(navigation.currentScreen()).toBe('a');
  await run(() => navigation.pop());
  expect(navigation.currentScreen()).toBe('Home-root');
  await expect(navigation.dismissModal('S')).rejects.toThrow('S');
});

test('options are merged field by field, and wait for an id that is not on the screen yet', async () => {
  await run(() => navigation.mergeOptions('later', { topBar: { title: { text: 'Renamed' } } }));
  await run(() =>
    navigation.push(undefined, page('later', { topBar: { title: { text: 'Named', fontSize: 20 } } })),
  );
  expect(screen.getByText('Renamed')).toHaveStyle({ fontSize: 20 });
  await run(() => navigation.mergeOptions('Home', { bottomTabs: { currentTabIndex: 1 } }));
  expect(navigation.currentScreen()).toBe('Shop-root');
});

test('the label of a tab has the colour of its state', async () => {
  const colors = { textColor: 'grey', selectedTextColor: 'black' };
  for (const id of ['Home', 'Shop']) await run(() => navigation.mergeOptions(id, { bottomTab: colors }));
  await press(/Shop/);
  expect(screen.getByText('Home')).toHaveStyle({ color: 'grey' });
  expect(screen.getByText('Shop')).toHaveStyle({ color: 'black' });
});

test('a screen looks as its stack says, unless the screen says otherwise', async () => {
  navigation.registerComponent(
    'story',
    () => Page,
    ({ name }) => ({ topBar: { title: { text: name } } }),
  );
  const options = { topBar: { title: { text: 'Stories', fontSize: 20 } } };
  await run(() => navigation.showModal({ stack: { options, children: [{ component: page('list') }] } }));
  expect(screen.getByText('Stories')).toHaveStyle({ fontSize: 20 });
  await run(() => navigation.push(undefined, { name: 'story', passProps: { name: 'Dawn' } }));
  expect(screen.getByText('Dawn')).toHaveStyle({ fontSize: 20 });
  await run(() => navigation.dismissAllModals());
});

test.each([
  ['leads to its first screen', {}, 'Home-root'],
  ['stays where it is, if it was told to', { popToRoot: false }, 'a'],
])('a press on the selected tab %s', async (_, bottomTab, shown) => {
  await run(() => navigation.mergeOptions('Home', { bottomTab }));
  await run(() => navigation.push(undefined, page('a')));
  await press(/Home/);
  await run(() => new Promise(requestAnimationFrame));
  expect(navigation.currentScreen()).toBe(shown);
});

test('Android’s back key leads from any tab to the first one, and from there out of the app', async () => {
  const isLeft = async () => {
    const [, pressKey] = listening.mock.lastCall ?? [];
    let isHandled: unknown;
    await run(() => {
      isHandled = pressKey?.({ type: 'hardwareBackPress', timeStamp: 0 });
    });
    return !isHandled;
  };
  const selectShop = () => navigation.mergeOptions('Shop', { bottomTabs: { currentTabIndex: 1 } });
  for (const select of [() => press(/Shop/), () => run(selectShop)]) {
    await select();
    expect(await isLeft()).toBe(false);
    expect(navigation.currentScreen()).toBe('Home-root');
    expect(await isLeft()).toBe(true);
  }
});

test('a component may be registered after its screen is shown, and appears once it has loaded', async () => {
  let load = () => {};
  const Loading = () => {
    useHoldAppearance();
    return null;
  };
  const Lazy = ({ componentId }: { componentId: string }) => {
    const [isLoaded, setIsLoaded] = useState(false);
    load = () => setIsLoaded(true);
    return isLoaded ? <Loaded componentId={componentId} /> : <Loading />;
  };
  const Loaded = ({ componentId }: { componentId: string }) => {
    useEffect(() => navigation.screenAppeared.subscribe(() => events.push('heard')), []);
    return <Text>{componentId}</Text>;
  };
  await run(() => navigation.push(undefined, { name: 'late', id: 'l' }));
  await run(() => navigation.registerComponent('late', () => Lazy));
  told();
  await run(() => load());
  expect(told()).toBe('+l heard');
});

test('a press on a button of the top bar goes to the handler of its screen, else back, and counts once', async () => {
  await run(() => navigation.push(undefined, page('a', { topBar: { title: { text: 'A' } } })));
  await run(() => navigation.push(undefined, page('b', { topBar: { title: { text: 'B' } } })));
  const handler = jest.fn();
  const stop = navigation.onButtonPressed({ componentId: 'b', run: handler });
  const back = () => screen.getAllByRole('button', { name: 'Back' }).at(-1) as never;
  await userEvent.press(back());
  expect(handler).toHaveBeenCalledWith({ componentId: 'b', buttonId: 'back' });
  stop();
  await new Promise((resolve) => setTimeout(resolve, 600));
  const button = back();
  await fireEvent.press(button);
  await fireEvent.press(button);
  expect(navigation.currentScreen()).toBe('a');
});
