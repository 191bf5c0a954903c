import { commonStylesData, getStyles } from '@src/widgets/web-view/storefront-styles';

/** What the checkout's pages say to the app once an order is placed. */
export const OrderCompleted = 'Order Completed';

/**
 * Run in every page; on phones for the first time before there is anything in it, even a body. So each step passes
 * over what is missing.
 */
export const injectStyles = `(function () {
 var phone = document.getElementById('shippingPhoneNumber');
 if (phone) {
  phone.removeAttribute('maxlength');
  phone.addEventListener('change', function () { phone.value = phone.value.replace(/\\D/g, ''); });
 }
 var page = document.getElementsByClassName('page')[0];
 if (page && page.getAttribute('data-action') === 'Order-Confirm') {
  window.ReactNativeWebView.postMessage('${OrderCompleted}');
 }
 var element = document.body && document.body.getElementsByTagName('style')[0];
 if (element) {
  var style = element.sheet;
${getStyles(commonStylesData)} }
})();`;
