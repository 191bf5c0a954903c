/*
 * Starts a whole app against the sandbox and walks through its feeds as a user would: from a card
 * to its story, from the story to web pages and back, and from a link to a screen of the app. The
 * home screen shows two feeds, one given a navigator and one given a discover path, so both ways
 * of opening things are covered. Web pages are judged by the props that the mocked WebView got
 * last.
 */
import { ENGAGEMENT_COMPONENT, useApp } from '@framework/app-shell';
import { Injector } from '@framework/injector';
import { press } from '@platform/in-tests';
import { currentScreen, type Layout, NavigationRoot, pop, push, showModal } from '@platform/navigation';
import { startSandbox } from '@sandbox/in-tests';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { WebView } from 'react-native-webview';
import { bootstrapBravixApp } from './bootstrap';

const sandbox = startSandbox();

const button = (text: string, type: string, value: string) => ({
  private_type: 'CTA',
  text,
  actions: { type, value },
});
/**
 * The version block is drawn by the app's own component, and the three buttons cover a link that
 * must not open, an article and a plain page.
 */
const story = {
  private_type: 'story',
  private_blocks: [
    { private_type: 'Version' },
    button('Script', 'web-url', 'javascript:alert(1)'),
    button('Article', 'blog-url', 'https://solvane.example/article'),
    button('Page', 'web-url', 'https://solvane.example/page'),
  ],
};
const link = { private_type: 'Text', text: 'Bag', link: '/bag' };
const card = { private_type: 'Card', story, private_blocks: [{ private_type: 'Text', text: 'Summer' }] };
const navigator = { push: (layout: Layout) => push(undefined, layout), showModal, pop: () => pop() };

function Home() {
  // Looked up while rendering, because the app is bootstrapped only after this module has loaded.
  const EngagementComp = Injector.require(ENGAGEMENT_COMPONENT);
  if (!EngagementComp) return null;
  return (
    <>
      <EngagementComp json={{ private_blocks: [card] }} navigator={navigator} />
      <EngagementComp json={{ private_blocks: [link] }} discoverPath="/discover" noScrollView />
    </>
  );
}

const start = () =>
  bootstrapBravixApp({
    version: '4.2.0',
    appId: '1',
    remote: { baseURL: sandbox.url },
    router: {
      routes: [
        {
          initialPath: 'home',
          tab: { id: 'home', text: 'Home' },
          children: [
            { path: 'home', component: Home },
            { path: 'bag', component: () => <Text>Your bag</Text> },
          ],
        },
      ],
    },
    feeds: {
      baseURL: `${sandbox.url}/engagement-general/v1`,
      appId: 'sandbox-feed',
      components: { Version: () => <Text>{useApp()?.config.version}</Text> },
    },
  });

/**
 * Props of the latest render of any web view, so a test has to wait until the page it expects has
 * replaced the one before.
 */
const shownPage = () => jest.mocked(WebView).mock.lastCall?.[0];

beforeEach(async () => {
  // In this order, the app of the test before is never seen.
  await start();
  await render(<NavigationRoot />);
});

test('a card opens its story among the screens of the app, and the story leads to pages of the web', async () => {
  await userEvent.press(await screen.findByText('Summer'));
  // The version comes from the config through useApp, so finding it shows that the app's own block
  // works inside the story.
  await screen.findByText('4.2.0');
  // Remembered so that each way back can be checked to end on this very screen and not on a new
  // copy of the story.
  const opened = currentScreen();
  const comesBack = () => waitFor(() => expect(currentScreen()).toBe(opened));

  await press('Script');
  // Longer than a press waits for another one.
  await new Promise((resolve) => setTimeout(resolve, 400));
  // A javascript: address leads nowhere: the story is still the current screen after the wait.
  expect(currentScreen()).toBe(opened);

  await press('Article');
  await waitFor(() => expect(shownPage()?.source).toMatchObject({ uri: 'https://solvane.example/article' }));
  // An article gets a script that deals with the site's header, while the plain page below gets
  // none. They are also left by different buttons, Back and Close.
  expect(shownPage()?.injectedJavaScript).toContain('.site-header');
  await press('Back');
  await comesBack();

  await press('Page');
  await waitFor(() => expect(shownPage()?.source).toMatchObject({ uri: 'https://solvane.example/page' }));
  expect(shownPage()?.injectedJavaScript).toBeUndefined();
  await press('Close');
  await comesBack();

  await press('Back');
  await waitFor(() => expect(screen.queryByText('4.2.0')).toBeNull());
});

test('where stories have addresses, the app follows the links of its feeds by itself', async () => {
  // This feed has no navigator, so arriving at the bag depends on the app resolving "/bag" against
  // its own routes.
  await userEvent.press(await screen.findByText('Bag'));
  await screen.findByText('Your bag');
});
