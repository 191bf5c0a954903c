import { setTimeout } from 'node:timers/promises';
import type { Browser } from 'playwright-core';
import { launchBrowser } from '../journeys/browser.ts';
import { openDistantShop } from './distant-shop.ts';
import { showRows, wantedRows } from './rows.ts';
import { type Action, actions } from './shopper-actions.ts';
import { buildWebApp } from './web-app.ts';

/** A phone's line: milliseconds until an answer begins, and bytes a second. */
const LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 200_000 };

const PATIENCE_SECONDS = 90;

/**
 * Takes an action on a phone's line, or with answers in rounds: all are let go together when the page can do nothing
 * more without them. However busy the machine is, there are as many rounds as answers that wait for one another.
 */
async function measure(browser: Browser, { prepare, act, isDone }: Action, isInRounds: boolean) {
  const { page, session, hold, release, rest, look, close } = await openDistantShop(browser);
  if (prepare) {
    await prepare(page);
    await look();
  }
  if (isInRounds) hold();
  else await session.send('Network.emulateNetworkConditions', LINE);
  const start = performance.now();
  await act(page);
  // The page itself is the first answer of a visit.
  let inARow = prepare ? 0 : 1;
  for (;;) {
    await (isInRounds ? rest() : setTimeout(20));
    if (await isDone(page)) break;
    if (release()) inARow += 1;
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
export async function benchLine(wanted: readonly string[]): Promise<void> {
  await buildWebApp();
  const browser = await launchBrowser();
  const rows: Record<string, object> = {};
  const excesses: string[] = [];
  for (const [name, action] of wantedRows(actions, wanted)) {
    const take = (isInRounds: boolean) => Promise.race([measure(browser, action, isInRounds), giveUp(name)]);
    const { inARow } = await take(true);
    const { seconds } = await take(false);
    const { needed } = action;
    rows[name] = { seconds: seconds.toFixed(1), 'answers in a row': inARow, needed };
    if (inARow > needed) excesses.push(`${name}: ${inARow} answers in a row, ${needed} are needed`);
  }
  await browser.close();
  console.log("On a phone's line (150 ms an answer, 1.6 Mbit/s)");
  showRows(rows, excesses);
}
