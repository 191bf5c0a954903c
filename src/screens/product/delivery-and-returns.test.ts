test.each([
  ['AU', ['Free Click & Collect in 4 hours', 'Free delivery for orders over $180', 'Easy Returns']],
  ['NZ', ['Free Click & Collect in 4 hours', 'Free delivery for orders over $150', 'Easy Returns']],
  ['US', ['Free delivery for orders over $180', 'Easy Returns']],
  ['CA', ['Free delivery for orders over $180', 'Easy Returns']],
])('in %s a shopper is told of %j', async (regionCode, titles) => {
  jest.resetModules();
  jest.doMock('expo-localization', () => ({
    getLocales: () => [{ regionCode, languageTag: `en-${regionCode}` }],
  }));
  await import('@src/start/initialise');
  const { deliveryAndReturns } = await import('./delivery-and-returns');
  expect(deliveryAndReturns.map(({ title }) => title)).toEqual(titles);
});
