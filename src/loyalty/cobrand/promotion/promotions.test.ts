/*
 * Checks how promotion records and slides are chosen, which parameters are sent, and what
 * monitoring records when content fails. Answers are queued on a fake backend and go through the
 * real service, so the schema's defaults and transforms take part in the tests. Slides are the
 * exception: they are built by hand and given straight to `slidesFor`.
 */
import { fetchEnrollmentApp } from '@/account/join/joinContent';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { recordedAs } from '@/testing/vendors';
import { slidesFor } from './acquisitionSlides';
import type { CobrandCardPromo } from './fetchCobrandAcquisition';
import { fetchCobrandAcquisition } from './fetchCobrandAcquisition';
import { CobrandAcquisition, CobrandInfo } from './promotions';

/**
 * Asks by level only, so `cobrands` has no place in the query. The monitoring test compares the
 * recorded body with this very object.
 */
const REQUEST = {
  language: 'en',
  showWithLogin: 1,
  showWithLoginAndCobrand: 0,
  status: 1,
  tiers: 'gold,',
} as const;

/**
 * Queues one answer and fetches it at once; the queueing has to come first.
 */
const read = (records: unknown): Promise<CobrandCardPromo[]> => {
  backend.next('fetchCobrandAcquisition', { body: records });
  return fetchCobrandAcquisition(REQUEST);
};

test('only the first record of the hub counts, and each place has its own', async () => {
  const banner = { activePromo: true, info: { title: 'Banner' }, acquisition: { title: 'Banner' } };
  const wallet = { isWallet: true, acquisition: { title: 'Wallet' } };
  const card = {
    cobrand: 'zqxplt',
    info: {
      title: 'Card',
      benefits: [{ benefitTtitle: 'A', iconKey: 'COBRAND_STARS' }, { benefitTtitle: 'B' }],
    },
  };
  // The banner stands first to show that it is skipped, which makes `card` the first record of the
  // hub. Its lower-case code comes back in upper case, and benefit B is dropped because it has no
  // `iconKey`.
  const records = await read([banner, card, wallet]);
  const info = new CobrandInfo(records);
  expect([info.title, info.cobrandCard, info.benefits.map(({ benefitTtitle }) => benefitTtitle)]).toEqual([
    'Card',
    'ZQXPLT',
    ['A'],
  ]);
  // The wallet's record is found although it comes last, since an acquisition searches by place.
  expect(new CobrandAcquisition(records, true).title).toBe('Wallet');
  // The hub's first record has no such content, whatever follows.
  expect(new CobrandAcquisition(records).isEmpty).toBe(true);
  // `CobrandInfo` does not look at `isWallet`: it takes the wallet's record because that is first,
  // finds no `info` there and stays empty, though `card` follows.
  expect(new CobrandInfo(await read([wallet, card])).isEmpty).toBe(true);
});

test('the card and the level are asked for only where they count', async () => {
  await read([]);
  // Comparing the names, and not the values, proves that `cobrands` is absent and not merely
  // empty.
  expect(Object.keys(backend.calls('fetchCobrandAcquisition').at(-1)?.query ?? {})).toEqual([
    'language',
    'showwithlogin',
    'showwithloginandcobrand',
    'status',
    'tiers',
  ]);
});

test('a slide belongs to one place, and to the levels that it names', () => {
  // Flags that are left out stay undefined, which is what keeps "nowhere" out of every place.
  const slide = (title: string, isProfile?: boolean, isWallet?: boolean, tiers?: unknown[]) => ({
    title,
    content: '',
    image: '',
    isProfile,
    isWallet,
    tiers,
  });
  // The number 7 among the levels shows that an entry which is no string is passed over without an
  // error.
  const slides = [
    slide('all', false, false, []),
    slide('top', false, false, ['Paladin Halcon']),
    slide('gold', false, false, ['gold', 7]),
    slide('nowhere', false),
    slide('profile', true, false),
    slide('wallet', false, true),
  ];
  const titles = (...[placement, tier]: [object, string?]) =>
    slidesFor(slides, placement, tier).map(({ title }) => title);
  // Upper case still matches "Paladin Halcon", "all" names no level, and "gold" drops out.
  expect(titles({}, 'PALADIN HALCON')).toEqual(['all', 'top']);
  // Both places at once act like none, and without a tier the slides for particular levels stay
  // in.
  expect(titles({ isProfile: true, isWallet: true })).toEqual(['all', 'top', 'gold']);
  expect([titles({ isProfile: true }), titles({ isWallet: true })]).toEqual([['profile'], ['wallet']]);
});

test('monitoring learns why content can’t be used', async () => {
  const join = { startPoints: 1, endPoints: 2, language: 'en', status: 1 };
  // A body that is no list makes both services reject; the enrollment content is here to compare
  // how each records its request.
  backend.next('enrollmentApp', { body: { error: 'none' } });
  await expect(fetchEnrollmentApp(join)).rejects.toBeTruthy();
  await expect(read({ error: 'none' })).rejects.toBeTruthy();
  // This time the status itself is the failure, so no content is checked.
  backend.next('fetchCobrandAcquisition', { status: 500, body: { reason: 'down' } });
  await expect(fetchCobrandAcquisition(REQUEST)).rejects.toBeTruthy();
  // Gives the recordings time to finish before they are read.
  await settle();
  const flaws = { isError: 'true', response1: expect.stringMatching(/^\["the value/) };
  expect(recordedAs('EnrollmentApp')).toMatchObject([
    {
      ...flaws,
      bodyRQ1: expect.stringMatching(/enrollmentapp\?startPoints=1&endPoints=2&language=en&status=1/),
    },
  ]);
  // An array given to `toMatchObject` must also match in length, so exactly two events are
  // expected. Unusable content records the request itself, the failed status records the URL.
  expect(recordedAs('CobrandCardPromo')).toMatchObject([
    { ...flaws, bodyRQ1: JSON.stringify(REQUEST) },
    { isError: 'true', bodyRQ1: expect.stringContaining('/cobrandacquisitionapp?language=en') },
  ]);
});
