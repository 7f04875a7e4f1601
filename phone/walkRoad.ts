import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { Script } from 'node:vm';
import type { App } from './app';
import { loadBundle } from './app';
import { createPhone } from './phone';
import type { Road } from './road';
import type { Screen } from './screen/layout';
import { loadLayout } from './screen/layout';
import { speakSpanish } from './spanish';

const ROADS = join(__dirname, 'roads');
export const roadNames = readdirSync(ROADS).map((name) => name.replace('.ts', ''));

/** A road, the phone that it is walked on, and how that is set. */
export function readWalk(args: string[]) {
  const { positionals, values } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      light: { type: 'boolean', default: false },
      /** Names that a road gives in English are found by the app's own Spanish texts. */
      spanish: { type: 'boolean', default: false },
      /** How large the system's letters are, such as 1.3 or 2. */
      letters: { type: 'string', default: '1' },
      /** Such as 320x568. */
      size: { type: 'string' },
      /** Without a look at each screen in every other size. */
      'one-size': { type: 'boolean', default: false },
      /** Without pictures, and with the bundle that is there. */
      blind: { type: 'boolean', default: false },
    },
  });
  const [os, name = ''] = positionals;
  const road = name.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase());
  if ((os !== 'android' && os !== 'ios') || !roadNames.includes(road))
    throw new Error(`npm run phone -- <android|ios> <${roadNames.join('|')}>`);
  return { ...values, os, road } as const;
}

export interface Walker {
  say(line: string): void;
  isNew(texts: string): boolean;
  onStep?: (name: string, app: App, screen: Screen) => void;
}

/** As the app's store writes it. */
const kept = (data: object): string => JSON.stringify({ version: 1, data });

const bundles = new Map<string, Script>();

/** Walks a road to its end and returns how many faults it has met. */
export async function walkRoad(
  { letters, light, 'one-size': isOneSize, os, road, size, spanish }: ReturnType<typeof readWalk>,
  { isNew, onStep, say }: Walker,
): Promise<number> {
  await loadLayout();
  const { default: go }: { default: Road } = await import(join(ROADS, road));
  const bundle = bundles.get(os) ?? loadBundle(os);
  bundles.set(os, bundle);

  const startedAt = performance.now();
  const [width, height] = size?.split('x').map(Number) ?? [];
  let faults = 0;
  const onFault = (fault: string): void => {
    faults += 1;
    say(`✗ ${fault}`);
  };
  const onRejection = (error: unknown): void =>
    onFault(`a rejection that nobody handles: ${(error as Error)?.stack ?? error}`);
  process.on('unhandledRejection', onRejection);

  const phone = createPhone(
    os,
    {
      bundle,
      stored: {
        ...(light && { 'store/profileSlice': kept({ displaySettingsIndex: 3 }) }),
        ...(spanish && { 'store/languageBundles': kept({ languageCode: 'es' }) }),
      },
      fontScale: Number(letters),
      ...(width && height ? { width, height } : {}),
      ...(isOneSize ? {} : { isNew }),
    },
    {
      onFault,
      onNote: (text) => say(`  the phone ${text}`),
      onStep(name, app, screen) {
        say(`${((performance.now() - startedAt) / 1000).toFixed(1).padStart(5)} ${name}`);
        onStep?.(name, app, screen);
      },
    },
  );
  try {
    await go(spanish ? speakSpanish(phone) : phone);
  } catch (error) {
    onFault(`${(error as Error).message}\n  On the screen: ${phone.texts().join(' | ')}`);
  }
  phone.end();
  process.off('unhandledRejection', onRejection);
  return faults;
}
