const getRandomValues = () => 'own';

test.each([
  ['nothing', undefined],
  ['a part', { getRandomValues }],
])('a phone that has %s of the random values gets what is missing', (_, given) => {
  Object.defineProperty(globalThis, 'crypto', { value: given, configurable: true, writable: true });
  jest.isolateModules(() => require('./random'));
  expect(crypto).toEqual({
    getRandomValues: given?.getRandomValues ?? expect.any(Function),
    randomUUID: expect.any(Function),
  });
});
