/*
 * Rolls random trips from a seed and has each judged.
 */
import { judge } from '@/testing/truth/judge';
import { judgeMany } from '@/testing/truth/judgeMany';
import { rollPlan } from '@/testing/truth/plan';
import { exampleOf } from '@/testing/truth/smallest';

const COUNT = Number(process.env.TRIPS ?? 250);
const SEED = Number(process.env.SEED ?? 7);

test(`the app says of ${COUNT} random trips what is true (from seed ${SEED})`, async () => {
  const asked = await judgeMany({ count: COUNT, seed: SEED, roll: rollPlan, judge, exampleOf });
  // With 250 trips at least 2501 must have been asked, so a run that judges hardly anything fails.
  expect(asked).toBeGreaterThan(10 * COUNT);
}, 3_600_000);
