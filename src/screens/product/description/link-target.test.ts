/*
 * Checks how linkTarget sorts addresses, relative ones being resolved against a test storefront.
 */
import { linkTarget } from './link-target';

// Several addresses hold "http" outside their scheme, or have no host, so a mere text match would
// fail here.
test.each([
  ['/returns-exchanges.html', { page: 'https://shop.test/returns-exchanges.html' }],
  ['faq.html?about=http', { page: 'https://shop.test/faq.html?about=http' }],
  ['https://brand.test/fit', { page: 'https://brand.test/fit' }],
  ['mailto:care@shop.test', { contact: 'mailto:care@shop.test' }],
  ['tel:+61123', { contact: 'tel:+61123' }],
  ['javascript:alert("http")', {}],
  ['intent://http', {}],
  ['http://', {}],
])('%s leads to %j', (address, target) => {
  expect(linkTarget(address, 'https://shop.test')).toEqual(target);
});
