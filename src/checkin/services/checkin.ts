/*
 * Builds and sends the two calls that end in boarding passes: one checks passengers in, the other
 * fetches passes again for those already checked in. A body builder shapes the trip for each, and
 * both services share one definition of headers, expected shape, answer check and telemetry. An
 * accepted answer is stamped with its time of arrival, while telemetry wraps the body in a
 * `CheckinStep` of its own.
 */
import type { Reply } from '@/core/requests/http';
import { service } from '@/core/requests/service';
import { aRecord, aText, someOf } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { customAttributesSplitPassengers } from '@/telemetry/checkin/events';
import { SERVICE_NAMES } from '@/telemetry/checkin/funnel';
import { customAttributesBoardingPass } from '@/telemetry/checkin/journey';
import { CheckinStep } from '../models/CheckinStep';
import { isCheckedInOn } from '../models/checkinProgress';
import type { CheckinRecord } from '../models/checkinRecord';
import type { CheckinInput } from './checkinRequest';
import { checkinPost, stamped } from './checkinRequest';

const named = (nameNumbers: readonly string[]) =>
  nameNumbers.map((passengerNameNumber) => ({ passengerNameNumber }));

/** These passengers, infants among them, on these flights of the leg. */
export const checkinBody = (
  trip: FlightDetail,
  legCode: string,
  nameNumbers: readonly string[],
  segmentCodes: readonly string[],
) => ({
  bookedLegCollection: [
    { legCode, selectedLeg: true, segments: segmentCodes.map((segmentCode) => ({ segmentCode })) },
  ],
  isStandBy: trip.isStandBy,
  lastName: trip.lastName,
  passengers: named(nameNumbers),
  reservationCode: trip.reservationCode,
  tripType: trip.tripType,
});

/** Each flight of the leg with those of the passengers who are checked in on it. */
export const reprintBody = (trip: FlightDetail, legCode: string, nameNumbers: readonly string[]) => ({
  bookedLegCollection: [
    {
      legCode,
      selectedLeg: true,
      segments: trip.getSegmentsIdSByLegCode(legCode).map((segmentCode) => ({
        segmentCode,
        passengers: named(nameNumbers.filter((each) => isCheckedInOn(trip, each, segmentCode))),
      })),
    },
  ],
  lastName: trip.lastName,
  reservationCode: trip.reservationCode,
  tripType: trip.tripType,
});

/**
 * Derived from the builders, so a field added there reaches the type of the service's input as
 * well.
 */
export type CheckinBody = ReturnType<typeof checkinBody>;
export type ReprintBody = ReturnType<typeof reprintBody>;

/**
 * Only `body` is posted; the flight and the leg travel beside it for telemetry.
 */
type Input<Body> = CheckinInput<Body> & { currentFlight: FlightDetail; currentLegCode: string };

const answerOf = (body: unknown): CheckinStep => new CheckinStep(body as CheckinRecord);

/** A refusal is an answer too: it has warnings where it says of nobody whether they are checked in. */
function readAnswer(answer: CheckinRecord, _reply: Reply, { body }: Input<{ reservationCode: string }>) {
  // One passenger with one status entry is enough. An empty status list counts as silence, so such
  // an answer passes only if it brings at least one warning.
  const isTold = answer.passengers?.some((each) => each.checkinStatusBySegment?.length);
  if (!isTold && !answer.warnings?.length) throw new Error('The answer says of nobody how they stand');
  // Compared only when the answer names a reservation; one that leaves the code out is accepted.
  if (answer.reservationCode && answer.reservationCode !== body.reservationCode)
    throw new Error('The answer is about another reservation');
  return stamped(answer);
}

/**
 * `event` replaces the shared one whole, hence the inner spread: without it the recorder, the
 * event type and the `when` condition would be lost.
 */
const withBoardingPasses = {
  ...checkinPost,
  expects: aRecord({
    passengers: someOf(aRecord({ passengerNameNumber: aText })),
    warnings: someOf(aRecord({})),
  }),
  answer: readAnswer,
  event: {
    ...checkinPost.event,
    // An answer without passengers, such as a refusal that holds only warnings, is recorded as it
    // came.
    response: (body: unknown) => {
      const answer = answerOf(body);
      return answer.passengers.length > 0 ? answer.cleanToCustomEvent() : body;
    },
    // Runs for failed calls too, where `body` may be absent and `ok` is false. Later spreads win
    // wherever two sets share an attribute name.
    customAttributes: (input: Input<unknown>, { body, ok }: { body?: unknown; ok: boolean }) => ({
      ...checkinPost.event.customAttributes(input),
      ...customAttributesBoardingPass({ ...input, boardingPassData: answerOf(body), isError: !ok }),
      ...customAttributesSplitPassengers({ data: answerOf(body).cleanToCustomEvent() }),
    }),
  },
} as const;

/** Checks passengers in. One press, one call. */
export const fetchDoCheckin = service<Input<CheckinBody>, CheckinRecord>({
  ...withBoardingPasses,
  name: SERVICE_NAMES.DOCHECKIN,
  path: 'rc/checkin/docheckin',
});

/** The boarding passes of passengers who are checked in; changes nothing. */
export const fetchBoardingPass = service<Input<ReprintBody>, CheckinRecord>({
  ...withBoardingPasses,
  name: SERVICE_NAMES.GET_BOARDING_PASS,
  path: 'rc/checkin/getBoardingPass',
});
