import type { Contradiction } from './case';

/** Only the date is a fake: the back end answers when it can. */
const REAL = [
  ...(['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'setImmediate'] as const),
  ...(['clearImmediate', 'nextTick', 'queueMicrotask', 'performance', 'hrtime'] as const),
  ...(['requestAnimationFrame', 'cancelAnimationFrame'] as const),
  ...(['requestIdleCallback', 'cancelIdleCallback'] as const),
];

interface Cases<Plan> {
  count: number;
  /** Of the first one. */
  seed: number;
  roll: (seed: number) => Plan;
  judge: (plan: Plan) => Promise<{ asked: number; found: Contradiction[] }>;
  /** The smallest case that shows the contradiction, in words. */
  exampleOf: (plan: Plan, claim: string) => Promise<string>;
}

/** Judges random cases and fails with each kind of contradiction, the most frequent first. Tells how often it asked. */
export async function judgeMany<Plan>({ count, exampleOf, judge, roll, seed }: Cases<Plan>): Promise<number> {
  jest.useFakeTimers({ doNotFake: REAL });
  const kinds = new Map<string, number[]>();
  let statements = 0;
  for (let each = seed; each < seed + count; each++) {
    const { asked, found } = await judge(roll(each));
    statements += asked;
    for (const claim of new Set(found.map((one) => one.claim)))
      kinds.set(claim, [...(kinds.get(claim) ?? []), each]);
  }
  const report: string[] = [];
  for (const [claim, seeds] of [...kinds].sort(([, one], [, other]) => other.length - one.length)) {
    const example = await exampleOf(roll(seeds[0] ?? seed), claim);
    report.push(`${seeds.length} × ${claim} (seeds ${seeds.slice(0, 5)})\n${example}`);
  }
  if (report.length > 0)
    throw new Error(`What contradicts the truth, of ${statements} statements:\n\n${report.join('\n\n')}`);
  return statements;
}
