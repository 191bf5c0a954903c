/*
 * Embeds a web page and watches the addresses it leads to. `useSignedScript` first settles which
 * script may run, and until then only the loading notice is rendered. Afterwards the web view
 * reports addresses to `follow`, which has `judgeAddress` decide: a foreign one is handed to the
 * system, and one that stands for a screen is opened in the app through `RouterOpen`.
 */
import { useActionCreator } from '@framework/cellary';
import { pipe } from '@framework/cellary/functions';
import { withConditional, withDataText } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { RouterOpen } from '@framework/zones/actions';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { openUrl } from '@platform/links';
import { WebView, type WebViewHandle } from '@platform/web-view';
import { useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { type AddressRules, judgeAddress } from './address-rules';
import { useSignedScript } from './use-signed-script';
import { WebViewError } from './WebViewError';
import { WebViewLoading } from './WebViewLoading';

const desktopUserAgent =
  'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/87.0.4280.88 Safari/537.36';

interface WebPageProps extends ViewProps, AddressRules {
  /** Run in the page, if the retailer has signed it. */
  injectionPayload?: string;
  /** "desktop" lets a phone see what others do. */
  selectedUserAgent?: string;
}

/** A page of the web, which can lead on to screens of the app. */
function BaseSerializableWebView({
  targetUrl = '',
  domainWhiteList,
  specialUrls,
  ignoreWebViewRedirects,
  injectionPayload = '',
  selectedUserAgent,
  ...props
}: WebPageProps) {
  const page = useRef<WebViewHandle>(null);
  // `undefined` means not settled yet, and an empty text that the page goes without a script. The
  // two must stay apart: the web view is mounted for the second but not for the first, so the
  // script is there from the first load on.
  const script = useSignedScript(injectionPayload, targetUrl);
  const open = useActionCreator(RouterOpen);
  const follow = (address: string) => {
    const rules = { targetUrl, domainWhiteList, specialUrls, ignoreWebViewRedirects };
    const { isForeign, screen } = judgeAddress(address, rules);
    // The load may have begun already, so it is stopped and the web view goes back to where the
    // shopper was, before the system takes over. If nothing can open the address, that is only
    // logged.
    if (isForeign) {
      page.current?.stop();
      page.current?.goBack();
      openUrl(address).catch((error) => console.log('Nothing opens the address of a web page', error));
    }
    // Not an `else`: an address can be foreign and stand for a screen as well. Here the web view
    // is stopped but doesn't go back.
    if (screen !== undefined) {
      page.current?.stop();
      open(screen);
    }
  };
  return (
    <View {...props} ref={useAnchorRef(props.nativeID)}>
      {script === undefined ? (
        <WebViewLoading />
      ) : (
        <WebView
          ref={page}
          url={targetUrl}
          title={props.accessibilityLabel}
          userAgent={selectedUserAgent === 'desktop' ? desktopUserAgent : undefined}
          scriptAfterLoad={script}
          secureOnly
          loading={<WebViewLoading />}
          failure={<WebViewError />}
          onAddress={follow}
        />
      )}
    </View>
  );
}

export const SerializableWebView = pipe(
  BaseSerializableWebView,
  withMediaQuery,
  withDataText('targetUrl'),
  withConditional(),
);
