import assert from 'node:assert/strict';
import { mkdir } from 'node:fs/promises';
import { after, before, type TestContext } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import type { Browser, Page } from 'playwright-core';
import type { Fault } from '../sandbox/faults.ts';
import type { LoggedRequest } from '../sandbox/request-log.ts';
import { startServer } from '../sandbox/server.ts';
import type { Settings } from '../sandbox/settings.ts';
import { launchBrowser, wasHere } from './browser.ts';

export const PHONE = { width: 390, height: 844 };

/** The built app and its sandbox for the journeys of one file, and a browser to walk through them. */
export function openShop() {
  let server: Awaited<ReturnType<typeof startServer>>;
  let browser: Browser;
  before(async () => {
    server = await startServer({ webRoot: 'dist/web' });
    browser = await launchBrowser();
  });
  after(async () => {
    // Left open, either of them would keep the process running.
    server?.close();
    await browser?.close();
  });

  const control = (path: string, init?: RequestInit) => fetch(`${server.url}/_sandbox/${path}`, init);

  const fault = (one: Fault) => control('faults', { method: 'POST', body: JSON.stringify(one) });
  const clearFaults = () => control('faults', { method: 'DELETE' });

  /** Opens the app as a guest without a past but the welcome. A picture of the last screen is kept on failure. */
  async function visit(t: TestContext, path = '/', locale = 'en-AU'): Promise<Page> {
    await control('reset', { method: 'POST' });
    const context = await browser.newContext({
      baseURL: server.url,
      locale,
      viewport: PHONE,
      storageState: wasHere(server.url),
    });
    context.setDefaultTimeout(20_000);
    const page = await context.newPage();
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    t.after(async () => {
      // The types of this Node don't know the flag yet.
      if ('passed' in t && !t.passed) {
        await mkdir('dist/pictures', { recursive: true });
        await page.screenshot({ path: `dist/pictures/${t.name.replaceAll(/\W+/g, '-')}.png` });
      }
      await context.close();
      if (errors.length > 0) throw new AggregateError(errors, 'The page had errors');
    });
    await page.goto(path);
    return page;
  }

  const requests = async (service?: string): Promise<LoggedRequest[]> => {
    const all: LoggedRequest[] = await (await control('requests')).json();
    return all.filter((request) => !service || request.service === service);
  };

  return {
    visit,
    /** Reads again and again until what is read passes the check. */
    eventually: async <Value>(read: () => Promise<Value>, check: (value: Value) => void) => {
      for (let tries = 0; tries < 200; tries += 1) {
        try {
          return check(await read());
        } catch {
          await setTimeout(100);
        }
      }
      check(await read());
    },
    requests,
    /** What the shop was asked for, one query a listing or a further page. */
    searches: async () =>
      (await requests()).filter(({ path }) => path.endsWith('/product_search')).map(({ query }) => query),
    fault,
    clearFaults,
    /** Nobody gets posts of the magazine any more, until the returned function is called. */
    loseMagazine: async () => {
      await fault({ match: '/engagement-general/', status: 500, times: Number.MAX_SAFE_INTEGER });
      return clearFaults;
    },
    set: (settings: Partial<Settings>) =>
      control('settings', { method: 'POST', body: JSON.stringify(settings) }),
  };
}

/** Makes the window as high as its page: the checker passes over what is scrolled out of sight. */
export async function unrollPage(page: Page) {
  const last = await page.getByRole('region').last().boundingBox();
  assert.ok(last);
  await page.setViewportSize({ ...PHONE, height: Math.ceil(last.y + last.height) });
}

/** What a page warns of in the console from now on. */
export function hearComplaints(page: Page): readonly string[] {
  const complaints: string[] = [];
  page.on('console', (message) => {
    // The shop knows no session of a new shopper, which the browser notes.
    if (message.location().url.endsWith('/customers/auth')) return;
    if (message.text().includes(' is deprecated and will be removed ')) return;
    // One of the other platforms can't keep its shoppers yet.
    if (message.text() === 'TODO: Native implementation') return;
    // On a busy machine the magazine may take longer than its readers are left waiting.
    if (message.text().startsWith('The feed could not be loaded')) return;
    if (['warning', 'error'].includes(message.type())) complaints.push(message.text());
  });
  return complaints;
}

/** Lets the shop know the browser's shopper, as its storefront would have done, and gives the way to ask for more. */
async function openSession(page: Page, type: string, credentials = '') {
  let authorization = credentials && `Basic ${btoa(credentials)}`;
  const send = async (path: string, data: object) => {
    const headers = { authorization, 'x-dw-client-id': 'journey' };
    const answer = await page.request.post(`/s/SVAU/dw/shop/v20_4${path}`, { headers, data });
    authorization = answer.headers().authorization ?? authorization;
    return answer;
  };
  await send('/customers/auth', { type });
  await send('/sessions', {});
  return send;
}

export const signIn = (page: Page, email = 'ada@solvane.example') =>
  openSession(page, 'credentials', `${email}:Solvane!23`);

/** Gives a guest a basket like this document, and delivers its id. */
export async function fillBag(page: Page, basket: object): Promise<string> {
  const send = await openSession(page, 'guest');
  return (await (await send('/baskets', basket)).json()).basket_id;
}
