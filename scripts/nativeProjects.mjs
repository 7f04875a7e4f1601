// Generates the projects of both phones in a temporary folder, which runs every plugin, and reads their permissions.
import { execSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expo } from './build.mjs';
import { root } from './setup.mjs';

const NEEDED = ['.env', 'app.config.ts', 'assets', 'index.ts', 'package.json', 'scripts', 'tsconfig.json'];

/** The template of our SDK. The one that comes inside the `expo` package is the next SDK's. */
const TEMPLATE = 'expo-template-bare-minimum@56.0.37';

/** The tool ends well after a warning, which it marks in one of these ways; the last tells of another SDK's template. */
const WARNING = /^\s*(»|⚠|warn)|instead of recommended/i;

const project = mkdtempSync(join(tmpdir(), 'zenqora-native-'));

/** What the Android app may do, in part only after a traveller has allowed it. Libraries bring more than we use. */
const USED =
  /^(ACCESS_(COARSE|FINE)_LOCATION|INTERNET|READ_CONTACTS|(READ|WRITE)_EXTERNAL_STORAGE|USE_(BIOMETRIC|FINGERPRINT)|VIBRATE)$/;

function readProject(...path) {
  const file = join(project, ...path);
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
}

const read = (...path) => readProject('ios', 'Zenqora', ...path);

function reasonIn(language, key) {
  const texts = read('Supporting', `${language}.lproj`, 'InfoPlist.strings');
  return new RegExp(`${key}"? = "(.+)";`).exec(texts)?.[1];
}

/** A plugin that is given no text writes one of its own, in English only. */
function objectionsToReasons() {
  const reasons = [...read('Info.plist').matchAll(/<key>(\w+UsageDescription)<\/key>\s*<string>([^<]*)/g)];
  if (reasons.length === 0) return ['The iPhone is given no reason for any permission.'];
  return reasons
    .filter(
      ([, key, text]) => reasonIn('en', key) !== text || [undefined, text].includes(reasonIn('es', key)),
    )
    .map(([, key, text]) => `${key} ("${text}") needs our own English and Spanish words in app.config.ts`);
}

function objectionsToPermissions() {
  const manifest = readProject('android', 'app', 'src', 'main', 'AndroidManifest.xml');
  const asked = [...manifest.matchAll(/<uses-permission android:name="android\.permission\.(\w+)"([^>]*)/g)];
  if (asked.length === 0) return ['The Android project has no permissions.'];
  return asked
    .filter(([, name, how]) => !USED.test(name) && !how.includes('tools:node="remove"'))
    .map(([, name]) => `Android's ${name}: block it in app.config.ts, or name it in nativeProjects.mjs`);
}

try {
  for (const name of NEEDED) cpSync(join(root, name), join(project, name), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'junction');
  const packed = execSync(`npm pack ${TEMPLATE} --loglevel=error`, { cwd: project, encoding: 'utf8' }).trim();
  const said = expo(['prebuild', '--no-install', '--template', join(project, packed)], {
    project,
    env: { NO_COLOR: '1' },
  });
  const objections = [
    ...said.split('\n').filter((line) => WARNING.test(line)),
    ...objectionsToReasons(),
    ...objectionsToPermissions(),
  ];
  console.log([said, ...objections].join('\n'));
  process.exitCode = objections.length === 0 ? 0 : 1;
} finally {
  rmSync(project, { recursive: true, force: true });
}
