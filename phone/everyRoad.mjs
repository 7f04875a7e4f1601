// Walks every road on one phone, some at a time, and tells of those that fail: node phone/everyRoad.mjs <android|ios>
import { spawn } from 'node:child_process';
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { buildPhone } from '../scripts/build.mjs';
import { root } from '../scripts/setup.mjs';

const [os] = process.argv.slice(2);
/** The tests and the other phone's roads run at the same time. */
const AT_ONCE = Math.max(1, Math.floor(availableParallelism() / 4));
const LONGEST = 600_000;

/** What travellers have: each road meets another of these on each phone, and the same one each time. */
const SETUPS = [
  '--size 390x844 --letters 1.5 --spanish',
  '--size 320x568 --light',
  '--size 430x932 --letters 2 --spanish --light',
  '--size 360x640 --letters 1.3',
  '--size 375x667 --letters 1.15 --spanish',
  '--size 412x892 --letters 1.8 --light',
  '--size 360x800 --letters 1.5 --spanish --light',
  '--size 430x932',
  '--size 320x568 --letters 1.3 --spanish',
  '--size 390x844 --letters 2 --light',
  '--size 375x812 --spanish --light',
  '--size 360x640 --letters 2',
].map((setup) => setup.split(' '));
const FIRST = { android: 0, ios: SETUPS.length / 2 };

const roads = readdirSync(join(root, 'phone', 'roads')).map((file) => file.replace('.ts', ''));
const failed = [];

const walk = (road) =>
  new Promise((resolve) => {
    const setup = SETUPS[(FIRST[os] + roads.indexOf(road)) % SETUPS.length];
    const args = ['--import', 'tsx', 'phone/walk.ts', '--blind', os, road, ...setup];
    const child = spawn(process.execPath, args, { cwd: root, timeout: LONGEST });
    let output = '';
    for (const stream of [child.stdout, child.stderr])
      stream.on('data', (chunk) => {
        output += chunk;
      });
    child.on('close', (code, signal) => {
      if (code !== 0) {
        failed.push(road);
        console.log(`${road} on ${os} ${setup.join(' ')}${signal ? ' took too long' : ''}\n${output}`);
      }
      resolve();
    });
  });

buildPhone(os);
mkdirSync(join(root, 'test-results'), { recursive: true });
const waiting = [...roads];
await Promise.all(
  Array.from({ length: AT_ONCE }, async () => {
    for (let road = waiting.shift(); road; road = waiting.shift()) await walk(road);
  }),
);
writeFileSync(
  join(root, 'test-results', `roads.${os}.json`),
  JSON.stringify({ passed: roads.length - failed.length, failed: failed.length }),
);
process.exitCode = failed.length === 0 && roads.length > 0 ? 0 : 1;
