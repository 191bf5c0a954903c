export { WebViewCheckout } from './WebViewCheckout';
