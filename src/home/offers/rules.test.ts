/*
 * Checks the rules behind the offers as plain functions, without rendering: which destination and
 * price come out of campaign answers, how near a departure is, what a card and its web address
 * say, and who gets which promotion. Campaigns pass through the app's own answer check before they
 * reach ExperiencePerso, so the cases also show what that check lets through. Small builders fill
 * in neutral fields, and each case overrides just those it is about.
 */
import type { Campaign } from '@/member/personalisation/campaigns';
import { aCampaignAnswer } from '@/member/personalisation/campaigns';
import { getPersoDepartureStatus } from '../perso/departureStatus';
import { ExperiencePerso } from '../perso/ExperiencePerso';
import type { OfferedDestination } from '../perso/usePerso';
import { offerOf, offerUrl } from './offer';
import type { HomePromotion } from './promotions';
import { getPromotionsByPriority } from './promotions';

const read = (campaignResponses: object[]): Campaign[] =>
  aCampaignAnswer.validateSync({ campaignResponses }).campaignResponses;

const productTo = (value: string) => ({ id: value, attributes: { destination: { value } } });
const deal = { destination: 'MID', price: 'MX$99.00' };

// After the name and the campaigns come the expected destination, the raw value it was read from
// and the promotion type. A cart route may be joined by an underscore or a hyphen; both give CUN.
// The product without attributes names no destination, so the cart's is taken, yet the type stays
// 3.
test.each<[string, object[], string, string, number | undefined]>([
  [
    'the cart',
    [{ experienceName: 'Experience 1', payload: { CART_originDestiny1: 'MEX_CUN' } }],
    'CUN',
    'MEX_CUN',
    1,
  ],
  ['a cart without a route', [{ experienceName: 'Experience 1' }], '', '', 1],
  [
    'the last search',
    [{ experienceName: 'Experience 2', payload: { LastBusqueda: 'SJD' } }],
    'SJD',
    'SJD',
    2,
  ],
  [
    'another experience',
    [{ experienceName: 'Experience 9', payload: { LastBusqueda: 'SJD' } }],
    '',
    '',
    undefined,
  ],
  [
    'a product before a search',
    [{ payload: { products: [productTo('OAX')] } }, { payload: { LastBusqueda: 'SJD' } }],
    'OAX',
    'OAX',
    3,
  ],
  [
    'a product without attributes',
    [{ payload: { products: [{ id: 1 }] } }, { payload: { CART_originDestiny1: 'MEX-CUN' } }],
    'CUN',
    'MEX-CUN',
    3,
  ],
  ['nothing', [], '', '', undefined],
])('the destination of %s', (_what, campaigns, iata, from, promotionType) => {
  const experience = new ExperiencePerso(read(campaigns));
  expect([experience.iata, experience.iataOriginDestiny, experience.promotionType]).toEqual([
    iata,
    from,
    promotionType,
  ]);
});

test('the destinations on offer follow the main one, each with where its price comes from', () => {
  // MID is named twice, by the product and by the deal, and is listed twice. The null entry and
  // the one without a destination add nothing.
  const campaigns = read([
    { campaignId: 7, payload: { products: [productTo('MID')] } },
    { campaignId: 'b', experienceId: 'b1', payload: { promotions: [deal, null, { price: '$1' }] } },
  ]);
  const experience = new ExperiencePerso(campaigns);
  expect(experience.iatas).toEqual(['MID', 'MID']);
  // The mark is split from the amount, so MX$99.00 gives 99.00 and MXN. The promotion keeps both
  // of its sources, and the numeric campaign id 7 comes out as text.
  expect(experience.getPromotion('MID')).toMatchObject({
    price: '99.00',
    priceCurrency: 'MXN',
    campaign: { campaignId: 'b', experienceId: 'b1', promotionType: 3 },
    campaignProduct: { campaignId: '7' },
  });
  expect(experience.getPromotion('CUN')).toBeUndefined();
});

// The minutes sit on the borders: 43,200 is 30 days, 25,920 is 18 days, 4,380 is 73 hours and 240
// is 4 hours. Exactly 30 days still counts as more than 30. Exactly 73 hours, or 4 hours when the
// flag is true, already falls into the nearest group, as does a flight that has left.
test.each([
  [undefined, false, 'NO_FLIGHT'],
  [43_200, false, 'MORE_THAN_30_DAYS'],
  [43_199, false, 'BETWEEN_29_AND_18_DAYS'],
  [25_920, true, 'BETWEEN_18_DAYS_AND_4_HOURS'],
  [25_920, false, 'BETWEEN_29_DAYS_AND_73_HOURS'],
  [4380, false, 'LESS_THAN_73_HOURS'],
  [4380, true, 'BETWEEN_18_DAYS_AND_4_HOURS'],
  [240, true, 'LESS_THAN_73_HOURS'],
  [-5, false, 'LESS_THAN_73_HOURS'],
])('%s minutes before departure (%s)', (minutes, isOneBucket, status) => {
  expect(getPersoDepartureStatus(minutes, isOneBucket)).toBe(status);
});

const item = (fields: Partial<OfferedDestination> = {}) =>
  ({
    buttonUrlApp: '',
    currency: '',
    iata: 'CUN',
    imageApp: '',
    textFrom: '',
    title: 'Cancún',
    ...fields,
  }) as OfferedDestination;
/**
 * USD unless a case says otherwise, so the Spanish cases prove that the language's money wins over
 * the code.
 */
const priced = (price: string, priceMax?: string, priceCurrency = 'USD') =>
  item({ promotion: { campaign: {} as never, destination: 'CUN', price, priceCurrency, priceMax } });

// The last two columns are the price and the former price as labels. An empty promotion price
// falls back to the item's own, which is missing in that case, so both labels stay empty.
test.each<[string, OfferedDestination, string, string, string]>([
  ['pesos stay pesos in English', priced('1899.00', '2499.00', 'MXN'), 'en', '$1,899 MXN', '$2,499 MXN'],
  ['a bare price is in the money of the language', priced('99'), 'en', '$99.00 USD', ''],
  ['a bare price in Spanish', priced('99'), 'es', '$99 MXN', ''],
  ['what was cheaper before is no saving', priced('99', '90'), 'es', '$99 MXN', ''],
  ['no number, no price', priced(''), 'es', '', ''],
  [
    'the editors’ price, with its comma',
    item({ minimumAppPrice: '1,299', appPrice: '1,500', currency: 'MXN' }),
    'en',
    '$1,299 MXN',
    '$1,500 MXN',
  ],
])('%s', (_what, offered, language, price, before) => {
  expect(offerOf(Date.now(), offered, language)).toMatchObject({
    promotionPrice: price,
    promotionPriceMax: before,
  });
});

test('the days left are counted to the last one', () => {
  // Months count from 0, so the 2 is March. It is three in the afternoon, yet the last day still
  // gives 0: whole calendar days are counted, not hours.
  const at = new Date(2027, 2, 4, 15).getTime();
  const left = (expirationdate?: string) => offerOf(at, item({ expirationdate }), 'en').counterPromotion;
  expect([left('2027-03-05'), left('2027-03-04'), left('2027-03-03'), left('soon'), left()]).toEqual([
    1,
    0,
    undefined,
    undefined,
    undefined,
  ]);
});

test('the page of an offer has its coupon first', () => {
  // Left as it is, the ampersand would end the coupon at SUN.
  expect(offerUrl(item({ discountCoupon: 'SUN&SEA' }), 'en')).toContain(
    'en-us/book?couponCode=SUN%26SEA&itinerary=MEX_CUN&utm_source=',
  );
  expect(offerUrl(item(), 'es')).toContain('es-mx/reserva?itinerary=MEX_CUN&');
});

const promotion = (title: string, fields: Partial<HomePromotion>) =>
  ({
    allUsers: false,
    cobrands: [],
    description: '',
    image: '',
    isWithoutTrips: false,
    tiers: [],
    title,
    url: '',
    ...fields,
  }) as HomePromotion;
/**
 * The expected titles follow this order, as the filter does not sort. The entry for travelers
 * leaves isWithoutTrips false and so needs a trip. The one for nobody has no isUsersLogin, and
 * undefined equals neither true nor false.
 */
const PROMOTIONS = [
  promotion('all', { allUsers: true }),
  promotion('visitors', { isUsersLogin: false, isWithoutTrips: true }),
  promotion('members', { isUsersLogin: true, isWithoutTrips: true }),
  promotion('top', { isUsersLogin: true, isWithoutTrips: true, tiers: ['paladinhalcon'] }),
  promotion('card', { isUsersLogin: true, isWithoutTrips: true, tiers: ['Gold'], cobrands: ['zqxgld'] }),
  promotion('travelers', { isUsersLogin: true }),
  promotion('nobody', { isWithoutTrips: true }),
];

// Levels and cards match without regard to case and spaces, so PALADIN HALCON finds paladinhalcon.
// A member with a level does not get the members entry, because an empty list of tiers suits only
// those without one.
test.each([
  ['a visitor', { cobrands: [], hasTrips: false, isLoggedIn: false }, ['all', 'visitors']],
  ['a member without a level', { cobrands: [], hasTrips: false, isLoggedIn: true }, ['all', 'members']],
  [
    'the top level',
    { cobrands: [], hasTrips: false, isLoggedIn: true, tier: 'PALADIN HALCON' },
    ['all', 'top'],
  ],
  [
    'gold with a card',
    { cobrands: ['ZQXGLD'], hasTrips: false, isLoggedIn: true, tier: 'GOLD' },
    ['all', 'card'],
  ],
  ['a member with a trip', { cobrands: [], hasTrips: true, isLoggedIn: true }, ['all', 'travelers']],
])('what is promoted to %s', (_who, audience, titles) => {
  expect(getPromotionsByPriority(PROMOTIONS, audience).map(({ title }) => title)).toEqual(titles);
});
