// The React Compiler leaves a component or hook as it is, without a word, when it meets something that it can't handle.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { transformSync } from '@babel/core';
import { root } from './setup.mjs';

const SKIPS = ['CompileError', 'PipelineError'];
const MAY_HOLD_ONE = /\buse[A-Z]\w*[(<]|\/>|<\//;

/** What the compiler skips in one file, a line each. What says "use no memo" has asked for it. */
function skippedIn(path) {
  const text = readFileSync(join(root, path), 'utf8');
  if (!MAY_HOLD_ONE.test(text)) return [];
  const skipped = new Map();
  const logEvent = (_file, { kind, fnLoc, detail, data }) => {
    if (SKIPS.includes(kind)) skipped.set(fnLoc?.start.line, detail?.reason ?? data);
  };
  transformSync(text, {
    filename: path,
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: path.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { target: '19', logger: { logEvent } }]],
  });
  return [...skipped].map(([line, reason]) => `${path}:${line} is not compiled: ${reason}`);
}

const [folder = 'src'] = process.argv.slice(2);
const skipped = readdirSync(join(root, folder), { recursive: true })
  .map((name) => join(folder, name))
  .filter((path) => /(?<!\.test|\.d)\.tsx?$/.test(path))
  .flatMap(skippedIn);
for (const line of skipped) console.log(line);
process.exitCode = skipped.length === 0 ? 0 : 1;
