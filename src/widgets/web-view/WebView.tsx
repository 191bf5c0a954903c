import { getCookies } from '@platform/cookies';
import { TouchBoundary } from '@platform/crash-reporter';
import { WebView as DeviceWebView, type WebViewProps as DeviceWebViewProps } from '@platform/web-view';
import { screenLabels } from '@src/analytics/screen-labels';
import { logError } from '@src/common/log-error';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { NotFound } from '@src/widgets/frame/NotFound';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { foreignHost, pageRequest } from './page-request';
import { appUserAgent, storefront } from './storefront';

interface WebViewProps extends Partial<Omit<DeviceWebViewProps, 'url' | 'onLoadEnd'>> {
  /** Full address of a page. */
  uri?: string;
  /** Or its path on the storefront. */
  internalUri?: string;
  /** Says above a page of another host whose it is: the title is whatever the link to it told. */
  namesHost?: boolean;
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
export function WebView({ uri, internalUri, namesHost = false, ...settings }: WebViewProps) {
  const [cookies, setCookies] = useState<string>();
  const [isLoading, setLoading] = useState(true);
  useEffect(() => void readCookies().then(setCookies), []);

  const url = uri || (internalUri ? storefront.base + internalUri : '');
  /** Nothing while the page is one of another host that nobody tells. */
  const [address, setAddress] = useState<string | undefined>(url);
  const host =
    address === undefined ? TLi18n.string(keys.webView.elsewhere) : foreignHost(address, storefront.base);
  /** A page without a host may be one that the page before has written. */
  const follow = (next: string) => {
    if (URL.canParse(next) && new URL(next).host) setAddress(next);
  };
  const page = pageRequest(url, appUserAgent, { ...storefront, cookies });
  if (!page) return <NotFound />;
  return (
    <TouchBoundary label={screenLabels.webView}>
      {namesHost && host && <BrandText style={styles.host}>{host}</BrandText>}
      <SuspenseView loading={isLoading}>
        {cookies !== undefined && (
          // Asked for earlier, the storefront would begin a new session in place of the shopper's.
          <DeviceWebView
            {...page}
            onAddress={follow}
            onHiddenAddress={() => setAddress(undefined)}
            {...settings}
            onLoadEnd={() => setLoading(false)}
          />
        )}
      </SuspenseView>
    </TouchBoundary>
  );
}

const styles = StyleSheet.create({
  host: {
    paddingHorizontal: 20,
    paddingVertical: 6,
    textAlign: 'center',
    fontSize: 13,
    backgroundColor: palette.systemBackgroundHover,
  },
});
