/*
 * Holds, as plain data, sample answers for the services of booking and payment, keyed by method
 * and name, such as 'POST payment'. The test spreads this table with those of its sibling modules
 * into one record, finds the row of each declared service under its key and sends the samples back
 * as the body of a 200 response: `yes` and `also` have to be taken, `no` and `nor` refused.
 * Samples that several rows share are constants above the table and have to be declared before it,
 * since the table reads them while the module loads. A key without a declared service fails the
 * test.
 */
import type { AnswerRow, AnswerRows } from './row';
import { A_PLAIN_YES, STATUS_ONLY, STATUS_OR_TEXT, UNKNOWN_NOES } from './row';

/**
 * A refusal under a good status. Where a row's `yes` is `{}`, as for 'GET fareRules', no field can
 * be missing from it, so the service has to refuse it for `error` itself and not for a gap. Fields
 * of a real answer beside it do not redeem it, as the `no` of `search` shows.
 */
const ERROR = { error: 'Not found' };
/**
 * The sum holds: base 431 plus totalTax 69 is total 500. It is spread into the offer '0CD'
 * together with a legCode, next to the offer '0CC' that has no currency at all; the service has to
 * take a list with both.
 */
const PRICE = { base: 431, total: 500, totalTax: 69 };

/**
 * One flight with one fare and one leg of a single segment, shared by the samples of `search`. `{
 * ...flight, fares: null }` replaces the fares in a shallow copy and leaves this object as it is.
 * Because it is part of a `yes`, the test also sends it with numbers as texts: fareId 1 goes out
 * as "1" and total 1500 as "1500", and the answer must still be taken.
 */
const flight = {
  fares: [{ fareId: 1, fareFamily: 'MAIN_BASIC', cabinClass: 'MAIN', currency: { total: 1500 } }],
  legCollection: [
    {
      segments: [
        {
          departureAirport: 'MEX',
          departureDateTime: '2027-03-04T10:00:00',
          arrivalAirport: 'CUN',
          arrivalDateTime: '2027-03-04T13:30:00',
        },
      ],
    },
  ],
};

/**
 * Serves searchFlightOW and searchFlightRT, so a change here shifts what both must take. Nothing
 * is required: `{}`, a null `outbound` and a calendar without flights are each a yes, and a list
 * may hold `{}` and null beside a flight. As `{}` is taken, the test goes on to send the refusals
 * in `NOES`, which have to fail by their own words. `no` carries the same flight as `yes`, so a
 * good flight must not outweigh the error beside it.
 */
const search: AnswerRow = {
  yes: { outbound: [flight] },
  also: [
    {},
    { outbound: null },
    { sevenDayCalendar: {} },
    { sevenDayCalendar: { outbound: [{ date: '2027-03-04' }] } },
    { currencyCode: null, outbound: [{}, null, { ...flight, fares: null }], inbound: [] },
  ],
  no: { ...ERROR, outbound: [flight] },
};

/**
 * Shared by 'POST seatmap' and 'POST getSeatmap'. The `yes` has an empty list of sections, so a
 * map without a single seat still counts. The `also` sample piles up gaps in one answer:
 * aircraftType as the number 738 and not a text, a null section before a good one, a seat with a
 * null status and one with no code. None of them may cost the whole answer.
 */
const seatMap: AnswerRow = {
  yes: { seatMap: [{ segment: { aircraftType: '7M8' }, sections: { sections: [] } }] },
  also: [
    {
      seatMap: [
        {
          segment: { aircraftType: 738 },
          sections: {
            sections: [
              null,
              {
                rows: {
                  rows: [{ seats: { seats: [{ code: '12A', status: null }, { status: 'AVAILABLE' }] } }],
                },
              },
            ],
          },
        },
      ],
    },
  ],
  no: ERROR,
};

/**
 * Either kind of bag is enough for a yes: checkedBags alone, carryOn alone, or both with carryOn
 * empty. The count may stand as one `quantity` or per passenger type, as in `{ ADT: 1 }`. `no` has
 * neither kind, just personalItem, and is refused although it does hold a figure.
 */
const fareBenefits: AnswerRow = {
  yes: { checkedBags: { quantity: 1 } },
  also: [
    { carryOn: { quantity: 1 } },
    { checkedBags: { quantity: 1 }, carryOn: {} },
    { checkedBags: { quantities: { ADT: 1 } } },
  ],
  no: { personalItem: 1 },
};

/**
 * `map` hands over the index and the array too, but the one parameter takes just the value, so
 * `[1, 2, 3].map(cabin)` gives cabins at positions 1, 2 and 3. That list is in the `yes` of 'POST
 * ODBrandedFare'. Its `no` has `[cabin(1)]` under the same isNewBF, so the two differ by the
 * number of cabins alone: one is too few, three are enough. The position of the fare inside stays
 * 1 in each.
 */
const cabin = (position: number) => ({
  position,
  cabinName: 'MAIN',
  brandedFares: [
    {
      position: 1,
      brandId: 'BA',
      fareFamily: 'MAIN_BASIC',
      isRevenueFare: true,
      isRewardsFare: false,
      isCorporateFare: false,
    },
  ],
});

/**
 * One passenger with one product makes the answer a yes, even if that product is `{}`, and a
 * second passenger with null products does no harm. If the sole passenger has null products, as in
 * `no`, the answer is none. Both 'POST postPayment' and 'POST updateProducts' use this row, so a
 * sample added here has to hold for the two of them.
 */
const extras: AnswerRow = {
  yes: { passengers: [{ nameRefNumber: '01.01', products: [{}] }] },
  also: [
    { passengers: [{ nameRefNumber: '01.01', products: [{ associatedFlight: null, id: 7 }] }], warnings: [] },
    {
      passengers: [
        { nameRefNumber: '01.01', products: [{}] },
        { nameRefNumber: '02.01', products: null },
      ],
    },
  ],
  no: { passengers: [{ nameRefNumber: '01.01', products: null }] },
};

/** The services of the booking, extras, seats and payments. */
export const buyers: AnswerRows = {
  'POST pingOne': {
    yes: { access_token: 'token', expires_in: 3600 },
    no: { access_token: 'token', expires_in: 0 },
  },
  'GET originAirports': { yes: ['MEX'], also: [['MEX', null]], no: [] },
  'GET arrivalAirports': {
    yes: { fliesToAirportCode: ['CUN'] },
    also: [{ fliesToAirportCode: ['CUN', null] }],
    no: { fliesToAirportCode: [] },
  },
  'GET getPCCInfo': {
    yes: {
      isoCountry: 'MX',
      mappedTo: 'AA',
      pseudoCityCode: 'MEXZQ',
      cityCode: 'MEX',
      currency: 'MXN',
      stationNumber: '86000000',
      project: 'BOOKING',
      accountCode: 'ZQ',
      channelPcc: 'app',
      jipcc: 'A1B2',
    },
    no: { jipcc: 'A1B2' },
  },
  'GET promotionsApp': {
    yes: {},
    also: [{ promos: [] }, { promos: [null, { promo: { isActive: true } }, { promo: {} }] }],
    no: ERROR,
  },
  'GET region': { yes: { subRegionFinal: 'DOM' }, no: ERROR },
  'POST ODBrandedFare': {
    yes: { isNewBF: true, cabins: [1, 2, 3].map(cabin) },
    no: { isNewBF: true, cabins: [cabin(1)] },
  },
  'GET searchFlightOW': search,
  'GET searchFlightRT': search,
  'GET sevenDayCalendar': {
    yes: { sevenDayCalendar: {} },
    also: [{ sevenDayCalendar: { outbound: [null, { date: '2027-03-04' }], inbound: [] } }],
    no: {},
  },
  'GET benefits': fareBenefits,
  'PUT selectFlight': STATUS_ONLY,
  'GET refreshSessionBooking': STATUS_ONLY,
  'GET productsBooking': { yes: { currencyTotal: { total: 1500 } }, no: { currencyTotal: {} } },
  'PUT passenger': { ...STATUS_ONLY, also: [null, {}, { warning: 'FFN_NOT_ASSOCIATED' }] },
  'GET fareRules': {
    yes: {},
    also: [{ fareRules: [] }, { fareRules: [null, { content: 'No changes.' }, { title: 'Changes' }] }],
    no: ERROR,
  },
  'POST ancillaryBaggageOffers': {
    yes: {},
    also: [
      { legs: [{ legCode: 'MEX_ZQ_0047_2027-03-04', offers: null }] },
      {
        legs: [
          null,
          {
            legCode: 'MEX_ZQ_0047_2027-03-04',
            offers: [
              null,
              { passengerType: 'INF', ancillaries: [] },
              {
                passengerType: 'ADT',
                ancillaries: [
                  { ancillaryCode: '0CC' },
                  { ancillaryCode: '0CD', currency: { ...PRICE, legCode: 'MEX_CUN' } },
                ],
              },
            ],
          },
        ],
      },
    ],
    no: ERROR,
  },
  'POST othersAncillaries': {
    yes: {},
    also: [{ ancillaryCollection: [null, { passengerType: 'ADT' }] }],
    no: ERROR,
  },
  'PUT addAncillaryOfferBaggage': STATUS_ONLY,
  'POST seatmap': seatMap,
  'PUT seatsUpdate': {
    yes: { seatOperationResults: [{ seatOperation: { seatCode: '12A' } }] },
    also: [{ seatOperationResults: [{ seatOperation: { seatCode: '' } }] }],
    no: { seatOperationResults: [] },
  },
  'GET installments': {
    yes: {},
    also: [
      { installments: [] },
      { installments: [{ numberOfMonth: 3 }, { numberOfMonth: 6, monthlyPayment: 250, totalWithFee: 1500 }] },
    ],
    no: ERROR,
  },
  'POST cybersource': { yes: { decision: 'ACCEPT' }, no: {} },
  'POST cybersourceRemark': STATUS_ONLY,
  'POST payment': {
    yes: { reservationCode: 'ABCDEF' },
    also: [
      { reservationCode: 'ABCDEF', passengers: [{ eticketNumber: null }] },
      { reservationCode: 'ABCDEF', passengers: [{ eticketNumber: 1390000000001 }], paymentDetails: [null] },
    ],
    no: { passengers: [] },
  },
  'POST timeLimit': { yes: { paymentTimeLimit: '2027-03-04T10:00:00Z' }, no: ERROR },
  'POST paymentsOnHold': {
    ...STATUS_ONLY,
    also: [
      null,
      {},
      { passengers: [] },
      { passengers: [{ eticketNumber: null }, { eticketNumber: '1390000000001' }] },
    ],
  },
  'GET PaymentData': {
    yes: {},
    also: [
      { accountNumber: '00012345678', creditCard: [null, { cardId: 'c1' }] },
      { creditCard: null, giftCard: [{}] },
    ],
    no: ERROR,
  },
  'POST PaymentData': { ...STATUS_ONLY, also: [null, {}, { PaymentMethodsCollection: [{ cardId: 'c1' }] }] },
  'PUT PaymentData': STATUS_ONLY,
  'DELETE PaymentData': STATUS_ONLY,
  'POST getAncillaries': {
    yes: {},
    also: [
      { extraBags: [] },
      { rateUsdMxn: 17.1 },
      { othersAncillaries: [{ rficSubcode: 'M01' }] },
      { specialBags: [{ rficSubcode: '0EC' }], upgrades: [] },
      { carryOn: null, extraBags: [null, { rficSubcode: '0CC' }] },
      {
        extraBags: [
          { rficSubcode: '0CC', currencyPerLeg: [null, { legCode: 'L', currency: { total: 500 } }] },
        ],
      },
    ],
    no: { extraBags: 'none' },
  },
  'PUT putAncillariesUpdate': {
    ...STATUS_OR_TEXT,
    also: [null, [], [{ ancillaries: [{ code: '0CC' }] }]],
    no: [{ ancillaries: [{ code: '0CC', reason: 'ERR.AC.ANCILLARIES.NOT_AVAILABLE' }] }],
    nor: UNKNOWN_NOES,
  },
  'POST postPayment': extras,
  'POST updateProducts': extras,
  'POST removeWheelchair': A_PLAIN_YES,
  'POST getEligibilityFF': {
    yes: {},
    also: [
      { friendsAndFamily: true, passengers: [] },
      { reservationCode: 'SHAR20', passengerNumbers: 2 },
      { passengerNumbers: '2' },
      { passengers: [null, { passengerNameNumber: '01.01', friendsAndFamilyType: 'TOP_TIER' }] },
    ],
    no: ERROR,
  },
  'POST getBenefitsCore': {
    yes: [],
    also: [[{}], [{ tier: 'GOLD', tierBenefits: { baggage: true, seats: null }, cobrandBenefits: null }]],
    no: ERROR,
  },
  'POST upgradeOffer': {
    yes: {},
    also: [
      { upgrades: [] },
      {
        upgrades: [
          null,
          {
            currencyPerSegment: [null, { segmentCode: 'S', currency: { total: 1740, currencyCode: 'MXN' } }],
          },
        ],
      },
    ],
    no: ERROR,
  },
  'POST payUpgrades': {
    yes: { upgrades: [{ segmentCode: 'S', status: 'CONFIRMED' }] },
    no: { upgrades: [] },
  },
  'POST getSeatmap': seatMap,
  'POST seatSelection': {
    yes: [{ seats: [{ seatCode: '12A' }] }],
    also: [[{ nameNumber: '01.01', seats: [{ seatCode: '12A', segmentCode: null, reason: '' }] }]],
    no: [{ nameNumber: '01.01', seats: [] }],
  },
};
