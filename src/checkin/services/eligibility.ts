/*
 * Builds the eligibility request from a reservation, posts it, and reports what the answer says
 * about passengers who are refused. The transformer narrows the trip to the legs inside the
 * operating window and gives each segment a flight status; its return type is the type of the body
 * that the service posts. An answer is first logged, then its reasons are reported, and last it is
 * stamped and handed on with the HTTP status. A separate GET service reads the editors' texts for
 * a reason.
 */
import { BASEURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aList, aRecord, aRecordWithAny, aText, maybe } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { toLegRecord } from '@/reservation/model/sentLegs';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { inelegibilityEventByLeg, logCheckinErrorEvent } from '@/telemetry/checkin/events';
import type { ElegibilityRecord } from '../models/Elegibility';
import { Elegibility } from '../models/Elegibility';
import type { FlightDetails } from '../models/FlightDetails';
import type { CheckinInput } from './checkinRequest';
import { checkinPost, checkinRequestEvent, loggedFailure, stamped } from './checkinRequest';

interface ElegibilitySource {
  currentFlight: FlightDetail;
  flightDetailsModel: FlightDetails;
  timeOperatingWindow: number;
}

export const elegibilityTransformer = {
  // The result depends on `now`: a leg outside `timeOperatingWindow` is left out, and when none is
  // inside, the body still goes out with an empty `bookedLegCollection`. Of each passenger's
  // `ssrs` just the codes are kept.
  toApiModel: (
    now: number,
    { currentFlight, flightDetailsModel, timeOperatingWindow }: ElegibilitySource,
  ) => ({
    bookedLegCollection: currentFlight.bookedLegCollection
      .filter(({ legCode }) => currentFlight.isLegInOperatingWindow(now, legCode, timeOperatingWindow))
      .map(toLegRecord)
      .map((leg) => ({
        ...leg,
        segments: leg.segments.map((segment) => ({
          ...segment,
          segmentStatus: flightDetailsModel.getFlightStatusBySegment(segment.segmentCode),
        })),
      })),
    isEmployee: currentFlight.isEmployee,
    isStandBy: currentFlight.isStandBy,
    lastName: currentFlight.lastName,
    passengerNumbers: currentFlight.passengerNumbers,
    passengers: currentFlight.passengers.map((passenger) => ({
      ...passenger,
      ssrs: passenger.ssrs.map(({ code }) => code),
    })),
    reservationCode: currentFlight.reservationCode,
    tripType: currentFlight.tripType,
    typeReservation: currentFlight.typeReservation,
  }),
};

/**
 * Derived from the transformer, so a field added or dropped there changes what the service and its
 * events accept.
 */
export type ElegibilityBody = ReturnType<typeof elegibilityTransformer.toApiModel>;

type ElegibilityInput = CheckinInput<ElegibilityBody> & { url: string };

/** Who may check in, and who gets a boarding pass, on each leg that is close. */
export const fetchElegibility = service<ElegibilityInput, object, ElegibilityRecord>({
  ...checkinPost,
  name: 'eligibility',
  path: 'rc/checkin/eligibility',
  // This property replaces the `headers` spread in from `checkinPost`, so the shared ones have to
  // be called and spread here or they would be lost.
  headers: (input) => ({ ...checkinPost.headers(input), cacheEnabled: 'false' }),
  expects: aRecordWithAny({
    passengers: aList(maybe(aRecord({ passengerNameNumber: aText }))),
    warnings: aList(aRecord({})).min(1),
  }),
  // `url` is part of the input for the error event's sake. The Set drops repeated reasons and
  // keeps the order in which they first came: A, B, A is reported as "A,B". The second event is
  // sent even when there are no reasons.
  answer: (answer, { status }, { body, url }) => {
    logCheckinErrorEvent({ ...answer, url }, SubFunnels.CHEKIN_ELEGIBILITY);
    const reasons = new Set(new Elegibility(answer).allIneligibleIReasons());
    inelegibilityEventByLeg({ body, reasons: [...reasons].join(',') });
    return { ...stamped(answer), statusCode: status };
  },
  failure: loggedFailure(SubFunnels.CHEKIN_ELEGIBILITY),
  event: {
    ...checkinPost.event,
    // The passengers go out whole, with their addresses and emergency contacts.
    bodyRQ: ({ body }) => ({
      ...body,
      passengers: body.passengers.map(({ passengerInfo: { type }, passengerNameNumber, ssrs }) => ({
        passengerNameNumber,
        ssrs,
        type,
      })),
    }),
  },
});

/** What the editors tell a traveller who may not check in or gets no pass. */
export interface ElegibilityText {
  reason: string;
  description: string;
  image: string;
  link: string;
}

/** Without a reason, the texts of all. `status` is 1 for pictures on a dark ground, 0 on a light one. */
export const fetchElegibilityCMS = service<
  { reason: string; language: string; status: number },
  ElegibilityText[]
>({
  name: 'eligibilityCKICMS',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: 'api/v1/eligibilityapp',
  query: ({ language, reason, status }) => ({ language, status, reason }),
  expects: aList(
    maybe(aRecord({ reason: aText, description: aText, image: maybe(aText, ''), link: maybe(aText, '') })),
  ),
  event: checkinRequestEvent,
});
