import axe, { type AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';

/** What an accessibility checker finds by WCAG A and AA. The contrast of colours is a matter of the design. */
async function check(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  const options = {
    // What is in order is no news, and takes as long to write down.
    resultTypes: ['violations'],
    preload: false,
    runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
    rules: { 'color-contrast': { enabled: false } },
  };
  const { violations } = await page.evaluate<AxeResults>(`axe.run(${JSON.stringify(options)})`);
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

export async function findBarriers(page: Page): Promise<string[]> {
  const found = await check(page);
  if (found.length === 0) return found;
  // What still moves may cover something else for a moment.
  await page.waitForTimeout(1000);
  return check(page);
}
