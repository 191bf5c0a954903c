const page = { href: 'https://shop.example/bag', origin: 'https://shop.example', assign: jest.fn() };

beforeAll(() => {
  process.env.EXPO_PUBLIC_APP_SCHEME = 'shop';
  Object.assign(globalThis, { history: {}, location: page });
});

test.each(['javascript:alert(1)', ' java\nscript:alert(1)', '/shop'])(
  'a browser refuses to open %j',
  async (url) => {
    const { canOpenUrl, openUrl } = await import('./links.web');
    expect(await canOpenUrl(url)).toBe(false);
    await expect(openUrl(url)).rejects.toThrow("can't open");
    expect(page.assign).not.toHaveBeenCalled();
  },
);

test.each([
  ['/wishlist?size=M', true, true],
  ['shop://wishlist', true, true],
  ['https://shop.example/wishlist', false, true],
  ['https://other.example/wishlist', false, false],
  ['tel:+61255500100', false, false],
  ['javascript:alert(1)', false, false],
  ['!error', true, true],
])('for %s it is %s on a phone and %s in a browser that it leads into the app', async (url, ...expected) => {
  const sides = [await import('./links'), await import('./links.web')];
  expect(sides.map(({ isOwnUrl }) => isOwnUrl(url))).toEqual(expected);
});
