// Finds the browser for the journeys; on Debian as root a missing one is installed.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const MAC = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

function find() {
  const setting = process.env.CHROMIUM_PATH;
  if (setting) return existsSync(setting) ? setting : undefined;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of NAMES) if (existsSync(join(folder, name))) return join(folder, name);
  }
  return existsSync(MAC) ? MAC : undefined;
}

/** With five seconds between them, for ten minutes. */
const MOST_ATTEMPTS = 120;

/** Runs `apt-get` and returns its complaints. On a new server others use it for the first minutes: it waits for them. */
function apt(...args) {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive', LC_ALL: 'C' };
  for (let attempt = 1; ; attempt++) {
    const { stderr } = spawnSync('apt-get', ['-qq', ...args], { env, encoding: 'utf8' });
    if (!stderr?.includes('Could not get lock') || attempt === MOST_ATTEMPTS) return stderr;
    spawnSync('sleep', ['5']);
  }
}

export function findChromium() {
  const found = find();
  if (found || process.env.CHROMIUM_PATH) return found;
  if (existsSync('/etc/debian_version') && process.getuid?.() === 0) {
    console.log('Installing Chromium …');
    apt('update');
    const complaints = apt('install', '-y', 'chromium');
    if (!find()) console.log(complaints);
  }
  return find();
}
