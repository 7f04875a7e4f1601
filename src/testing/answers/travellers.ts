/*
 * Supplies sample answers for reservation, check-in, flight status and content services, which the
 * test sends as 200 responses to see what each service takes. Many lists are lenient by entry, so
 * a `{}` or null beside a good entry stands in `also`. Some fields are strict even so: 'GET
 * flightStatusNew' takes boardingGate as the number 12 but refuses an estimatedDepartureTime that
 * is an object, and the `nor` of 'GET GetPNR' has the like for a name and a departure time. Rows
 * with equal answers share a constant, so an edit to one reaches each row that names it.
 */
import type { AnswerRows } from './row';
import { A_FILE, A_PLAIN_YES, STATUS_ONLY, STATUS_OR_TEXT } from './row';

/**
 * Refused by services that expect a list, such as 'GET hertzInfo', and by ones content with `{}`,
 * such as 'GET promotions'. For the latter a record without any known field is already a yes, so
 * `error` itself has to decide. A service that ignored it would show a failure as an empty result.
 */
const NOT_FOUND = { error: 'Not found' };

/**
 * The single fare in the sample of 'GET brandedfares', filed there under MAIN_CLASSIC, the name
 * that `cabin` lists in its cabinFareFamilies. The row has no `also`, so no sample leaves out a
 * field that stands here. The test still varies it: with numbers as texts, priority 1 goes out as
 * "1" while isNewFare stays a boolean.
 */
const fare = {
  cabinAssociation: 'MAIN',
  cabinClass: 'Y',
  color: '#035cf7',
  description: 'A seat in the main cabin',
  icon: 'seat',
  isNewFare: true,
  priority: 1,
  seatDescription: 'Standard',
  title: 'Classic',
};
/**
 * The `yes` of 'GET brandedfares' names this one object three times, and JSON writes it out in
 * full each time, so the service gets three equal cabins with the key MAIN. That is enough for a
 * yes, although cabinPriority also lists ZQ_PLUS and BUSINESS, for which no cabin is sent.
 * preselectedCabin holds the same 'MAIN' as cabinKey, so rename the two together.
 */
const cabin = {
  cabinFareFamilies: ['MAIN_CLASSIC'],
  cabinIcon: 'seat',
  cabinKey: 'MAIN',
  cabinName: 'Main',
  color: [{ color: '#035cf7', colorKey: 'main', theme: 'light' }],
  description: 'The main cabin',
  section: 'standard',
  title: 'Main cabin',
};

/** What a company has agreed on; its id, like all else, may be missing. */
const AGREEMENT = {
  yes: { corporateBenefits: { baggage: true } },
  also: [{ customizedValueOneC: 'Altavela' }, { coBrandingC: true }],
  no: NOT_FOUND,
};

/** Of a fare the kinds of bags count that are there, however few figures they have. */
const FARE = {
  yes: { carryOn: {} },
  also: [{ checkedBags: { quantity: 1 } }, { checkedBags: { quantities: { ADT: 1 } }, carryOn: null }],
  no: { personalItem: 1 },
};

/** Who waits for a seat on a flight. */
const WAITING = {
  yes: {},
  also: [
    { passengers: null, warnings: [{ errorMessage: 'NONE LISTED' }] },
    { passengers: [{ newPosition: 1 }, { seat: '2A' }] },
  ],
  no: NOT_FOUND,
};

/**
 * A passenger with a check-in status for segment S1. The list checkinStatusBySegment is what
 * counts: the `no` of CHECKED_IN has a passenger with the same number '01.01' but without that
 * list, and is refused.
 */
const checkedIn = {
  passengerNameNumber: '01.01',
  checkinStatusBySegment: [{ segmentCode: 'S1', checkinStatus: true }],
};
/**
 * Shared by 'POST docheckin' and 'POST getBoardingPass'. One checked-in passenger is enough, and a
 * `{}` beside it does no harm. Null passengers pass as well when warnings come with them. `input`
 * is handed to the call as its argument, so the reservation code is there for reading the answer
 * even though the test sets the record's own `body` to undefined. Without `input` the call would
 * get `{}`.
 */
const CHECKED_IN = {
  yes: { passengers: [checkedIn] },
  also: [{ passengers: null, warnings: [{}] }, { passengers: [checkedIn, {}] }],
  no: { passengers: [{ passengerNameNumber: '01.01' }] },
  input: { body: { reservationCode: 'CKIN02' } },
};

/**
 * Shared by 'POST appleWallet' and 'POST googleWallet', which answer with a record whose `data` is
 * a text. A bare text is no substitute: takesText is not set, so the test expects a plain "OK" to
 * be refused. 'POST appleWalletPass' in the members' table differs, as its row is A_FILE and its
 * answer is bytes.
 */
const WALLET = { yes: { data: 'https://airline.invalid/pass' }, no: NOT_FOUND };

/** The services of the reservation, check-in, the flight tracker and the CMS. */
export const travellers: AnswerRows = {
  'GET languageappCMS': { yes: [{ GENERAL_CLOSE: 'Close' }], also: [[null, { GENERAL_CLOSE: '' }]], no: [] },
  'GET storefrontCMS': { yes: { languageCode: 'en' }, also: [{ code: 'us' }], no: NOT_FOUND },
  'GET ErrorMessage': { yes: [], also: [[{ title: 'We can’t find it' }, {}, null]], no: NOT_FOUND },
  'GET airportsCMS': {
    yes: { MEX: { code: 'MEX', city: 'Mexico City' } },
    also: [{ MEX: { code: 'MEX', city: 'Mexico City' }, CUN: null }],
    no: NOT_FOUND,
  },
  'GET nearAirports': { yes: ['MEX'], also: [['MEX', null]], no: [] },
  'GET aircraftsInfo': {
    yes: [],
    also: [[{ aircraftType: '7M9', sections: { summit: null } }, {}]],
    no: NOT_FOUND,
  },
  'GET brandedfares': {
    yes: [
      {
        brandedFares: { MAIN_CLASSIC: fare },
        cabin: [cabin, cabin, cabin],
        cabinPriority: ['MAIN', 'ZQ_PLUS', 'BUSINESS'],
        combinabilityAndPriorityGroups: [],
        preselectedCabin: 'MAIN',
      },
    ],
    no: [],
  },
  'GET splashappCMS': {
    yes: [
      { cycles: 1, duration: 4000, version: '3', lottieDarkFile: 'dark.json', lottieLightFile: 'light.json' },
    ],
    no: [],
  },
  'GET splashAnimation': { yes: { layers: [] }, no: NOT_FOUND },
  'GET drawing': { yes: '<svg></svg>', no: 'Not found' },
  'GET file': A_FILE,
  'GET operatingCarrier': { yes: [], also: [[{ code: 'ZQ' }, null]], no: NOT_FOUND },
  'GET addressAutocomplete': {
    yes: { status: 'ZERO_RESULTS' },
    also: [{ status: 'OK', predictions: [{ place_id: 'p1' }, {}] }],
    no: { status: 'REQUEST_DENIED', predictions: [] },
  },
  'GET addressDetails': {
    yes: { result: { address_components: [] } },
    also: [{ result: { address_components: [{ types: ['locality'] }, {}] } }],
    no: { status: 'NOT_FOUND' },
  },

  'GET GetPNR': {
    yes: { reservationCode: 'CKIN02', passengers: [] },
    also: [{ reservationCode: 'CKIN02', bookedLegCollection: [{}, null], passengers: null }],
    no: { reservationCode: 'CKIN02' },
    nor: [
      { reservationCode: 'CKIN02', passengers: [{ passengerDetails: { firstName: { text: 'ANA' } } }] },
      {
        reservationCode: 'CKIN02',
        passengers: [],
        bookedLegCollection: [{ segments: [{ segmentCode: 'S1', departureDateTime: { id: 7 } }] }],
      },
    ],
    input: { lastName: 'Garcia' },
  },
  'GET getPnrList': {
    yes: [],
    also: [[{ reservationCode: 'CKIN02', lastName: 'GARCIA' }, {}]],
    no: NOT_FOUND,
  },
  'GET recoverReservationFc': {
    yes: {},
    also: [
      { currentTrips: [{ reservationCode: 'CKIN02', lastName: 'GARCIA', _meta: { id: 7 } }, {}] },
      { currentTrips: null, pastTrips: [] },
    ],
    no: NOT_FOUND,
  },
  'POST addReservationFc': STATUS_OR_TEXT,
  'DELETE deleteReservationFc': STATUS_OR_TEXT,
  'POST addWheelchair': A_PLAIN_YES,
  'POST updateContact': A_PLAIN_YES,
  'PUT getRollbackBags': STATUS_ONLY,
  'GET flightStatusNew': {
    yes: {},
    also: [
      { flightStatusCollection: [] },
      { flightStatusCollection: [{ boardingGate: 12 }, {}, { status: 'OnTime', segmentCode: 'S1' }] },
    ],
    no: { flightStatusCollection: [{ status: 'OnTime', estimatedDepartureTime: { id: 7 } }] },
  },
  'GET fareFamilyBenefits{flow}App': FARE,
  'GET getBenefits': FARE,
  'GET benefitsCoreCorporate': AGREEMENT,
  'GET getBenefitsCorporate': AGREEMENT,
  'GET cobrandBenefitsCMS': { yes: [], also: [[{ title: 'Altavela' }, {}]], no: NOT_FOUND },
  'POST postAmenities': { yes: [], also: [[{ amenitiesSummitCabin: ['WF'] }, {}]], no: NOT_FOUND },

  'POST getFlightDetails': {
    yes: {},
    also: [{ warnings: [{}] }, { bookedLegCollection: [{ segmentCode: 'S1' }, {}] }],
    no: NOT_FOUND,
  },
  'POST eligibility': {
    yes: { passengers: [{ passengerNameNumber: '01.01' }] },
    also: [{ passengers: [{ passengerNameNumber: '01.01' }, {}] }, { warnings: [{ code: 'BUSY' }] }],
    no: NOT_FOUND,
    input: { body: { reservationCode: 'CKIN02' } },
  },
  'GET eligibilityCKICMS': {
    yes: [],
    also: [[{ reason: 'visit_counter', description: 'Go to the counter' }, {}]],
    no: NOT_FOUND,
  },
  'POST validateDocuments': {
    yes: { passengers: [{ passengerNameNumber: '01.01' }] },
    also: [{ passengers: [{ passengerNameNumber: '01.01' }, {}] }],
    no: NOT_FOUND,
  },
  'POST getMissingForms': { yes: {}, also: [{ passengers: null }], no: NOT_FOUND },
  'POST updateDocuments': {
    yes: {},
    also: [{ passengers: [{ passengerNameNumber: '01.01', fieldsFailed: null }] }],
    no: { passengers: [{ passengerNameNumber: '01.01', fieldsFailed: [{ code: 'PASSPORT' }] }] },
  },
  'POST docheckin': CHECKED_IN,
  'POST getBoardingPass': CHECKED_IN,
  'POST appleWallet': WALLET,
  'POST googleWallet': WALLET,
  'POST standBypassengerList': {
    yes: {},
    also: [{ passengers: [{ passengerNameNumber: '01.01' }, {}] }],
    no: NOT_FOUND,
  },
  'GET standByList': WAITING,
  'GET upgradeList': WAITING,
  'GET seamlessErrorCKICMS': { yes: [], also: [[{ reason: 'sds_provider_XX' }, {}]], no: NOT_FOUND },
  'GET reasonsFailedCKICMS': {
    yes: [],
    also: [[{ reason: 'not_checkin_queue', subdescription: 'Try again soon' }, {}]],
    no: NOT_FOUND,
  },
  'GET confirmationPromosCKICMS': { yes: [], also: [[{}, null]], no: NOT_FOUND },

  'GET promotions': {
    yes: {},
    also: [{ promos: [] }, { promos: [{ promo: { image: 'beach.png' } }, {}] }],
    no: NOT_FOUND,
  },
  'GET cmsPersoService': {
    yes: {},
    also: [{ items: null, optionsForMoreDestinations: {} }, { items: [{ iata: 'CUN' }, null] }],
    no: NOT_FOUND,
  },
  'GET CobrandAcquisition': { yes: [], also: [[{ activePromo: 1 }, null]], no: NOT_FOUND },
  'GET ancillariesPersoCMS': {
    yes: [],
    also: [[{ ancillaryType: 'baggage', title: 'Take one more bag' }, {}]],
    no: NOT_FOUND,
  },
  'POST eligibilityMealPreselect': { yes: { isEligible: false }, no: NOT_FOUND },
  'GET hertzInfo': { yes: [], also: [[{ title: 'Need a car?' }, {}]], no: NOT_FOUND },
  'GET flightTracker': {
    yes: {},
    also: [{ flightStatusCollection: [{ segmentCode: 'S1' }, { status: 'OnTime' }] }],
    no: { flightStatusCollection: [{ segmentCode: 'S1', originalDepartureTime: ['soon'] }] },
  },
  'GET delayReasonApp': { yes: [], also: [[{ title: 'Bad weather' }, {}]], no: NOT_FOUND },
};
