/*
 * Renders the film and the web page with a mocked native `WebView` and checks what they do with
 * it. For films the question is whether a player is mounted at all and how large the box is. For
 * web pages the test plays the device: it calls the handlers that the component passed to the mock
 * and watches the calls that come back.
 */
import { Store, StoreProvider } from '@framework/cellary';
import { RouterOpen } from '@framework/zones/actions';
import { act, render, screen } from '@testing-library/react-native';
import type { RefAttributes } from 'react';
import { Linking, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import type { IOSWebViewProps, WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';
import { SerializableVideoBlock } from './SerializableVideoBlock';
import { SerializableWebView } from './SerializableWebView';

// The calls of the mock are counted below, so those of the test before must not remain.
beforeEach(() => jest.mocked(WebView).mockClear());

// The window of the tests is 750 wide, and a width in the style, such as 10, doesn't change that.
// The height is the ratio's if there is one, else the style's, else 200.
test.each<[string, ViewStyle, ratio: number | undefined, height: ViewStyle['height'], isShown: boolean]>([
  ['without a size', {}, undefined, 200, true],
  ['with a height', { height: '50%' }, undefined, '50%', true],
  ['with a ratio', { height: 0, width: 10 }, 2, 375, true],
  ['without height', { height: 0 }, undefined, 0, false],
  ['without width', { maxWidth: '0%' }, undefined, 200, false],
  ['that is hidden', { display: 'none' }, undefined, 200, false],
])('a film %s', async (_, style, ratio, height, isShown) => {
  await render(
    <SerializableVideoBlock source={{ uri: 'https://vimeo.com/42run' }} style={style} ratio={ratio} />,
  );
  expect(screen.root).toHaveStyle({ ...style, width: 750, height });
  expect(jest.mocked(WebView).mock.calls.length > 0).toBe(isShown);
});

test('each address that a web page leads to is judged once, wherever its server leads on to', async () => {
  const target = 'https://shop.example/care';
  const special = `${target}/wishes`;
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const store = new Store<unknown>({});
  const opened: unknown[] = [];
  // Records what the component dispatches, as no router is there to act on it.
  store.registerHandler(({ actionKey, payload }) => opened.push([actionKey, payload]));
  await render(
    <StoreProvider store={store}>
      <SerializableWebView
        targetUrl={target}
        specialUrls={[{ captureUrl: special, redirectUrl: '/wishlist' }]}
      />
    </StoreProvider>,
  );
  const device = { stopLoading: jest.fn(), goBack: jest.fn() };
  const props = jest.mocked(WebView).mock.lastCall?.[0] as IOSWebViewProps & RefAttributes<object>;
  // The mock never fills the ref it was given, so the test puts its own device there for the
  // component to call.
  Object.assign(props.ref ?? {}, { current: device });
  // A visit starts at one address and ends at another if the server redirects. Where both are the
  // same, the two events must lead to one reaction only.
  const visit = (from: string, to = from) =>
    act(() => {
      props.onLoadStart?.({ nativeEvent: { url: from } } as WebViewNavigationEvent);
      props.onLoad?.({ nativeEvent: { url: to } } as WebViewNavigationEvent);
    });
  await visit(target);
  expect(device.stopLoading).not.toHaveBeenCalled();
  await visit('https://other.example/');
  // The first address lies below the target and may stay; only the one that the server leads on to
  // is foreign.
  await visit(`${target}/out`, 'https://further.example/');
  expect(openURL.mock.calls).toEqual([['https://other.example/'], ['https://further.example/']]);
  expect(device.goBack).toHaveBeenCalledTimes(2);
  await visit(special);
  expect(opened).toEqual([[RouterOpen.actionKey, { href: '/wishlist' }]]);
  // Two foreign addresses and the special one were stopped, which makes three. The special one
  // lies below the target, so it isn't foreign and there was no third `goBack`.
  expect(device.stopLoading).toHaveBeenCalledTimes(3);
});
