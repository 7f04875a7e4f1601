// What `npm test` and `npm run check` are made of: steps that run side by side, and their sum.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { quiet, root } from './setup.mjs';

const total = { passed: 0, failed: 0 };

export const bin = (path) => join(root, 'node_modules', path);

/** Runs one step; its output is shown in one piece, and in full only when it failed. */
export function run(name, args, { env = {}, count } = {}) {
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

/** What can be said of the sources without running them. */
export const checkSources = () => [
  run('format and lint', [bin('@biomejs/biome/bin/biome'), 'ci', '.']),
  run('order of the folders', [join(root, 'scripts', 'floors.mjs')]),
  run('types', [bin('typescript/bin/tsc'), '--noEmit']),
  run('screens of the stacks', [join(root, 'scripts', 'screens.mjs')]),
];

/** Counts a step that could not even begin. */
export function fail(name) {
  total.failed += 1;
  console.log(`✗ ${name}: 0 passed, 1 failed`);
}

export function conclude() {
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed === 0 ? 0 : 1;
}
