// Walks one road on one phone: npm run phone -- android check-in
import { readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { buildPhone } from '../scripts/build.mjs';
import { readImage } from './images';
import { createPhone } from './phone';
import { savePictures } from './pictures';
import type { Road } from './road';
import { loadLayout } from './screen/layout';
import { draw } from './screen/paint';
import { speakSpanish } from './spanish';

const ROADS = join(__dirname, 'roads');
const PICTURES = join(__dirname, '..', 'test-results', 'phone');

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    light: { type: 'boolean', default: false },
    /** Names that a road gives in English are found by the app's own Spanish texts. */
    spanish: { type: 'boolean', default: false },
    /** How large the system's letters are, such as 1.3 or 2. */
    letters: { type: 'string', default: '1' },
    /** Such as 320x568. */
    size: { type: 'string' },
    /** Without pictures, and with the bundle that is there. */
    blind: { type: 'boolean', default: false },
  },
});
const [os, road = ''] = positionals;

/** As the app's store writes it. */
const kept = (data: object): string => JSON.stringify({ version: 1, data });

async function walk(): Promise<number> {
  const file = `${road.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase())}.ts`;
  if ((os !== 'android' && os !== 'ios') || !readdirSync(ROADS).includes(file)) {
    const roads = readdirSync(ROADS).map((name) => name.replace('.ts', ''));
    console.error(`npm run phone -- <android|ios> <${roads.join('|')}>`);
    return 1;
  }
  if (!values.blind) buildPhone(os);
  await loadLayout();
  const { default: go }: { default: Road } = await import(join(ROADS, file));

  const [width, height] = values.size?.split('x').map(Number) ?? [];
  const pictures: { name: string; svg: string }[] = [];
  const faults: string[] = [];
  const onFault = (fault: string): void => {
    faults.push(fault);
    console.log(`✗ ${fault}`);
  };
  process.on('unhandledRejection', (error) =>
    onFault(`a rejection that nobody handles: ${(error as Error)?.stack ?? error}`),
  );

  const phone = createPhone(
    os,
    {
      stored: {
        ...(values.light && { 'store/profileSlice': kept({ displaySettingsIndex: 3 }) }),
        ...(values.spanish && { 'store/languageBundles': kept({ languageCode: 'es' }) }),
      },
      fontScale: Number(values.letters),
      ...(width && height ? { width, height } : {}),
    },
    {
      onFault,
      onNote: (text) => console.log(`  the phone ${text}`),
      onStep(name, { display, session }, screen) {
        console.log(`${(performance.now() / 1000).toFixed(1).padStart(5)} ${name}`);
        if (!values.blind)
          pictures.push({ name, svg: draw(display, screen, (uri) => readImage(uri, session.device.files)) });
      },
    },
  );
  try {
    await go(values.spanish ? speakSpanish(phone) : phone);
  } catch (error) {
    onFault(`${(error as Error).message}\n  On the screen: ${phone.texts().join(' | ')}`);
  }
  if (!values.blind) {
    const folder = join(PICTURES, `${road}.${os}`);
    rmSync(folder, { recursive: true, force: true });
    await savePictures(folder, pictures);
    console.log(`Pictures: ${folder}`);
  }
  return faults.length;
}

walk().then(
  (faults) => process.exit(faults === 0 ? 0 : 1),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
