// Builds the browser app into dist/web, unless what is there is newer than every source and has the same settings.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { settingsHash } from './settings.js';
import { quiet, root } from './setup.mjs';
import { cutSharedCode, modulesOf } from './sharedCode.mjs';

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

/** What a build is made of. Take it before the build begins: what is edited meanwhile may come too late for it. */
export const takeStock = () => `${settingsHash()} ${Date.now()}`;

const mark = (output, stock) => writeFileSync(join(output, MARK), stock);

const SCRIPTS = '_expo/static/js/web';

function newest(path) {
  if (!existsSync(path)) return 0;
  const info = statSync(path);
  if (!info.isDirectory()) return info.mtimeMs;
  return Math.max(info.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))));
}

/** Runs a command of the bundler and returns what it said; throws that when it fails. */
export function expo(args, { project = root, env = {} } = {}) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [join(root, 'node_modules', 'expo', 'bin', 'cli'), ...args],
    { cwd: project, env: { ...quiet, ...env }, encoding: 'utf8', maxBuffer: 64 * 1024 * 1024 },
  );
  const said = `${stdout}\n${stderr}`;
  if (status !== 0) throw new Error(said);
  return said;
}

export const exportApp = (platform, output, project = root) =>
  expo(['export', '--platform', platform, '--output-dir', output], { project });

/** A newer bundler may write the page in another way; that must not pass for a finished build. */
function findScript(html, name) {
  const found = new RegExp(`<script src="([^"]*/${name}-[^"]*)" defer></script>`).exec(html);
  if (!found) throw new Error(`The exported page has no script "${name}" in the form that is expected.`);
  return { tag: found[0], path: found[1] };
}

/** The app has these fetched once it stands: earlier they would be in its way. */
const fetchedAhead = (name, users) =>
  `<link data-ahead as="script" href="/${SCRIPTS}/${name}" data-needed-by="${users.join(' ')}" />`;

/** Whoever has checked in may be standing at the gate, and gets the code of the pass together with the app's own. */
const fetchPass = (names) => `<script>
      try {
        if (Object.keys(localStorage).some((key) => key.startsWith('query/["confirmPassengers"')))
          for (const name of ${JSON.stringify(names)})
            document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: '/${SCRIPTS}/' + name }));
      } catch (_error) {}
    </script>`;

/**
 * The exported page loads the code that lazy chunks share before it starts the app. Here it only names the pieces of
 * it; scripts/importChunk.js runs each before the first chunk that needs it.
 */
function deferSharedCode(output) {
  const page = join(output, 'index.html');
  const html = readFileSync(page, 'utf8');
  const { path, tag } = findScript(html, '__common');
  const shared = readFileSync(join(output, path), 'utf8');
  rmSync(join(output, path));

  const others = readdirSync(join(output, SCRIPTS)).filter((name) => name.endsWith('.js'));
  const scripts = others.map((name) => readFileSync(join(output, SCRIPTS, name), 'utf8'));
  const isOfPass = (name) => /^Persist(edPass|BoardingPass)-/.test(name);
  const ofPass = new Set(
    scripts
      .filter((_, index) => isOfPass(others[index]))
      .flatMap(modulesOf)
      .map(({ id }) => id),
  );
  const forPass = others.filter(isOfPass);
  const links = cutSharedCode(shared, scripts, ofPass).map(({ text, users }) => {
    const name = `shared-${createHash('md5').update(text).digest('hex')}.js`;
    writeFileSync(join(output, SCRIPTS, name), text);
    if (users.some((user) => ofPass.has(user))) forPass.push(name);
    return fetchedAhead(name, users);
  });
  writeFileSync(page, html.replace(tag, links.join('')).replace('</title>', `</title>${fetchPass(forPass)}`));
}

/** Browsers that know this mark compile the whole script while it still arrives, and not function by function later. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/** A script of fewer characters gains less by a second one than that costs. */
const SMALL = 1_000_000;

/** They compile each script on a thread of its own, so the app comes in two halves. */
export function compileAhead(output) {
  const page = join(output, 'index.html');
  const html = readFileSync(page, 'utf8');
  const { path, tag } = findScript(html, 'index');
  const text = readFileSync(join(output, path), 'utf8');
  if (text.length < SMALL) return writeFileSync(join(output, path), COMPILE_AHEAD + text);
  // Each module begins a line.
  const middle = text.indexOf('\n__d(', text.length / 2) + 1;
  const rest = path.replace('.js', '-rest.js');
  writeFileSync(join(output, path), COMPILE_AHEAD + text.slice(0, middle));
  writeFileSync(join(output, rest), COMPILE_AHEAD + text.slice(middle));
  writeFileSync(page, html.replace(tag, tag + tag.replace(path, rest)));
}

/** Text is drawn in the app's typeface, whose files so come beside the code instead of after it. */
function fetchFonts(output) {
  const page = join(output, 'index.html');
  const links = readdirSync(join(output, 'assets'), { recursive: true })
    .filter((name) => name.endsWith('.ttf'))
    .map((name) => `<link rel="preload" as="font" crossorigin href="/assets/${name}" />`);
  writeFileSync(page, readFileSync(page, 'utf8').replace('</title>', `</title>${links.join('')}`));
}

/** Makes the app's exported page ready to be served. The mark goes last: a build that was broken off has none. */
export function finishWeb(output, stock) {
  deferSharedCode(output);
  compileAhead(output);
  fetchFonts(output);
  mark(output, stock);
}

function isUpToDate(output) {
  const path = join(output, MARK);
  if (!existsSync(path)) return false;
  const [settings, takenAt] = readFileSync(path, 'utf8').split(' ');
  return (
    settings === settingsHash() && takenAt > Math.max(...SOURCES.map((name) => newest(join(root, name))))
  );
}

export function buildWeb() {
  if (isUpToDate(webRoot)) return;
  console.log('Building the app for the browser …');
  const stock = takeStock();
  exportApp('web', webRoot);
  finishWeb(webRoot, stock);
}

const phoneRoot = (platform) => join(root, 'dist', 'phone', platform);

/** For the bundler. The phones' engine compiles and shrinks this text; Node runs it as it stands. */
export const asText = (platform) => [
  'export',
  '--platform',
  platform,
  '--no-bytecode',
  '--no-minify',
  '--output-dir',
  phoneRoot(platform),
];

export const finishPhone = (platform, stock) => mark(phoneRoot(platform), stock);

/** Builds the app for `npm run phone`. */
export function buildPhone(platform) {
  if (isUpToDate(phoneRoot(platform))) return;
  console.log(`Building the app for ${platform} …`);
  const stock = takeStock();
  expo(asText(platform));
  finishPhone(platform, stock);
}

export function readPhoneBundle(platform) {
  const folder = join(phoneRoot(platform), '_expo', 'static', 'js', platform);
  const [name] = readdirSync(folder).filter((file) => file.endsWith('.js'));
  return { filename: join(folder, name), code: readFileSync(join(folder, name), 'utf8') };
}
