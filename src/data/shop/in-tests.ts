import { TLNetwork } from '@framework/network';
import type { startSandbox } from '@sandbox/in-tests';
import { commerceCloudMiddleware } from './commerce-middleware';
import { removeEmailPassword, setEmailPassword } from './credentials';
import { DataSource } from './data-source';

export const demoShopper = { email: 'ada@solvane.example', password: 'Solvane!23' };

/** A device with the app on it, new for each test. */
export function startDevice(sandbox: ReturnType<typeof startSandbox>) {
  /** Like those of a browser, in which no page can read or clear the shop's cookies. */
  let cookie = '';
  const opened: DataSource[] = [];
  beforeEach(async () => {
    cookie = '';
    await removeEmailPassword();
  });
  afterEach(() => {
    for (const app of opened.splice(0)) clearTimeout(app.refreshTokenTimer);
  });

  return {
    /** Opened again, the app knows only what the device has stored. */
    openApp() {
      const networkClient = new TLNetwork({
        baseURL: `${sandbox.url}/s/SVAU/dw/shop/v20_4`,
        headers: { 'x-dw-client-id': 'test' },
        requestIntercept: (request) => {
          request.headers.set('Cookie', cookie);
          return request;
        },
        responseIntercept: (response) => {
          cookie = response.headers['set-cookie']?.[0]?.split(';')[0] ?? cookie;
          return response;
        },
      });
      const app = new DataSource({
        networkClient,
        storeCurrencyCode: 'AUD',
        middleware: commerceCloudMiddleware,
      });
      opened.push(app);
      return app;
    },
    async signIn(app: DataSource, { email, password } = demoShopper) {
      await app.login(email, password, { shouldMergeCart: true });
      await setEmailPassword(email, password);
    },
    async signOut(app: DataSource) {
      await app.sessionManager.options.destroyToken();
      await removeEmailPassword();
    },
  };
}
