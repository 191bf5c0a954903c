import { getCookies } from '@platform/cookies';
import { TouchBoundary } from '@platform/crash-reporter';
import { WebView as DeviceWebView, type WebViewProps as DeviceWebViewProps } from '@platform/web-view';
import { screenLabels } from '@src/analytics/screen-labels';
import { logError } from '@src/common/log-error';
import { NotFound } from '@src/widgets/frame/NotFound';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useEffect, useState } from 'react';
import { pageRequest } from './page-request';
import { appUserAgent, storefront } from './storefront';

interface WebViewProps extends Partial<Omit<DeviceWebViewProps, 'url' | 'onLoadEnd'>> {
  /** Full address of a page. */
  uri?: string;
  /** Or its path on the storefront. */
  internalUri?: string;
}

async function readCookies() {
  try {
    const cookies = await getCookies(storefront.base);
    return cookies.map(({ name, value }) => `${name}=${value}`).join(';');
  } catch (error) {
    logError(error);
    return '';
  }
}

/** A web page inside the app. Pages of the storefront know the shopper. */
export function WebView({ uri, internalUri, ...settings }: WebViewProps) {
  const [cookies, setCookies] = useState<string>();
  const [isLoading, setLoading] = useState(true);
  useEffect(() => void readCookies().then(setCookies), []);

  const url = uri || (internalUri ? storefront.base + internalUri : '');
  const page = pageRequest(url, appUserAgent, { ...storefront, cookies });
  if (!page) return <NotFound />;
  return (
    <TouchBoundary label={screenLabels.webView}>
      <SuspenseView loading={isLoading}>
        {cookies !== undefined && (
          // Asked for earlier, the storefront would begin a new session in place of the shopper's.
          <DeviceWebView {...page} {...settings} onLoadEnd={() => setLoading(false)} />
        )}
      </SuspenseView>
    </TouchBoundary>
  );
}
