import type { Contradiction } from '@/testing/truth/case';
import { judge } from '@/testing/truth/judge';
import type { Plan } from '@/testing/truth/plan';
import { rollPlan } from '@/testing/truth/plan';
import { exampleOf } from '@/testing/truth/smallest';

const COUNT = Number(process.env.TRIPS ?? 250);
const SEED = Number(process.env.SEED ?? 7);

/** Only the date is a fake: the back end answers when it can. */
const REAL = [
  'setTimeout',
  'clearTimeout',
  'setInterval',
  'clearInterval',
  'setImmediate',
  'clearImmediate',
  'nextTick',
  'queueMicrotask',
  'performance',
  'hrtime',
  'requestAnimationFrame',
  'cancelAnimationFrame',
  'requestIdleCallback',
  'cancelIdleCallback',
] as const;

test(`the app says of ${COUNT} random trips what is true (from seed ${SEED})`, async () => {
  jest.useFakeTimers({ doNotFake: [...REAL] });
  const kinds = new Map<Contradiction['claim'], { seeds: number[]; plan: Plan }>();
  let statements = 0;
  for (let seed = SEED; seed < SEED + COUNT; seed++) {
    const plan = rollPlan(seed);
    const { asked, found } = await judge(plan);
    statements += asked;
    for (const claim of new Set(found.map((each) => each.claim))) {
      const { plan: first, seeds } = kinds.get(claim) ?? { plan, seeds: [] };
      kinds.set(claim, { plan: first, seeds: [...seeds, seed] });
    }
  }
  expect(statements).toBeGreaterThan(10 * COUNT);

  const report: string[] = [];
  for (const [claim, { plan, seeds }] of kinds)
    report.push(`${seeds.length} × ${claim} (seeds ${seeds.slice(0, 5)})\n${await exampleOf(plan, claim)}`);
  if (report.length > 0) throw new Error(`What contradicts the truth:\n\n${report.join('\n\n')}`);
}, 3_600_000);
