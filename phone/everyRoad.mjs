// Walks every road on one phone, some at a time, and tells of those that fail: node phone/everyRoad.mjs <android|ios>
import { fork } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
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
/** On the one phone a road is walked in English, on the other in Spanish. */
const FIRST = { android: 0, ios: SETUPS.length / 2 + 1 };

const roads = readdirSync(join(root, 'phone', 'roads')).map((file) => file.replace('.ts', ''));
const failed = [];
/** What one road has shown in every size, the others needn't. */
const seen = mkdtempSync(join(tmpdir(), 'screens-'));

const openLane = () =>
  fork(join(root, 'phone', 'lane.ts'), [seen], {
    cwd: root,
    // Each layout makes many objects that are gone right after it.
    execArgv: ['--max-semi-space-size=64', '--import', 'tsx'],
    silent: true,
  });

/** Walks a road on a lane and returns whether that can take another. */
const walk = (road, lane) =>
  new Promise((resolve) => {
    const setup = SETUPS[(FIRST[os] + roads.indexOf(road)) % SETUPS.length];
    let output = '';
    const hear = (chunk) => {
      output += chunk;
    };
    const end = (fault, isOpen) => {
      clearTimeout(timer);
      for (const stream of [lane.stdout, lane.stderr]) stream.off('data', hear);
      lane.removeAllListeners();
      if (fault) {
        failed.push(road);
        console.log(`${road} on ${os} ${setup.join(' ')}${fault}\n${output}`);
      }
      resolve(isOpen);
    };
    const timer = setTimeout(() => {
      lane.kill();
      end(' took too long', false);
    }, LONGEST);
    for (const stream of [lane.stdout, lane.stderr]) stream.on('data', hear);
    lane.once('message', ({ faults, lines }) => {
      output = lines.join('\n') + output;
      end(faults > 0 && ' fails', true);
    });
    lane.once('exit', () => end(' ended before its end', false));
    lane.send([os, road, ...setup]);
  });

buildPhone(os);
mkdirSync(join(root, 'test-results'), { recursive: true });
const waiting = [...roads];
await Promise.all(
  Array.from({ length: AT_ONCE }, async () => {
    let lane = openLane();
    for (let road = waiting.shift(); road; road = waiting.shift())
      if (!(await walk(road, lane))) lane = openLane();
    lane.kill();
  }),
);
rmSync(seen, { recursive: true });
writeFileSync(
  join(root, 'test-results', `roads.${os}.json`),
  JSON.stringify({ passed: roads.length - failed.length, failed: failed.length }),
);
process.exitCode = failed.length === 0 && roads.length > 0 ? 0 : 1;
