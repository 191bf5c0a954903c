test('what fails just as the connection is back is asked for again, once', async () => {
  jest.useFakeTimers();
  const page = new EventTarget();
  Object.assign(globalThis, { window: page });
  const { afterReconnection } = await import('./reconnection.web');
  const ask = jest.fn();

  page.dispatchEvent(new Event('online'));
  afterReconnection(ask);
  jest.runAllTimers();
  expect(ask).toHaveBeenCalledTimes(1);

  page.dispatchEvent(new Event('online'));
  jest.runAllTimers();
  expect(ask).toHaveBeenCalledTimes(1);
});
