/*
 * Shown while a web page loads or its script is checked.
 */
import { WebViewNotice } from './WebViewNotice';

export const WebViewLoading = () => <WebViewNotice text="Loading..." />;
