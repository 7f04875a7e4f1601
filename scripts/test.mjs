// `npm test`: everything that CI runs. With --bundles also the phones' bundles and projects, and a release.
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { asText, finishPhone, finishWeb, takeStock, webRoot } from './build.mjs';
import { findChromium } from './chromium.mjs';
import { ensureInstalled, root } from './setup.mjs';
import { bin, checkSources, conclude, fail, run } from './steps.mjs';

const withBundles = process.argv.includes('--bundles');
const results = join(root, 'test-results');

ensureInstalled();
// Reports of an earlier run must go first: a step that dies before writing its own would otherwise
// be counted by the old one.
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

/**
 * Without a report the counts below fall back to zero; `run` still adds one failure when the
 * step's exit code is not 0.
 */
const readJson = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined);

const onRetry = (name) => `passed only on its retry: ${name}`;

const jestCount = () => {
  const report = readJson(join(results, 'jest.json'));
  const retried = (report?.testResults ?? [])
    .flatMap(({ assertionResults }) => assertionResults)
    .filter(({ invocations, status }) => invocations > 1 && status === 'passed');
  return {
    passed: report?.numPassedTests ?? 0,
    failed: report?.numFailedTests ?? 0,
    notes: retried.map(({ fullName }) => onRetry(fullName)),
  };
};

/**
 * Each level puts its own title before what its children return, so a flaky spec "pays" in suite
 * "cart" of "shop.ts" comes out as "shop.ts › cart › pays".
 */
const retriedIn = ({ title, specs = [], suites = [] }) =>
  [
    ...specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky')).map((spec) => spec.title),
    ...suites.flatMap(retriedIn),
  ].map((name) => `${title} › ${name}`);

const journeyCount = () => {
  const { stats, suites = [] } = readJson(join(results, 'journeys.json')) ?? {};
  // A flaky journey counts as passed and is named in the notes: 9 expected and 1 flaky give 10
  // passed and one note.
  return {
    passed: (stats?.expected ?? 0) + (stats?.flaky ?? 0),
    failed: stats?.unexpected ?? 0,
    notes: suites.flatMap(retriedIn).map(onRetry),
  };
};

const exportStep = (platform, args) => run(`bundle for ${platform}`, [bin('expo/bin/cli'), ...args]);

/**
 * `run` spawns at once, so these work beside the web build; the array only holds their promises
 * until they are awaited further down.
 */
const checks = [
  ...checkSources(),
  run('the check of that order', ['--test', join(root, 'scripts', 'floors.test.mjs')]),
  run('what fails a road', ['--import', 'tsx', '--test', join(root, 'phone', 'kit.test.ts')]),
  run('the room for texts', ['--import', 'tsx', '--test', join(root, 'phone', 'leastWidth.test.ts')]),
  run('what the React Compiler skips', [join(root, 'scripts', 'compiled.mjs')]),
];
const stock = takeStock();
const isBuilt = await exportStep('web', ['export', '--platform', 'web', '--output-dir', webRoot]);
// When the export fails, `run` has already counted it, and the steps that need its output are left
// out.
if (isBuilt) {
  finishWeb(webRoot, stock);
  checks.push(
    run('size of the first load and the shared code', [join(root, 'scripts', 'budgets.mjs'), webRoot]),
  );
}

const chromium = findChromium();
if (!chromium) {
  console.log('No Chromium here: install it or name it in CHROMIUM_PATH to run the journeys too.');
  // In CI a missing browser makes the whole run fail; elsewhere the message is all.
  if (process.env.CI) fail('journeys in the browser');
} else if (isBuilt) {
  await run(
    'journeys in the browser',
    [bin('@playwright/test/cli.js'), 'test', '--config', 'e2e/playwright.config.ts'],
    {
      env: { CHROMIUM_PATH: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: join(results, 'journeys.json') },
      count: journeyCount,
    },
  );
}
await Promise.all(checks);

/** Much of it keeps only one core busy, so it runs beside the tests. */
async function phones() {
  const beside = [run('projects of the phones', [join(root, 'scripts', 'nativeProjects.mjs')])];
  for (const os of ['android', 'ios']) {
    const stock = takeStock();
    // The exports go one after another; a failed one costs only its own roads.
    if (!(await exportStep(os, asText(os)))) continue;
    finishPhone(os, stock);
    beside.push(
      run(`roads on ${os}`, [join(root, 'phone', 'everyRoad.mjs'), os], {
        // A missing report counts as a failure even if the step exits with 0.
        count: () => readJson(join(results, `roads.${os}.json`)) ?? { passed: 0, failed: 1 },
      }),
    );
  }
  // After the other builds, whose settings it must not inherit from the bundler's cache. Here the engine's compiler is used.
  await run('release', [join(root, 'scripts', 'release.mjs')]);
  await Promise.all(beside);
}

// Without the flag the second entry is just `false`, which `Promise.all` takes as settled.
await Promise.all([
  run('tests', [bin('jest/bin/jest.js'), '--json', '--outputFile', join(results, 'jest.json')], {
    count: jestCount,
  }),
  withBundles && phones(),
]);

// Has to come last, since it turns the totals of all finished steps into the exit code.
conclude();
