/*
 * Tells the shopper that a web page could not be loaded.
 */
import { WebViewNotice } from './WebViewNotice';

export const WebViewError = () => (
  <WebViewNotice title="Error loading content" text="Please try again later." />
);
