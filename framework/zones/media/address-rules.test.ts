/*
 * Checks which addresses stay in a web page, which leave it, and which stand for a screen of the
 * app. The last column of the table is `isForeign`, so `false` means that the address stays.
 */
import { judgeAddress } from './address-rules';

const shop = 'https://shop.example/care';

test.each([
  ['the target', { targetUrl: `${shop}/` }, shop, false],
  ['what lies below it', { targetUrl: shop }, `${shop}/wool`, false],
  ['one more letter', { targetUrl: shop }, `${shop}s`, true],
  ['a question', { targetUrl: `${shop}/` }, `${shop}?size=M`, true],
  ['any address without a target', {}, shop, false],
  ['one that is listed', { domainWhiteList: ['', shop] }, shop, false],
  ['one beside it', { domainWhiteList: [shop] }, `${shop}/wool`, true],
  ['the target, if the list has it not', { targetUrl: shop, domainWhiteList: [''] }, shop, true],
  ['what stars stand for', { domainWhiteList: ['https://*.example/*e'] }, shop, false],
  ['a star for nothing', { domainWhiteList: [`${shop}*`] }, shop, false],
  ['one that ends before the star', { domainWhiteList: [`${shop}/*`] }, shop, true],
  ['one whose end would count twice', { domainWhiteList: ['https://*care*re'] }, shop, true],
  ['one in other letters', { domainWhiteList: ['https://SHOP.example/*'] }, shop, true],
  ['all, if the page keeps them', { domainWhiteList: [''], ignoreWebViewRedirects: true }, shop, false],
])('%s', (_, rules, address, isForeign) => {
  expect(judgeAddress(address, rules)).toEqual({ isForeign, screen: undefined });
});

// `captureUrl` is compared as a whole, without patterns: one more slash and there is no screen.
// Being foreign is judged apart from that.
test('an address stands for a screen of the app as a whole, also outside of what is allowed', () => {
  const specialUrls = [{ captureUrl: shop, redirectUrl: '/wishlist' }];
  const judge = (address: string) => judgeAddress(address, { domainWhiteList: [''], specialUrls });
  expect(judge(shop)).toEqual({ isForeign: true, screen: '/wishlist' });
  expect(judge(`${shop}/`)).toEqual({ isForeign: true, screen: undefined });
});
