// Prints what Node has, the phones' engine lacks and engineGaps.js doesn't name: node scripts/findGaps.mjs <path of hermes>
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import vm from 'node:vm';
import { removeGaps } from './engineGaps.js';

/** The console is made by React Native, and the engine makes these parts of Intl when they are first used. */
const HIDDEN = /^(console|Intl\.(Collator|DateTimeFormat|NumberFormat)\.)/;

/** Names all that stands in the global scope. */
const LIST = `(() => {
  const [names, seen] = [[], new Set()];
  const visit = (path, value) => {
    if (Object(value) !== value || seen.has(value)) return;
    seen.add(value);
    for (const name of Object.getOwnPropertyNames(value).filter((each) => !/^(arguments|caller|length|name)$/.test(each))) {
      names.push(path + name);
      visit(path + name + '.', Object.getOwnPropertyDescriptor(value, name).value);
    }
  };
  visit('', globalThis);
  return names.join('\\n');
})()`;

const folder = mkdtempSync(join(tmpdir(), 'gaps-'));
const script = join(folder, 'list.js');
writeFileSync(script, `print(${LIST})`);
const { error, stdout } = spawnSync(process.argv[2], [script], { encoding: 'utf8' });
rmSync(folder, { recursive: true });
if (error) throw error;

const context = vm.createContext({});
removeGaps(vm.runInContext('globalThis', context));
const inEngine = new Set(stdout.split('\n'));
const missing = vm.runInContext(LIST, context).split('\n');
for (const name of missing) if (!inEngine.has(name) && !HIDDEN.test(name)) console.log(name);
