import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as DeviceWebView } from 'react-native-webview';
import { developmentHost } from './development-host';

export interface WebViewHandle {
  /** Ends what is still loading. */
  stop: () => void;
  /** To the page before, if there is one. */
  goBack: () => void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** What a screen reader calls it, if not by its address. */
  title?: string;
  /** Sent with the request for `url`, not with those of later pages. */
  headers?: Record<string, string>;
  userAgent?: string;
  /** Run in every page, before its content is there. */
  scriptBeforeContent?: string;
  /** Run in every page once it has loaded. */
  scriptAfterLoad?: string;
  /** Pages that others on the way could read or change leave the app, too. */
  secureOnly?: boolean;
  /** Films of the page play in their place, not alone on the screen. */
  playsInline?: boolean;
  /** They may begin without a touch. */
  autoPlay?: boolean;
  /** Lets shoppers pay with the device. Scripts can't be run then. */
  applePay?: boolean;
  /** Shown until the first page is there. */
  loading?: ReactElement;
  /** Shown in place of a page that can't be had. Most browsers have their own for one that didn't load. */
  failure?: ReactElement;
  /** Tells each address that the page leads to. A browser knows only what pages of the app's own host do. */
  onAddress?: (url: string) => void;
  /** The page has led on to one of another host, which a browser doesn't tell. A phone tells each. */
  onHiddenAddress?: () => void;
  onLoadStart?: (url: string) => void;
  /** The page has loaded, or failed to. Its address is empty where the device doesn't tell it. */
  onLoadEnd?: (url: string) => void;
  /** The page hasn't come, or its server is in trouble. A browser knows that only of pages on the app's own host. */
  onFailure?: () => void;
  /** A page or a script of ours has called `ReactNativeWebView.postMessage`. Android tells only the sender's origin. */
  onMessage?: (text: string, sender: string) => void;
}

const inPlaceOfPage = (cover?: ReactElement) => cover && (() => <View style={styles.cover}>{cover}</View>);

/** A web page that fills its place. It shares the app's cookies; addresses other than web pages leave the app. */
export function WebView({
  ref,
  url,
  title,
  headers,
  userAgent,
  scriptBeforeContent,
  scriptAfterLoad,
  secureOnly = false,
  playsInline,
  autoPlay = false,
  applePay,
  loading,
  failure,
  onAddress,
  onLoadStart,
  onLoadEnd,
  onFailure,
  onMessage,
}: WebViewProps) {
  const view = useRef<DeviceWebView<object>>(null);
  const startedUrl = useRef('');
  useImperativeHandle(ref, () => ({
    stop: () => view.current?.stopLoading(),
    goBack: () => view.current?.goBack(),
  }));
  return (
    <DeviceWebView
      ref={view}
      source={{ uri: url, headers }}
      accessibilityLabel={title}
      userAgent={userAgent}
      javaScriptEnabled
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      originWhitelist={secureOnly ? ['https://*', developmentHost] : undefined}
      allowsInlineMediaPlayback={playsInline}
      mediaPlaybackRequiresUserAction={!autoPlay}
      enableApplePay={applePay}
      startInLoadingState={loading !== undefined}
      renderLoading={inPlaceOfPage(loading)}
      renderError={inPlaceOfPage(failure)}
      injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
      injectedJavaScript={scriptAfterLoad}
      onLoadStart={({ nativeEvent }) => {
        startedUrl.current = nativeEvent.url;
        onLoadStart?.(nativeEvent.url);
        onAddress?.(nativeEvent.url);
      }}
      onLoad={({ nativeEvent }) => {
        // Its server may have led on to another address.
        if (nativeEvent.url !== startedUrl.current) onAddress?.(nativeEvent.url);
      }}
      onLoadEnd={({ nativeEvent }) => {
        onLoadEnd?.(nativeEvent.url);
        if ('code' in nativeEvent) onFailure?.();
      }}
      onHttpError={({ nativeEvent }) => {
        if (nativeEvent.statusCode >= 500) onFailure?.();
      }}
      // Without a listener the scripts don't run.
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
    />
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: '#fff' } });
