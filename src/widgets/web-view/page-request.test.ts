import { pageRequest } from './page-request';

const storefront = { base: 'https://shop.test', cookies: 'dwsid=1', authorization: 'Basic secret' };
const request = (url: string) => pageRequest(url, 'Solvane-App', storefront);

test.each([
  ['https://shop.test/faqs.html', true],
  ['https://SHOP.test:443/faqs.html', true],
  ['https://shop.test@evil.test/', false],
  ['https://shop.test.evil.test/', false],
  ['https://evil.test/?https://shop.test', false],
  ['http://shop.test/faqs.html', false],
  ['https://shop.test:8443/', false],
])('%s gets the cookies and the authorization of the storefront: %s', (url, isTrusted) => {
  const secrets = { Cookie: 'dwsid=1', Authorization: 'Basic secret' };
  expect(request(url)?.headers).toEqual({ 'User-Agent': 'Solvane-App', ...(isTrusted && secrets) });
});

test.each([
  'javascript:alert(1)',
  ' java\nscript:alert(1)',
  'file:///data/app',
  'intent://x',
  '/faqs.html',
  '',
])('%j is no web page', (url) => expect(request(url)).toBeUndefined());

test('the page that is asked for is the one that was judged, also for phones that know no backslash', () => {
  expect(request('https://shop.test\\@evil.test/')?.url).toBe('https://shop.test/@evil.test/');
});

test('the brochure gets a user agent of a phone', () => {
  const page = request('https://brochures.test/solvane-brochure/1');
  expect(page?.userAgent).toMatch(/^Solvane-App \(iPhone;/);
  expect(page?.headers['User-Agent']).toBe(page?.userAgent);
});
