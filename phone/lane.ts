// Walks the roads that `everyRoad.mjs` names, one after the other: what they need is loaded once.
import { createHash } from 'node:crypto';
import { closeSync, openSync } from 'node:fs';
import { join } from 'node:path';
import { readWalk, walkRoad } from './walkRoad';

const [seen = ''] = process.argv.slice(2);

/** The other lane looks here, too. */
function isNew(texts: string): boolean {
  try {
    closeSync(openSync(join(seen, createHash('md5').update(texts).digest('hex')), 'wx'));
    return true;
  } catch {
    return false;
  }
}

process.on('message', async (args: string[]) => {
  const lines: string[] = [];
  const faults = await walkRoad(readWalk(args), { isNew, say: (line) => void lines.push(line) });
  process.send?.({ faults, lines });
});
