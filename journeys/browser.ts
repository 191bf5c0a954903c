import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { mkdtemp, rename, rm } from 'node:fs/promises';
import { tmpdir, userInfo } from 'node:os';
import { delimiter, join } from 'node:path';
import { promisify } from 'node:util';
import { type Browser, type BrowserContextOptions, chromium } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

const unpack = "import('@sparticuz/chromium').then(({ default: browser }) => browser.executablePath())";

/** Unpacks beside the browser's place, so that an end halfway leaves nothing there that looks like a browser. */
async function unpackBrowser(): Promise<string> {
  if (process.platform !== 'linux') throw new Error('Install Chrome or Edge, or name one in CHROME_PATH');
  // Each person on a machine has their own: it can't be read by others.
  const folder = join(tmpdir(), `solvane-browser-${userInfo().uid}`);
  const browser = join(folder, 'chromium');
  if (existsSync(browser)) return browser;
  const unpacked = await mkdtemp(`${folder}-`);
  // The package unpacks to the temporary folder of its process and takes no other.
  const env = { ...process.env, TMPDIR: unpacked };
  await promisify(execFile)(process.execPath, ['--eval', unpack], { env });
  try {
    await rename(unpacked, folder);
  } catch {
    // Somebody else has the place, or a journey that started at the same time was first.
    if (!existsSync(browser)) return join(unpacked, 'chromium');
    await rm(unpacked, { recursive: true });
  }
  return browser;
}

/** The browser in `CHROME_PATH`, the one this machine has, or on Linux the one that comes with the packages. */
export async function findBrowser(): Promise<string> {
  const { CHROME_PATH, PATH = '' } = process.env;
  const onPath = PATH.split(delimiter).flatMap((folder: string) => names.map((name) => join(folder, name)));
  const installed = [CHROME_PATH ?? '', ...onPath, ...places].find((path) => path && existsSync(path));
  return installed ?? unpackBrowser();
}

export const launchBrowser = async (): Promise<Browser> =>
  chromium.launch({ executablePath: await findBrowser() });

const entries = { onboarded: 'Y', afterFirstTimeLocationPermission: 'true', appBootCountdown: '-1' };

/** What a browser keeps of an earlier visit: the app isn't introduced again, nor asks for the location. */
export const wasHere = (origin: string): BrowserContextOptions['storageState'] => {
  const localStorage = Object.entries(entries).map(([name, value]) => ({ name, value }));
  return { cookies: [], origins: [{ origin, localStorage }] };
};
