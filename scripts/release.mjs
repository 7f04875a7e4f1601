// Makes a release for every platform and looks into what was exported; and tries the builds that must be refused.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expo } from './build.mjs';
import { isAddress, localSettings } from './settings.js';
import { root } from './setup.mjs';

const output = join(root, 'dist', 'release');
const local = localSettings();
const addresses = Object.keys(local).filter(isAddress);

/**
 * Later entries win, so the local values remain only where nothing below replaces them. The key
 * and the tokens must differ from the local ones, or prepareBuild would refuse this release too.
 */
const RELEASE = {
  ...local,
  ...Object.fromEntries(addresses.map((name) => [name, 'https://release.invalid/'])),
  EXPO_PUBLIC_ENVIRONMENT: 'RELEASE',
  EXPO_PUBLIC_PAYMENT_KEY: Buffer.alloc(32, 'not the local key').toString('base64'),
  EXPO_PUBLIC_FFN_ASSOCIATION_TOKEN: 'of-the-release',
  EXPO_PUBLIC_POINTS_CALCULATOR_TOKEN: 'of-the-release',
};

const objections = [];

/**
 * Each value is laid alone over RELEASE, so a refusal can be put down to it. A local token is
 * refused as missing, because prepareBuild empties made-up values before it checks.
 */
const WRONG_SETTINGS = [
  ['EXPO_PUBLIC_ENVIRONMENT', 'release'],
  ['EXPO_PUBLIC_URL_PAYMENTS', ''],
  ['EXPO_PUBLIC_IDENTITY_URL', 'http://release.invalid/'],
  ['EXPO_PUBLIC_URL_WEB', 'https://localhost/'],
  ['EXPO_PUBLIC_PAYMENT_KEY', local.EXPO_PUBLIC_PAYMENT_KEY],
  ['EXPO_PUBLIC_FFN_ASSOCIATION_TOKEN', local.EXPO_PUBLIC_FFN_ASSOCIATION_TOKEN],
  ['EXPO_PUBLIC_POINTS_CALCULATOR_TOKEN', ''],
];

const WAYS_TO_BUILD = [
  ['export', '--platform', 'web', '--output-dir', output],
  // What the phones' own projects run to get their bundle.
  ['export:embed', '--platform', 'android', '--dev', 'false', '--bundle-output', join(output, 'embedded.js')],
  // What the phones' projects are generated from.
  ['config', '--type', 'prebuild'],
];

function isRefused(way, name, value) {
  try {
    expo(way, { env: { ...RELEASE, [name]: value } });
    return false;
  } catch ({ message }) {
    // Both texts are needed: a build that breaks for another reason does not count as refused.
    return message.includes('The build is refused') && message.includes(name);
  }
}

for (const way of WAYS_TO_BUILD)
  for (const [name, value] of WRONG_SETTINGS)
    if (!isRefused(way, name, value)) objections.push(`"expo ${way[0]}" is not refused for a wrong ${name}`);

const NOT_FOR_TRAVELLERS = /^\/(backend|src\/testing|src\/app\/gallery)\/|\/fixtures?[./]/;

const hasTwin = (source) => existsSync(join(root, source.replace(/(\.web)?(\.tsx?)$/, '.release$2')));

/**
 * The test for the extension must come before hasTwin. A path that does not end in .ts or .tsx is
 * left unchanged by the replacement there, so any existing file would be its own twin.
 */
const isForTestBuilds = (source) =>
  /^\/(backend|src)\/.*\.tsx?$/.test(source) &&
  !source.includes('.release.') &&
  (NOT_FOR_TRAVELLERS.test(source) || hasTwin(source));

/** A short value, such as a city's code, stands in the app for other reasons too. */
const LOCAL_TEXTS = ['localhost:8080', 'CKIN02', ...Object.values(local).filter(({ length }) => length > 12)];

expo(['export', '--source-maps', '--output-dir', output], { env: RELEASE });

for (const platform of ['web', 'android', 'ios']) {
  const folder = join(output, '_expo', 'static', 'js', platform);
  // Reading as latin1 turns each byte into one character, so plain ASCII text can be found in the
  // binary .hbc bundles as well.
  const read = (pattern) =>
    readdirSync(folder)
      .filter((name) => pattern.test(name))
      .map((name) => readFileSync(join(folder, name), 'latin1'));
  const sources = read(/\.map$/).flatMap((map) => JSON.parse(map).sources);
  const code = read(/\.(js|hbc)$/).join();

  // Proves that the maps were read; with an empty list of sources the search below would find
  // nothing and pass.
  if (!sources.includes('/src/app/App.tsx'))
    objections.push(`${platform}: the source maps do not name the app`);
  if (!code.includes('https://release.invalid/'))
    objections.push(`${platform}: the settings are not its own`);
  for (const found of [
    ...sources.filter(isForTestBuilds),
    ...LOCAL_TEXTS.filter((text) => code.includes(text)),
  ])
    objections.push(`${platform}: the release holds ${found}`);
}

for (const objection of objections) console.log(objection);
// Any objection fails the run, after all of them have been printed.
process.exitCode = objections.length === 0 ? 0 : 1;
