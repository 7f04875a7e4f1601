/*
 * Gives the test sample answers for account, loyalty and card services, one row per method and
 * name. A row is written out here, taken whole from the shared ones in `./row`, or spread from one
 * with a field replaced: 'POST Enrollment' keeps the `no` of STATUS_ONLY but puts its own `also`
 * in place of the shared list. The GET, POST and PUT rows of ProfileData are one object, so an
 * edit to PROFILE changes all three, whereas DELETE goes by status alone. A zero is a value and
 * not a gap: `pointsBalance: 0` is a yes, and so is "0", since the test repeats each `yes` with
 * its numbers as texts.
 */
import type { AnswerRows } from './row';
import { A_FILE, A_PLAIN_YES, STATUS_ONLY, STATUS_OR_TEXT } from './row';

/**
 * What makes this a no differs by row. 'GET SessionId' can refuse it for want of session_id, but
 * where `yes` is `{}`, as for 'GET MyActivityApp', just the field `error` tells it from a yes.
 * 'GET CobrandAcquisitionHub' takes `{}` as well as a list, so being a record is no ground to
 * refuse it there. Spread into the `no` of 'GET DigitalCard' it stands beside a name, and in that
 * of 'POST getEligibilityBenefits' beside a reason; neither may turn it into a yes.
 */
const ERROR = { error: 'Not found' };

/** Whose it is, by name or by number. */
const PROFILE = {
  yes: { data: { member: { name: 'ANA SOFIA' } } },
  also: [{ data: { accountNumber: '00100000017', travelers: null } }],
  no: { data: {} },
};

/** The services of the account, the profile, loyalty and notifications. */
export const members: AnswerRows = {
  'GET OTP': STATUS_ONLY,
  'POST OTP': { ...STATUS_ONLY, takesText: 'some' },
  'POST RecoverAccount': STATUS_OR_TEXT,
  'DELETE SessionRemove': STATUS_OR_TEXT,
  'DELETE ProfileData': STATUS_ONLY,
  'POST contactability': STATUS_ONLY,
  'POST ffnassociation': A_PLAIN_YES,
  'POST addFFN': A_PLAIN_YES,
  'POST viewPerso': STATUS_OR_TEXT,
  'POST metricPerso': STATUS_OR_TEXT,
  // The sign-up is done, whatever the service tells of it.
  'POST Enrollment': { ...STATUS_ONLY, also: [null, { accountNumber: '00100000017', isSabre: 'true' }] },
  'GET SessionId': { yes: { session_id: 'b3f1' }, no: ERROR },
  'POST Login': {
    yes: { accountNumber: '00100000017', token: 'b3f1', timetoexpire: 1_900_000_000_000 },
    no: ERROR,
  },
  'GET getIp': { yes: '203.0.113.7', also: ['2001:db8::7\n'], no: '' },
  'GET ProfileData': PROFILE,
  'POST ProfileData': PROFILE,
  'PUT ProfileData': PROFILE,
  'GET getBalance': { yes: { pointsBalance: 0 }, no: ERROR },
  'GET Tracker': {
    yes: { tier: 'ORO' },
    also: [{ tier: 'ORO', account_balance: {} }, { account_balance: 0 }],
    no: ERROR,
  },
  'GET DigitalCard': {
    yes: { tier: 'ORO' },
    also: [{ cobrands: 'ZQXGLD' }, { qrCodeData: '00100000017' }],
    no: { name: 'ANA SOFIA', ...ERROR },
  },
  'POST experiencePerso': {
    yes: {},
    also: [{ campaignResponses: [{ campaignId: 'c1', payload: null }, 'none'] }],
    no: ERROR,
  },
  'POST calculatorPoints': {
    yes: {},
    also: [{ costList: null }, { costList: [{ basePoints: 1500 }] }],
    no: ERROR,
  },
  'GET EnrollmentApp': {
    yes: {},
    also: [{ benefitItems: [{}, { title: 'Points' }], buttonsItems: null }],
    no: ERROR,
  },
  'GET MyActivityApp': { yes: {}, also: [{ endCard: { title: 'Claim' } }], no: ERROR },
  // Only here is the list to be found, so one that is missing is not empty.
  'GET AccountStatement': {
    yes: { transactions: null },
    also: [{ transactions: [{ date: '2027-03-04' }, { description: 'No day' }] }],
    no: { movements: [] },
  },
  'GET RedemptionsApp': {
    yes: [{ redemptions: {} }],
    also: [
      [
        {
          redemptions: { partners: [{ title: 'Hotels' }], zqr_shop: [{}], zenqora: null },
          goals: ['none'],
          cards: [{}],
        },
      ],
    ],
    no: [],
  },
  'GET OtherWaysApp': { ...STATUS_OR_TEXT, also: [{ nid: '7', gold: null }] },
  'GET TiersApp': {
    yes: { paladinHalcon: {} },
    also: [{ paladinHalcon: { points: 'many' }, gold: null }],
    no: ERROR,
  },
  'POST getEligibilityBenefits': {
    yes: {},
    also: [
      { redemptionEligibility: [{ reservationCode: 'CKIN02', bookedLegCollection: null }, {}] },
      { redemptionBenefit: 'BAG', redemptionType: 'tier' },
      { seatType: 'PREFERRED' },
    ],
    no: { reason: 'NOT_A_MEMBER', ...ERROR },
  },
  'POST updatePNR': A_PLAIN_YES,
  'GET CobrandCards': {
    yes: {},
    also: [{ amex: null, santander: { elements: [{ cardId: 'OTHER' }, { cardId: 'SEIFNT' }] } }],
    no: ERROR,
  },
  'GET CobrandCardsExpense': {
    yes: { cardCode: 'SEIFNT' },
    also: [{ accumulatedExpense12MXN: 0, benefitsList: [{ status: 'UNHEARD_OF' }, {}] }],
    no: ERROR,
  },
  'GET CobrandCardsBenefits': {
    yes: { SantanderInfinite: { CobrandID: 'SEIFNT' } },
    also: [{ SantanderInfinite: { CobrandID: 'SEIFNT' }, SantanderBlanca: { CobrandID: 'OTHER' } }],
    no: ERROR,
  },
  'GET CobrandAcquisitionHub': { yes: [], also: [{}, [null, { title: 'Every purchase counts' }]], no: ERROR },
  'GET CobrandCardPromo': { yes: [], also: [[{ nid: '7' }, { cobrand: 'OTHER' }]], no: ERROR },
  'POST appleWalletPass': A_FILE,
  'POST createClass': {
    yes: 'https://pay.example/save/1',
    also: ['"https:\\/\\/pay.example\\/save\\/1"'],
    no: '',
  },
  'POST createPassAndToken': STATUS_OR_TEXT,
};
