/*
 * Lists sample answers for the disruption services, which the test sends to each declared service
 * as a 200 response to see which it takes. A refusal by the airline can still be a proper answer:
 * `exchangesAllowed: false` with a reason stands in `also`, while a bare error is the `no`. The
 * row of 'GET pnrDataIrops' also brings headers for the response and an input for the call. The
 * test spreads this table last, so under a key that another table held too, its row would win.
 */
import type { AnswerRows } from './row';
import { A_PLAIN_YES, STATUS_ONLY } from './row';

/**
 * A single segment that `option` and one sample of 'POST searchFlightIrops' share. `option` places
 * it under `segments.segment`, the sample under `itinerary.legs[].segments`, and the service has
 * to take both shapes. The segmentCode repeats departureAirport, arrivalAirport and
 * departureDateTime, so keep them in step when changing one.
 */
const flight = {
  segmentCode: 'MEX_CUN_ZQ_2027-03-04T10:00:00',
  departureAirport: 'MEX',
  departureDateTime: '2027-03-04T10:00:00',
  arrivalAirport: 'CUN',
  arrivalDateTime: '2027-03-04T12:30:00',
};
/**
 * Stands as the best match and as an entry of itineraryOptions, in one sample as both at once.
 * Another sample spreads it with `segments: undefined`; JSON.stringify drops a key whose value is
 * undefined, so that body has fares and `itinerary` but no `segments` at all, which is not the
 * same as sending null.
 */
const option = { segments: { segment: [flight] }, fares: { family: [{ fareId: 'F1' }] } };

/** The services of disruptions. */
export const irops: AnswerRows = {
  'POST eligibilityIrops': {
    yes: { exchangesAllowed: true },
    also: [{ exchangesAllowed: false, reason: 'PET_ON_TRAVEL' }, { reason: 'PET_ON_TRAVEL' }],
    no: { error: 'Not found' },
  },
  'GET flexibilityPolicyIrops': {
    yes: [],
    also: [[{}], [null, { priority: 1 }]],
    no: { error: 'Not found' },
  },
  'PUT remarkIrops': STATUS_ONLY,
  'GET flightConfirmationIrops': A_PLAIN_YES,
  'GET pnrDataIrops': {
    yes: {},
    also: [{ travelPartsAdditionalDetails: null }, { travelPartsAdditionalDetails: [null, {}] }],
    no: { errors: [{ code: 'NOT_FOUND' }] },
    headers: { cookie: 'session' },
    input: { exchange: { reservationCode: 'CANC29' } },
  },
  'POST searchFlightIrops': {
    yes: { itineraryOptions: null },
    also: [
      { itineraryOptions: [], bestMatchItinerary: {} },
      { bestMatchItinerary: option },
      { itineraryOptions: [option, { fares: null }], bestMatchItinerary: option },
      {
        itineraryOptions: [{ ...option, segments: undefined, itinerary: { legs: [{ segments: [flight] }] } }],
      },
    ],
    no: { error: 'Not found' },
  },
  'GET selectFlightIrops': { yes: { status: 'success' }, no: { error: 'Not found' } },
  'GET productsIrops': {
    yes: { cart: { currencyCode: 'MXN', flightChangesTotal: 0 } },
    no: { cart: {} },
  },
  // An empty answer to a payment is none.
  'POST purchaseIrops': { yes: {}, also: [null, { errors: [] }], no: undefined },
  'POST reassignSeatsIrops': {
    yes: { status: 'success' },
    also: [{ status: 'unsuccess', reason: 'no seats available' }],
    no: { error: 'Not found' },
  },
  'GET reassignAncillariesIrops': STATUS_ONLY,
  'POST CabinNames': STATUS_ONLY,
  'POST seatmapsIrops': { yes: { seatMap: [{}] }, no: { seatMap: [] } },
  'POST selectSeatsIrops': STATUS_ONLY,
  'POST paxOffLoadIrops': { yes: { status: 'success' }, no: { error: 'Not found' } },
  'POST quoteRefundApp': {
    yes: { quoteRefundResult: { code: '00' } },
    also: [
      { quoteRefundResult: { description: 'Refundable' }, refundingTickets: null },
      {
        quoteRefundResult: { code: '00' },
        refundingTickets: [{ passenger: { nameNumber: '1.1', documentNumber: '1391' } }, { passenger: null }],
      },
    ],
    no: { quoteRefundResult: {} },
  },
  'POST fulfillRefundApp': {
    yes: {},
    also: [{ fulfillRefundResult: { code: '00' } }, { fulfillRefundResult: { description: 'Success' } }],
    no: { fulfillRefundResult: 'No refund' },
  },
  'POST specialRefundApp': STATUS_ONLY,
  'GET getUcIrops': STATUS_ONLY,
  'POST postUcIrops': STATUS_ONLY,
};
