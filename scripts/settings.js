// The EXPO_PUBLIC_ settings: where they come from, and what a build is refused for. See docs/settings.md.
const { createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

const ENVIRONMENTS = ['CERT', 'DEV', 'DEVELOPMENT', 'PREPROD', 'PROD', 'RELEASE'];
const PAYMENT_KEY = 'EXPO_PUBLIC_PAYMENT_KEY';
const AES_KEY_BYTES = [16, 24, 32];
/** Without these the airline refuses every call of a service, and the traveller sees no points. */
const TOKENS = ['EXPO_PUBLIC_FFN_ASSOCIATION_TOKEN', 'EXPO_PUBLIC_POINTS_CALCULATOR_TOKEN'];

function read(name) {
  const path = join(__dirname, '..', name);
  return existsSync(path) ? readFileSync(path, 'utf8') : '';
}

/** The part of .env that is made up for a working copy. */
function localSettings() {
  const text = read('.env');
  const start = text.indexOf('# [local]');
  if (start < 0) throw new Error('.env lacks the line "# [local]", below which its made-up values stand.');
  return parseEnv(text.slice(start));
}

/** The settings as of now: the environment over .env.local over .env. */
function readSettings() {
  const all = { ...parseEnv(read('.env')), ...parseEnv(read('.env.local')), ...process.env };
  return Object.fromEntries(Object.entries(all).filter(([name]) => name.startsWith('EXPO_PUBLIC_')));
}

/** For whatever runs the app's code, or the back end's, without the bundler. */
const loadSettings = () => Object.assign(process.env, readSettings());

/** A hash, since some settings are not for reading. */
const settingsHash = () =>
  createHash('sha256')
    .update(JSON.stringify(Object.entries(readSettings()).sort()))
    .digest('hex');

const isAddress = (name) => /_URL(_|$)/.test(name);
/** No traveller's phone finds these. */
const LOCAL_HOST = /^(localhost|.+\.localhost|127(\.\d+){3}|0\.0\.0\.0|\[::1?\])$/;
const isHttps = (address) =>
  URL.canParse(address) &&
  new URL(address).protocol === 'https:' &&
  !LOCAL_HOST.test(new URL(address).hostname);
const bytesOf = (key) => Buffer.from(key ?? '', 'base64');

/** Names settings, never their values. */
function objectionsToRelease(settings, local) {
  const objections = Object.entries(settings)
    .filter(([name, value]) => isAddress(name) && (value !== '' || local[name] === '') && !isHttps(value))
    .map(([name]) => `${name} must be an https address that others can reach`);
  for (const name of TOKENS) if (!settings[name]) objections.push(`${name} is missing`);
  const key = bytesOf(settings[PAYMENT_KEY]);
  if (key.equals(bytesOf(local[PAYMENT_KEY]))) objections.push(`${PAYMENT_KEY} is the local key`);
  else if (!AES_KEY_BYTES.includes(key.length))
    objections.push(`${PAYMENT_KEY} must be the Base64 text of 16, 24 or 32 bytes`);
  return objections;
}

/** Gives a build its settings, or refuses it. Both configurations call it: no way of building gets past the two. */
function prepareBuild() {
  loadSettings();
  const environment = process.env.EXPO_PUBLIC_ENVIRONMENT || 'DEV';
  if (!ENVIRONMENTS.includes(environment))
    throw new Error(
      `The build is refused: EXPO_PUBLIC_ENVIRONMENT must be one of ${ENVIRONMENTS.join(', ')}.`,
    );
  if (environment !== 'RELEASE') return { isRelease: false };

  const local = localSettings();
  const madeUp = Object.keys(local).filter(
    (name) => name !== PAYMENT_KEY && local[name] !== '' && process.env[name] === local[name],
  );
  for (const name of madeUp) process.env[name] = '';
  const objections = objectionsToRelease(readSettings(), local);
  if (objections.length > 0) throw new Error(['The build is refused:', ...objections].join('\n  '));
  if (madeUp.length > 0) console.warn(`This release has no value for ${madeUp.join(', ')}.`);
  return { isRelease: true };
}

module.exports = { isAddress, loadSettings, localSettings, prepareBuild, settingsHash };
