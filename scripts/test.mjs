// `npm test`: everything that CI runs. With --bundles also the phones' bundles and projects, and a release.
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { finishWeb, webRoot } from './build.mjs';
import { findChromium } from './chromium.mjs';
import { ensureInstalled, quiet, root } from './setup.mjs';

const withBundles = process.argv.includes('--bundles');
const results = join(root, 'test-results');
const bin = (path) => join(root, 'node_modules', path);

ensureInstalled();
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

const total = { passed: 0, failed: 0 };

/** Runs one step; its output is shown in one piece, and in full only when it failed. */
function run(name, args, { env = {}, count } = {}) {
  const startedAt = Date.now();
  return new Promise((resolve) => {
    let output = '';
    const child = spawn(process.execPath, args, { cwd: root, env: { ...quiet, ...env } });
    const collect = (chunk) => {
      output += chunk;
    };
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    child.on('close', (code) => {
      const {
        passed,
        failed,
        notes = [],
      } = count?.() ?? { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1 };
      total.passed += passed;
      // A step can fail without a failing test, for example when it finds none.
      total.failed += code === 0 ? failed : Math.max(failed, 1);
      const seconds = ((Date.now() - startedAt) / 1000).toFixed(0);
      console.log(`${code === 0 ? '✓' : '✗'} ${name}: ${passed} passed, ${failed} failed (${seconds} s)`);
      for (const note of notes) console.log(`  ! ${note}`);
      if (code !== 0) console.log(output.slice(-20_000));
      resolve(code === 0);
    });
  });
}

const readJson = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined);

const jestCount = () => {
  const report = readJson(join(results, 'jest.json'));
  return { passed: report?.numPassedTests ?? 0, failed: report?.numFailedTests ?? 0 };
};

const retriedIn = ({ title, specs = [], suites = [] }) =>
  [
    ...specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky')).map((spec) => spec.title),
    ...suites.flatMap(retriedIn),
  ].map((name) => `${title} › ${name}`);

const journeyCount = () => {
  const { stats, suites = [] } = readJson(join(results, 'journeys.json')) ?? {};
  return {
    passed: (stats?.expected ?? 0) + (stats?.flaky ?? 0),
    failed: stats?.unexpected ?? 0,
    notes: suites.flatMap(retriedIn).map((name) => `passed only on its retry: ${name}`),
  };
};

const exportStep = (platform) =>
  run(`bundle for ${platform}`, [
    bin('expo/bin/cli'),
    'export',
    '--platform',
    platform,
    '--output-dir',
    join(root, 'dist', platform),
  ]);

const checks = [
  run('format and lint', [bin('@biomejs/biome/bin/biome'), 'ci', '.']),
  run('order of the folders', [join(root, 'scripts', 'floors.mjs')]),
  run('the check of that order', ['--test', join(root, 'scripts', 'floors.test.mjs')]),
  run('what the React Compiler skips', [join(root, 'scripts', 'compiled.mjs')]),
  run('types', [bin('typescript/bin/tsc'), '--noEmit']),
];
const isBuilt = await exportStep('web');
if (isBuilt) {
  finishWeb(webRoot);
  checks.push(
    run('size of the first load and the shared code', [join(root, 'scripts', 'budgets.mjs'), webRoot]),
  );
}

const chromium = findChromium();
if (!chromium) {
  console.log('No Chromium here: install it or name it in CHROMIUM_PATH to run the journeys too.');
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
async function bundles() {
  const projects = run('projects of the phones', [join(root, 'scripts', 'nativeProjects.mjs')]);
  await exportStep('android');
  await exportStep('ios');
  // After the other builds, whose settings it must not inherit from the bundler's cache.
  await run('release', [join(root, 'scripts', 'release.mjs')]);
  await projects;
}

await Promise.all([
  run('tests', [bin('jest/bin/jest.js'), '--json', '--outputFile', join(results, 'jest.json')], {
    count: jestCount,
  }),
  withBundles && bundles(),
]);

console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed === 0 ? 0 : 1;
