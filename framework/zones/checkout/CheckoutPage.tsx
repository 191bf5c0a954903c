/*
 * Shows a checkout in a web view, with views of its own for loading and failure. The remaining
 * props go to the view around it, whose accessibility label also serves as the web view's title.
 */
import { WebViewError } from '@framework/zones/media/WebViewError';
import { WebViewLoading } from '@framework/zones/media/WebViewLoading';
import { WebView } from '@platform/web-view';
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

export interface CheckoutPageProps extends ViewProps {
  url: string;
}

/** The checkout of a web shop. */
export const CheckoutPage = ({ url, ...props }: CheckoutPageProps): ReactNode => (
  <View {...props}>
    <WebView
      url={url}
      title={props.accessibilityLabel}
      applePay
      loading={<WebViewLoading />}
      failure={<WebViewError />}
    />
  </View>
);
