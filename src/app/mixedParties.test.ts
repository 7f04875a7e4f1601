/*
 * Hands a way to roll, judge and shrink parties to `judgeMany` and expects a result above five per
 * party, so above 1250 for the default 250; PARTIES and SEED set another run, and the title shows
 * both.
 */
import { judgeMany } from '@/testing/truth/judgeMany';
import { judgeParty } from '@/testing/truth/party/partyJudge';
import { rollParty } from '@/testing/truth/party/partyPlan';
import { partyExampleOf } from '@/testing/truth/party/smallestParty';

// Drawing a code takes longer than all the rest.
jest.mock('qrcode', () => ({ toBuffer: async () => Buffer.from('drawn') }));

const COUNT = Number(process.env.PARTIES ?? 250);
const SEED = Number(process.env.SEED ?? 7);

test(`the app tells each traveller of ${COUNT} mixed parties what is true (from seed ${SEED})`, async () => {
  const cases = { count: COUNT, seed: SEED, roll: rollParty, judge: judgeParty, exampleOf: partyExampleOf };
  expect(await judgeMany(cases)).toBeGreaterThan(5 * COUNT);
}, 3_600_000);
