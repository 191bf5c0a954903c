import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { findBrowser } from '../journeys/browser.ts';
import { checkNativeProjects } from './native-projects.ts';
import { run } from './processes.ts';
import { buildWebApp } from './web-app.ts';

// Journeys walk through the gallery of components and the demo's pages. Other builds leave out what only these need.
process.env.EXPO_PUBLIC_GALLERY = '1';
process.env.EXPO_PUBLIC_DEMO = '1';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { times: { type: 'string', default: '1' } },
});
const wantedJourneys = positionals.filter((word) => word.startsWith('journeys/'));

/** It gives the number of tests that it ran, or fails with what there is to read. */
type Step = () => Promise<number>;

const bundlesForPhones = ['--platform', 'ios', '--platform', 'android', '--output-dir', 'dist/phones'];

/**
 * Nothing waits for them. They leave the machine to the rounds, since a late answer in a journey looks like none.
 */
const beside: Record<string, Step> = {
  'phone bundles': () => run('expo', ['export', ...bundlesForPhones], { isPatient: true }).then(() => 0),
  'native projects': () => checkNativeProjects().then(() => 0),
};

/** The steps of a round run at once. */
const rounds: Array<Record<string, Step>> = [
  {
    types: () => run('tsc', ['--project', '.']).then(() => 0),
    lint: () => run('biome', ['check', '--error-on-warnings']).then(() => 0),
    'Shopify documents': () => run('node', ['scripts/storefront.ts', '--check']).then(() => 0),
    sandbox: () => runNodeTests('sandbox/**/*.test.ts'),
    'web app': () => buildWebApp().then(() => 0),
  },
  {
    'rules and flows': () =>
      run('jest', ['--ci', '--reporters=summary']).then((output) => count(output, /^Tests:.*?(\d+) passed/m)),
  },
  {
    journeys: async () => {
      // The files of journeys that start together would unpack the browser over one another.
      [process.env.CHROME_PATH] = await Promise.all([findBrowser(), buildWebApp()]);
      return runNodeTests(
        `--test-concurrency=${Math.ceil(0.6 * availableParallelism())}`,
        ...(wantedJourneys.length > 0 ? wantedJourneys : ['journeys/*.test.ts']),
      );
    },
  },
];

const runNodeTests = async (...options: string[]) =>
  count(await run('node', ['--test', '--test-reporter=spec', ...options]), /^ℹ pass (\d+)/m);

const count = (output: string, pattern: RegExp) => Number(pattern.exec(output)?.[1] ?? 0);

const steps = [beside, ...rounds].flatMap(Object.keys);
const wanted = positionals.map((word) => (wantedJourneys.includes(word) ? 'journeys' : word));
const unknown = wanted.filter((name) => !steps.includes(name));
if (unknown.length > 0) {
  console.error(`There is no step "${unknown.join('", "')}". The steps are: ${steps.join(', ')}`);
  process.exit(1);
}

let passed = 0;
let failed = 0;

async function take(name: string, step: Step) {
  if (wanted.length > 0 && !wanted.includes(name)) return;
  const start = performance.now();
  const seconds = () => `${((performance.now() - start) / 1000).toFixed(1)} s`;
  try {
    const tests = await step();
    // A step is a check of its own besides the tests that it ran.
    passed += 1 + tests;
    console.log(`✓ ${name} (${seconds()})`);
  } catch (error) {
    failed += 1;
    console.log(`✗ ${name} (${seconds()})\n${error instanceof Error ? error.message : error}`);
  }
}

const takeAll = (steps: Record<string, Step>) =>
  Promise.all(Object.entries(steps).map(([name, step]) => take(name, step)));

const besideDone = takeAll(beside);
for (let time = 0; time < Number(values.times); time += 1) {
  for (const round of rounds) await takeAll(round);
}
await besideDone;
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed > 0 || passed === 0 ? 1 : 0;
