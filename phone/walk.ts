// Walks one road on one phone and draws each step: npm run phone -- android check-in
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { buildPhone } from '../scripts/build.mjs';
import { readImage } from './images';
import { savePictures } from './pictures';
import { draw } from './screen/paint';
import { readWalk, walkRoad } from './walkRoad';

const PICTURES = join(__dirname, '..', 'test-results', 'phone');

/**
 * Settings come from the command line, and unless the walk is blind the app is built before the
 * road starts. Each step's SVG waits in memory, and the pictures are saved only once the road has
 * ended, with faults or without.
 */
async function walk(): Promise<number> {
  const settings = readWalk(process.argv.slice(2));
  const { blind, os, road } = settings;
  if (!blind) buildPhone(os);
  const seen = new Set<string>();
  const pictures: { name: string; svg: string }[] = [];
  const faults = await walkRoad(settings, {
    say: console.log,
    // `add` returns the set itself, so texts met for the first time give true and are kept; the
    // same texts later give false.
    isNew: (texts) => !seen.has(texts) && Boolean(seen.add(texts)),
    onStep(name, { display, session }, screen) {
      if (!blind)
        pictures.push({ name, svg: draw(display, screen, (uri) => readImage(uri, session.device.files)) });
    },
  });
  if (blind) return faults;
  const folder = join(PICTURES, `${road}.${os}`);
  // Clears the last walk's pictures, so that a step that is gone leaves none.
  rmSync(folder, { recursive: true, force: true });
  await savePictures(folder, pictures);
  console.log(`Pictures: ${folder}`);
  return faults;
}

walk().then(
  (faults) => process.exit(faults === 0 ? 0 : 1),
  (error) => {
    console.error(error.message);
    process.exit(1);
  },
);
