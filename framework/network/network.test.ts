import { Injector } from '@framework/injector';
import { startSandbox } from '@sandbox/in-tests';
import { APP_INTERCEPTOR, HttpContext, isNetworkError, TLNetwork } from '.';

const sandbox = startSandbox();
const path = '/_sdk/analytics';

afterEach(() => Injector.remove(APP_INTERCEPTOR));

test('app interceptors see the request in their order and the response in the opposite one', async () => {
  const steps: string[] = [];
  for (const name of ['A', 'B']) {
    TLNetwork.addAppInterceptor(async (request, next) => {
      steps.push(`${name} out`);
      const response = await next({ ...request, url: `${request.url}/${name}` });
      steps.push(`${name} back`);
      return { ...response, data: `${name}(${response.data})` };
    });
  }
  const network = new TLNetwork({ baseURL: sandbox.url });
  expect((await network.post(path)).data).toBe('A(B())');
  expect(steps).toEqual(['A out', 'B out', 'B back', 'A back']);
  expect(await sandbox.requests()).toMatchObject([{ path: `${path}/A/B` }]);
});

test('an app interceptor can change what the client has for all of its requests', async () => {
  TLNetwork.addAppInterceptor((request, next) => {
    request.headers.delete('X-Client');
    request.headers['X-Seen'] = `${request.method} ${request.headers['X-Own']}`;
    return next(request);
  });
  await new TLNetwork({ baseURL: sandbox.url, headers: { 'X-Client': 'a', 'X-Own': 'b' } }).post(path);
  const [sent] = await sandbox.requests();
  expect(sent?.headers).toMatchObject({ 'x-seen': 'post b', 'x-own': 'b' });
  expect(sent?.headers).not.toHaveProperty('x-client');
});

test('a request fails when an app interceptor does', async () => {
  TLNetwork.addAppInterceptor(() => {
    throw new Error('no');
  });
  await expect(new TLNetwork({ baseURL: sandbox.url }).get(path)).rejects.toThrow('no');
});

test('a failed request carries the answer, and nothing that is secret', async () => {
  await sandbox.fault({ match: 'POST', status: 400, body: { fault: { type: 'Expired' } } });
  const network = new TLNetwork({ baseURL: sandbox.url, headers: { Authorization: 'Bearer t0ken' } });
  const error = await network
    .post(path, { password: 'hush' }, { params: { key: 'k3y' }, auth: { username: 'u', password: 'pa55' } })
    .catch((reason: unknown) => reason);
  if (!isNetworkError(error)) throw error;
  expect(error.response).toMatchObject({ status: 400, data: { fault: { type: 'Expired' } } });
  const { inspect } = require('node:util');
  expect(inspect(error, { depth: 12, showHidden: true })).not.toMatch(/t0ken|hush|k3y|pa55/);
});

test('a new response hook replaces the earlier one, request hooks add up', async () => {
  const calls: string[] = [];
  const hooks = (name: string) => ({
    requestIntercept: <T>(request: T) => {
      calls.push(`request ${name}`);
      return request;
    },
    responseIntercept: <T>(response: T) => {
      calls.push(`response ${name}`);
      return response;
    },
  });
  const network = new TLNetwork({ baseURL: sandbox.url, ...hooks('1') });
  network.setInterceptor(hooks('2'));
  await network.post(path);
  expect(calls).toEqual(['request 2', 'request 1', 'response 2']);
});

test('the address of a request has its parameters', async () => {
  const request = {
    baseURL: 'https://shop.example/v1',
    url: '/search',
    params: { q: 'a&b', sort: undefined },
  };
  expect(await TLNetwork.getUriFromConfig(request)).toBe('https://shop.example/v1/search?q=a%26b');
});

test('the context of a request wins over that of its client, which stays as it is', () => {
  const own = new HttpContext().set('a', 1).set('b', 1);
  const merged = own.merge(new HttpContext().set('b', 2));
  expect([merged.get('a'), merged.get('b'), own.get('b')]).toEqual([1, 2, 1]);
});
