// Builds the browser app into dist/web, unless what is there is newer than every source and has the same settings.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { quiet, root } from './setup.mjs';

const SOURCES = [
  'src',
  'public',
  'assets',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts',
  'package-lock.json',
];

export const webRoot = join(root, 'dist', 'web');

const MARK = '.built';

function newest(path) {
  if (!existsSync(path)) return 0;
  const info = statSync(path);
  if (!info.isDirectory()) return info.mtimeMs;
  return Math.max(info.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))));
}

export function exportApp(platform, output, project = root) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [
      join(root, 'node_modules', 'expo', 'bin', 'cli'),
      'export',
      '--platform',
      platform,
      '--output-dir',
      output,
    ],
    { cwd: project, env: quiet, encoding: 'utf8', maxBuffer: 64 * 1024 * 1024 },
  );
  if (status !== 0) throw new Error(`${stdout}\n${stderr}`);
  return stdout;
}

/**
 * The exported page loads the code that several lazy chunks share before it starts the app. Here it only fetches it
 * ahead, and scripts/importChunk.js runs it before the first of those chunks.
 */
function deferSharedChunk(output) {
  const page = join(output, 'index.html');
  const html = readFileSync(page, 'utf8');
  writeFileSync(
    page,
    html.replace(
      /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/,
      '<link rel="prefetch" as="script" href="$1" data-shared-chunk />',
    ),
  );
}

/** Browsers that know this mark compile the whole script while it still arrives, and not function by function later. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

function compileAhead(output) {
  const folder = join(output, '_expo', 'static', 'js', 'web');
  const [start] = readdirSync(folder).filter((name) => /^index-.*\.js$/.test(name));
  const path = join(folder, start);
  const script = readFileSync(path, 'utf8');
  if (!script.startsWith(COMPILE_AHEAD)) writeFileSync(path, COMPILE_AHEAD + script);
}

/** The settings that a build takes from its environment; as a hash, since some are not for reading. */
function settingsHash() {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');
}

/** Makes an exported page ready to be served. The mark goes last: a build that was broken off has none. */
export function finishWeb(output) {
  deferSharedChunk(output);
  compileAhead(output);
  writeFileSync(join(output, MARK), settingsHash());
}

function isUpToDate() {
  const mark = join(webRoot, MARK);
  return (
    existsSync(mark) &&
    readFileSync(mark, 'utf8') === settingsHash() &&
    statSync(mark).mtimeMs > Math.max(...SOURCES.map((name) => newest(join(root, name))))
  );
}

export function buildWeb() {
  if (isUpToDate()) return;
  console.log('Building the app for the browser …');
  exportApp('web', webRoot);
  finishWeb(webRoot);
}
