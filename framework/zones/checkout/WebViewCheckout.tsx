import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import { useCart } from '@framework/domains/cart';
import { withMediaQuery } from '@framework/responsive';
import { WebViewError } from '@framework/zones/media/WebViewError';
import { WebViewLoading } from '@framework/zones/media/WebViewLoading';
import { useEffect, useEffectEvent, useState } from 'react';
import type { ViewProps } from 'react-native';
import { CheckoutPage } from './CheckoutPage';

interface CheckoutProps extends ViewProps {
  /** The bag's place among the domains, if not the first. */
  instanceId?: string;
}

/** Hands the shopper and their bag to the web shop, which sells it. */
function BaseWebViewCheckout({ instanceId, ...props }: CheckoutProps) {
  const { cart, fetchCart } = useCart().getCartInstance(instanceId) ?? {};
  const [isAsked, setAsked] = useState(false);
  const ask = useEffectEvent(() => {
    fetchCart?.();
    setAsked(true);
  });
  const isServed = fetchCart !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a shop may come later than the page
  useEffect(() => ask(), [isServed]);

  const { status = 'idle', payload } = cart ?? {};
  const url = payload?.webviewCheckoutUrl;
  // What was known of the bag before may have changed.
  if (!isAsked || status === 'idle' || status === 'loading') return <WebViewLoading />;
  if (status === 'failure' || (status === 'success' && url === undefined)) return <WebViewError />;
  return <CheckoutPage {...props} url={url ?? ''} />;
}

export const WebViewCheckout = pipe(BaseWebViewCheckout, withMediaQuery, withConditional());
