import { WebView as DeviceWebView } from 'react-native-webview';

export interface WebViewProps {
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
  onLoadStart?: (url: string) => void;
  /** The page has loaded, or failed to. Its address is empty where the device doesn't tell it. */
  onLoadEnd?: (url: string) => void;
  /** A page or a script of ours has called `ReactNativeWebView.postMessage`. Android tells only the sender's origin. */
  onMessage?: (text: string, sender: string) => void;
}

/** A web page that fills its place. It shares the app's cookies; addresses other than web pages leave the app. */
export const WebView = ({
  url,
  title,
  headers,
  userAgent,
  scriptBeforeContent,
  scriptAfterLoad,
  onLoadStart,
  onLoadEnd,
  onMessage,
}: WebViewProps) => (
  <DeviceWebView
    source={{ uri: url, headers }}
    accessibilityLabel={title}
    userAgent={userAgent}
    javaScriptEnabled
    sharedCookiesEnabled
    thirdPartyCookiesEnabled
    injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
    injectedJavaScript={scriptAfterLoad}
    onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent.url)}
    onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent.url)}
    // Without a listener the scripts don't run.
    onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
  />
);
