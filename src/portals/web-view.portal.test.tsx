import type { ActivatedRoute } from '@framework/app-shell/router';
import { ActivatedRouteProvider, provideRouteContexts } from '@framework/app-shell/router/contexts';
import { setFromResponse } from '@platform/cookies';
import * as navigation from '@platform/navigation';
import { logScreenView } from '@react-native-firebase/analytics';
import { env } from '@src/environment';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { WebView as DeviceWebView } from 'react-native-webview';
import type { WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';
import { WebView } from './web-view.portal';

const storefront = String(env.app.desktopHost.au);

provideRouteContexts();
navigation.registerComponent('home', () => () => <Text>Home</Text>);

async function open(opened: Partial<ActivatedRoute>) {
  const route = { path: '', url: '', params: {}, query: {}, data: {}, loading: false, ...opened };
  navigation.registerComponent('page', () => ({ componentId }: { componentId: string }) => (
    <ActivatedRouteProvider {...route} id={componentId}>
      <WebView componentId={componentId} />
    </ActivatedRouteProvider>
  ));
  await render(<navigation.NavigationRoot />);
  const children = ['home', 'page'].map((name) => ({ component: { name } }));
  await act(() => navigation.setRoot({ stack: { children } }));
}

test.each([
  { data: { uri: '/faqs.html' } },
  // By its address alone.
  { params: { helpId: 'faqs' } },
])(
  'a page of the storefront is asked for once, with the cookies that the shopper has there: %j',
  async (route) => {
    await setFromResponse(storefront, 'dwsid=1; Path=/');
    await open(route);
    await waitFor(() => expect(DeviceWebView).toHaveBeenCalled());
    for (const [{ source }] of jest.mocked(DeviceWebView).mock.calls) {
      expect(source).toMatchObject({ uri: `${storefront}/faqs.html`, headers: { Cookie: 'dwsid=1' } });
    }
  },
);

test('analytics learns which page it was, but not what a link holds for its receiver', async () => {
  await open({ query: { uri: 'https://ada:secret@shop.example/reset?token=X#new' } });
  const [, view] = jest.mocked(logScreenView).mock.lastCall ?? [];
  expect(view).toMatchObject({ web_view_url: 'https://shop.example/reset' });
});

test.each([
  ['from outside', { query: { uri: 'https://shop.example@login.example/' } }, true],
  ['of the app', { query: { uri: 'https://login.example/' }, data: { isOwnLink: true } }, false],
])('a link %s: %j names the host of its page: %s', async (_, route, isNamed) => {
  await open(route);
  expect(screen.queryAllByText('login.example')).toHaveLength(isNamed ? 1 : 0);
});

test('the host is also named when a page of the storefront leads on to another', async () => {
  jest.mocked(DeviceWebView).mockClear();
  await open({ query: { uri: `${storefront}/out.html` } });
  await waitFor(() => expect(DeviceWebView).toHaveBeenCalled());
  const { onLoadStart } = jest.mocked(DeviceWebView).mock.lastCall?.[0] ?? {};
  const lead = (url: string) => act(() => onLoadStart?.({ nativeEvent: { url } } as WebViewNavigationEvent));
  expect(screen.queryByText(new URL(storefront).host)).toBeNull();
  await lead('https://login.example/');
  await lead('about:blank');
  expect(screen.getByText('login.example')).toBeOnTheScreen();
});

test.each([{ query: { uri: 'javascript:alert(1)' } }, {}])(
  '%j shows that there is no page',
  async (route) => {
    await open(route);
    expect(screen.getByText('404 Not Found')).toBeOnTheScreen();
  },
);

test('the way back is the one that the opener gave', async () => {
  const backButtonOverride = jest.fn();
  await open({ data: { uri: '/faqs.html', backButtonOverride } });
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(backButtonOverride).toHaveBeenCalledWith(navigation.currentScreen());
  expect(screen.queryByText('Home')).toBeNull();
});
