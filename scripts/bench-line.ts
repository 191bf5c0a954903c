import { setTimeout } from 'node:timers/promises';
import type { Browser, Page, Request } from 'playwright-core';
import { launchBrowser, wasHere } from '../journeys/browser.ts';
import { PHONE } from '../journeys/shopper.ts';
import { startDistantServer } from './distant-server.ts';
import { type Action, actions } from './shopper-actions.ts';
import { buildWebApp } from './web-app.ts';

/** A phone's line: milliseconds until an answer begins, and bytes a second. */
const LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 200_000 };

/** How often in a row a page has nothing to do before it counts as at rest. */
const CALM = 5;

const PATIENCE_SECONDS = 90;

/** A shop of its own for a new shopper. */
async function openShop(browser: Browser) {
  const server = await startDistantServer();
  const context = await browser.newContext({
    baseURL: server.url,
    ignoreHTTPSErrors: true,
    viewport: PHONE,
    locale: 'en-AU',
    storageState: wasHere(server.url),
  });
  // What the services remember is one for all servers.
  await context.request.post('/_sandbox/reset');
  const page = await context.newPage();
  const close = async () => {
    await context.close();
    server.close();
  };
  return { server, page, rest: followRequests(page, server.countHeld), close };
}

/** Gives what waits until a page can do nothing more without an answer that is held back. */
function followRequests(page: Page, countHeld: () => number) {
  const awaited = new Set<Request>();
  page.on('request', (request) => awaited.add(request));
  page.on('requestfinished', (request) => awaited.delete(request));
  page.on('requestfailed', (request) => awaited.delete(request));
  return async () => {
    for (let calm = 0; calm < CALM; ) {
      await page.evaluate(
        () => new Promise((resolve) => window.setTimeout(() => requestIdleCallback(resolve), 20)),
      );
      // Browsers ask once for what is wanted twice at a time.
      const addresses = new Set([...awaited].map((request) => request.url()));
      calm = addresses.size <= countHeld() ? calm + 1 : 0;
    }
  };
}

/**
 * Takes an action on a phone's line, or with answers in rounds: all are let go together when the page can do nothing
 * more without them. However busy the machine is, there are as many rounds as answers that wait for one another.
 */
async function measure(browser: Browser, { prepare, act, isDone }: Action, isInRounds: boolean) {
  const { server, page, rest, close } = await openShop(browser);
  if (prepare) {
    // Only who has been there can be known to the shop.
    await page.goto('/_sandbox/requests');
    await prepare(page);
    // Shoppers look before they press. What the app does meanwhile is another matter.
    await setTimeout(2000);
    await rest();
  }
  if (isInRounds) server.hold();
  else {
    const session = await page.context().newCDPSession(page);
    await session.send('Network.emulateNetworkConditions', LINE);
  }
  const start = performance.now();
  await act(page);
  // The page itself is the first answer of a visit.
  let inARow = prepare ? 0 : 1;
  for (;;) {
    await (isInRounds ? rest() : setTimeout(20));
    if (await isDone(page)) break;
    if (server.release()) inARow += 1;
  }
  const seconds = (performance.now() - start) / 1000;
  await close();
  return { seconds, inARow };
}

async function giveUp(name: string): Promise<never> {
  await setTimeout(PATIENCE_SECONDS * 1000, undefined, { ref: false });
  throw new Error(`${name}: what the shopper waits for hasn't come after ${PATIENCE_SECONDS} seconds`);
}

/** Times what shoppers do on a phone's line, and counts the answers that they wait for one after another. */
export async function benchLine(names: readonly string[]): Promise<void> {
  await buildWebApp();
  const browser = await launchBrowser();
  const rows: Record<string, object> = {};
  const failures: string[] = [];
  for (const [name, action] of Object.entries(actions)) {
    if (names.length > 0 && !names.some((part) => name.includes(part))) continue;
    const take = (isInRounds: boolean) => Promise.race([measure(browser, action, isInRounds), giveUp(name)]);
    const { inARow } = await take(true);
    const { seconds } = await take(false);
    const { limit, needed } = action;
    rows[name] = { seconds: seconds.toFixed(1), 'answers in a row': inARow, 'at most': limit, needed };
    if (inARow > limit) failures.push(`${name} waits for ${inARow} answers in a row, and may for ${limit}`);
  }
  await browser.close();
  console.log("On a phone's line (150 ms an answer, 1.6 Mbit/s)");
  console.table(rows);
  if (failures.length > 0) throw new Error(failures.join('\n'));
}
