/*
 * Answers what the client needs to know before and around check-in: flight state, eligibility,
 * missing documents, forms and standby status. Each handler receives the reservation from
 * `aboutTrip`, asks the shared rules in `./state` for each passenger or leg, and shapes the
 * results into the record the client expects. The judgement thus stays with those rules, which
 * check-in uses as well. `missingForms` and `standbyPassengers` find the reservation by code
 * alone; the other three need the last name too.
 */
import type { ElegibilityRecord } from '@/checkin/models/Elegibility';
import type { FlightDetailsRecord } from '@/checkin/models/FlightDetails';
import type { MissingFormsRecord } from '@/checkin/models/MissingFormsDocuments';
import type { DocumentsPassengerRecord, PassengerDocumentsRecord } from '@/checkin/models/PassengerDocuments';
import type { StandByPassengerListRecord } from '@/checkin/models/StandbyList';
import type { MissingFormsBody } from '@/checkin/services/documents';
import type { ElegibilityBody } from '@/checkin/services/eligibility';
import type { FlightDetailsBody } from '@/checkin/services/flightDetails';
import { convertIso2ToIso3 } from '@/core/places/countries';
import type { LegRecord, PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import { pageUrl } from '../content/pages';
import { answer, fieldsOf } from '../service';
import type { World } from '../world';
import { isOnStandby } from './boardingPass';
import { aboutTrip, noSuchLeg, selectedLegOf } from './calls';
import { liveStatusOf } from './flights';
import { isCheckedIn, isDomestic, isOkToBoard, isOpen, missingOf, refusalOf, verdictOf } from './state';

// What check-in is asked before anybody checks in; nothing here changes the world.

function twelveHours(dateTime: string): string {
  // Hour 0 and hour 12 both leave a remainder of 0, which `|| 12` turns into 12: 00:15 becomes
  // 12:15 AM, 12:15 becomes 12:15 PM and 13:05 becomes 1:05 PM. It cuts fixed positions, so the
  // text must begin like 2030-01-31T13:05.
  const hour = Number(dateTime.slice(11, 13));
  return `${hour % 12 || 12}:${dateTime.slice(14, 16)} ${hour < 12 ? 'AM' : 'PM'}`;
}

/**
 * Booked is derived from the other two, so the three numbers add up by construction.
 */
const cabin = (classOfService: string, authorized: number, available: number) => ({
  classOfService,
  authorized,
  booked: authorized - available,
  available,
});

/** How full a flight is; after a stop on the way it is another count. */
export function cabinsOf({ operatingFlightCode }: { operatingFlightCode: string }, isAfterStop: boolean) {
  // Derived from the flight number, so a flight shows the same count at each call. Flight 47 has 4
  // + 2 = 6 free in Y and 2 + 2 = 4 in J; after its stop the seed is 48, which gives 7 and 2. The
  // remainders keep Y between 4 and 12 and J between 2 and 4, so no cabin is ever shown as full.
  const seed = Number(operatingFlightCode) + (isAfterStop ? 1 : 0);
  return [cabin('Y', 150, 4 + (seed % 9)), cabin('J', 16, 2 + (seed % 3))];
}

const flightDetails = aboutTrip('getFlightDetails', 'rb/flightDetails/getFlightDetails', (record, call) => {
  const segments = record.bookedLegCollection.flatMap((leg) => leg.segments);
  const entries = (fieldsOf<FlightDetailsBody>(call).bookedLegCollection ?? []).flatMap(({ segmentCode }) => {
    // A segment with a stop answers to three codes: its own, that of the part before the stop and
    // that of the part after it.
    const segment = segments.find(({ hiddenStop: stop, segmentCode: whole }) =>
      [whole, stop?.departureSegment, stop?.arrivalSegment].includes(segmentCode),
    );
    // An unknown code is left out of the answer and does not fail the call.
    if (!segment) return [];
    const live = liveStatusOf(segment, call.world);
    // Set only when the code asked for is that of the part after the stop. That part shows the
    // stop's own departure time as both scheduled and estimated, and no gate. The whole segment
    // and the part before the stop use the live state.
    const stop = segment.hiddenStop?.arrivalSegment === segmentCode ? segment.hiddenStop : undefined;
    const scheduled = (stop ?? segment).departureDateTime;
    const estimated = stop ? scheduled : live.estimatedDepartureTime;
    // `flightStatus` is judged on the whole segment, also for a part of it. An open segment is
    // tested first; of the rest, MYB means not yet open and anything else closed.
    return {
      segmentCode,
      flightStatus: isOpen(segment) ? 'OPENCI' : segment.windowSegmentStatus === 'MYB' ? 'NOTOPEN' : 'CLOSED',
      departureGate: stop ? '' : live.boardingGate,
      estimatedDepartureDate: estimated.slice(0, 10),
      estimatedDepartureTime: twelveHours(estimated),
      scheduledDepartureDate: scheduled.slice(0, 10),
      scheduledDepartureTime: twelveHours(scheduled),
      cabinInfoList: cabinsOf(segment, stop !== undefined),
    };
  });
  return answer({ bookedLegCollection: entries } satisfies FlightDetailsRecord);
});

/**
 * Wraps a reason in the list form of the answer; null, undefined and an empty text all give an
 * empty list.
 */
const messages = (message?: string | null) => (message ? [{ message }] : []);

const eligibility = aboutTrip('eligibility', 'rc/checkin/eligibility', (record, call) => {
  const asked = (fieldsOf<ElegibilityBody>(call).bookedLegCollection ?? []).map(({ legCode }) => legCode);
  // Keeps the reservation's order of legs and drops codes it does not hold.
  const legs = record.bookedLegCollection.filter(({ legCode }) => asked.includes(legCode));
  const passengers = record.passengers.map((passenger) => {
    // Asked once for each passenger, so a reason against the pass applies to all their legs alike.
    const { reasonBoardingPass } = verdictOf(record, passenger, call.world);
    return {
      passengerNameNumber: passenger.passengerNameNumber,
      type: { value: passenger.passengerInfo.type },
      passengerDetails: { ...passenger.passengerDetails },
      eligibilities: legs.map((leg) => {
        // A refusal belongs to the whole leg, yet the pass is settled by segment: a passenger who
        // is refused now but already checked in on a segment can still have its pass. A reason
        // against the pass overrides both.
        const refusal = refusalOf(record, leg, passenger, call.world);
        return {
          legCode: leg.legCode,
          checkInAllowed: refusal === undefined,
          segments: leg.segments.map(({ segmentCode }) => ({
            segmentCode,
            enableBoardingPass:
              !reasonBoardingPass && (refusal === undefined || isCheckedIn(passenger, segmentCode)),
            reason: messages(refusal),
            reasonBoardingPass: messages(reasonBoardingPass),
          })),
        };
      }),
    };
  });
  const { reservationCode } = record;
  return answer({ reservationCode, seamlessCheckIn: [], passengers } satisfies ElegibilityRecord);
});

function documentsOf(
  record: ReservationRecord,
  leg: LegRecord,
  passenger: PassengerRecord,
  world: World,
): DocumentsPassengerRecord {
  const { id, passengerDetails, passengerInfo, passengerNameNumber } = passenger;
  // Kept for the `timaticInfoList` below. That list is empty only for a domestic leg on which the
  // passenger is OK to board; a domestic leg that is not OK still gets its entry.
  const isOk = isOkToBoard(record, leg, passenger, world);
  // The nationality in the passport comes first, then the one in the passenger's details converted
  // to three letters, then null. One checked-in segment is enough for the status CKIN on the whole
  // leg. The optional traveller number is asked for only on a USA leg and only while none is
  // stored.
  return {
    passengerNameNumber,
    lastName: passengerDetails.lastName,
    type: passengerInfo.type,
    gender: passengerInfo.gender,
    birthDate: passengerInfo.dateOfBirth,
    nationality:
      passengerInfo.passport?.nationality ?? convertIso2ToIso3(passengerDetails.nationality) ?? null,
    countryOfResidence: passengerInfo.countryResidence,
    checkinStatus: leg.segments.some(({ segmentCode }) => isCheckedIn(passenger, segmentCode)) ? 'CKIN' : '',
    passengerIds: leg.segments.map(({ sequence }) => `PID${id}S${sequence}`),
    passengerIdSkyteam: leg.codeShare ? `PARTNER${id}` : '',
    missingCheckinRequiredFields: missingOf(record, leg, passenger, world),
    missingCheckinOptionalFields:
      leg.legRegion === 'USA' && !passengerInfo.travelerNumber ? ['KNOWN_TRAVELLER_NUMBER'] : [],
    timaticInfoList:
      isOk && isDomestic(leg) ? [] : [{ timaticStatus: isOk ? 'OK TO BOARD' : 'NOT OK TO BOARD' }],
    passportValidations: leg.legRegion === 'CAR' ? ['PASSPORT_VALID_FOR_6_MONTHS'] : [],
    timaticRQ: (passengerInfo.timaticRQ ?? null) as DocumentsPassengerRecord['timaticRQ'],
    passport: passengerInfo.passport,
    visa: passengerInfo.visa,
    destinationAddress: passengerInfo.destinationAddress,
    sprinklr: verdictOf(record, passenger, world).sprinklr ?? false,
    unPaidCarryOnV: [],
  };
}

const validateDocuments = aboutTrip('validateDocuments', 'rb/documents/validateDocuments', (record, call) => {
  const selected = selectedLegOf(record, call);
  if (!selected) return noSuchLeg();
  // All legs are listed, but the passengers' documents are judged for the selected one alone. The
  // comparison `leg === selected` works because `selectedLegOf` returns an object out of this same
  // list.
  return answer({
    reservationCode: record.reservationCode,
    travelPartyId: `TP${record.reservationCode}`,
    trips: null,
    mandates: null,
    bookedLegCollection: record.bookedLegCollection.map((leg) => ({
      legCode: leg.legCode,
      legEntity: leg.legEntity,
      codeShare: leg.codeShare === true,
      sdsProvider: leg.sdsProvider,
      selectedLeg: leg === selected,
      segments: leg.segments.map(({ segmentCode }) => ({
        segmentCode,
        passengerItineraryList: record.passengers.map(({ passengerNameNumber }) => ({
          passengerNameNumber,
          editCodeList: [],
        })),
      })),
    })),
    passengers: record.passengers.map((passenger) => documentsOf(record, selected, passenger, call.world)),
  } satisfies PassengerDocumentsRecord);
});

/** The reasons for which somebody from the United States may stay in Havana. */
const STAY_REASONS = Array.from({ length: 12 }, (_, index) => ({ code: index + 1 }));

const missingForms = aboutTrip(
  'getMissingForms',
  'rb/missingForms/v1/getMissingForms',
  (record, call) => {
    const asked = (fieldsOf<MissingFormsBody>(call).passengers ?? []).map((each) => each.passengerNameNumber);
    // The name does double duty: it is shown to the traveller and also looked for in the result of
    // `missingOf`. It must stay the same text as there, or the form would no longer be offered.
    const form = { name: 'e-Ticket', bookingLink: pageUrl(new URL(call.request.url).origin, 'entry-form') };
    // Only passengers named in the body are answered for, but each with all legs of the
    // reservation. `missingOf` judges a leg, so its segments all show the same form, while the
    // stay reasons appear only on a segment that arrives in HAV.
    const passengers = record.passengers
      .filter(({ passengerNameNumber }) => asked.includes(passengerNameNumber))
      .map((passenger) => ({
        passengerNameNumber: passenger.passengerNameNumber,
        firstName: passenger.passengerDetails.firstName,
        lastName: passenger.passengerDetails.lastName,
        type: passenger.passengerInfo.type,
        gender: passenger.passengerInfo.gender,
        passengerInfant: passenger.passengerInfant,
        documents: record.bookedLegCollection.map((leg) => ({
          legCode: leg.legCode,
          necessaryDocumentationByLeg: leg.segments.some(({ arrivalAirport }) => arrivalAirport === 'HAV'),
          segments: leg.segments.map(({ arrivalAirport, segmentCode }) => ({
            segmentCode,
            documentation: arrivalAirport === 'HAV' ? STAY_REASONS : [],
            smartvel: {
              documentsRequired: missingOf(record, leg, passenger, call.world).includes(form.name)
                ? [form]
                : [],
            },
          })),
        })),
      }));
    return answer({ reservationCode: record.reservationCode, passengers } satisfies MissingFormsRecord);
  },
  true,
);

/**
 * Goes through the coupons and not the legs, so a segment without a coupon does not appear. As in
 * the standby list, a passenger counts as waiting only after checking in for the segment.
 */
const standbyPassengers = aboutTrip(
  'standBypassengerList',
  'rc/passengerlist/standby',
  (record) =>
    answer({
      passengers: record.passengers.map((passenger) => ({
        passengerNameNumber: passenger.passengerNameNumber,
        standBySegments: passenger.ticketInfo.coupons.map(({ segmentCode }) => ({
          segmentCode,
          onStandByList: isCheckedIn(passenger, segmentCode) && isOnStandby(record, passenger, segmentCode),
        })),
      })),
    } satisfies StandByPassengerListRecord),
  true,
);

export const questionEndpoints = [
  flightDetails,
  eligibility,
  validateDocuments,
  missingForms,
  standbyPassengers,
];
