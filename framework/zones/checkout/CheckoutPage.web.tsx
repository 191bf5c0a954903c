import { isWebPage } from '@framework/engagement/web-page';
import type { SamePort } from '@platform/port';
import { useEffect } from 'react';
import type { CheckoutPageProps } from './CheckoutPage';

export type Port = SamePort<typeof import('./CheckoutPage'), typeof import('./CheckoutPage.web')>;

/** Takes the app's place in its tab, as shops let nobody show their checkout in a frame. */
export function CheckoutPage({ url }: CheckoutPageProps) {
  useEffect(() => {
    // At an empty address, the app would begin anew and again.
    if (isWebPage(url)) location.replace(url);
  }, [url]);
  return null;
}
