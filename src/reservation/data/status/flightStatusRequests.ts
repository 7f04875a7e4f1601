import type { FlightDetail } from '../../model/FlightDetail';
import type { LegUIModel } from '../../model/LegUIModel';
import { isUsedUp } from '../../model/remainingTime';
import type { SegmentUIModel } from '../../model/SegmentUIModel';
import { ZQ } from '../../model/vocabulary';

// Nothing of this is at work: the statuses that the app shows come from `flightStatusQuery.ts`.

/** One flight whose status is asked for. */
export interface StatusRequest {
  airlineCode: string;
  departureDate: string;
  flight: string;
  legCode: string;
  /** For the caller; it is not sent. */
  reservationCode: string;
  segmentCode: string;
}

/** What was asked, for the caller to read. */
interface Holder<Value> {
  current: Value;
}

type RetrieveFlightStatus = (
  request: Omit<StatusRequest, 'reservationCode'>,
  preferCached: false,
) => PromiseLike<unknown> & { unwrap: () => Promise<unknown> };

const toRequest = (leg: LegUIModel, segment: SegmentUIModel, reservationCode: string): StatusRequest => ({
  airlineCode: segment.operatingCarrier,
  departureDate: segment.departureDateTime.slice(0, 10),
  flight: segment.operatingFlightCode,
  legCode: leg.legCode,
  reservationCode,
  segmentCode: segment.segmentCode,
});

/** The traveller's documents are due; -1 means that nobody knows when they are. */
const isZeroRemainingTimeToDocuments = ({ lastUpdated, remainingTimeToDocuments }: LegUIModel): boolean =>
  remainingTimeToDocuments >= 0 && isUsedUp(Date.now(), remainingTimeToDocuments, lastUpdated);

const stillToArrive = (leg: LegUIModel): SegmentUIModel[] =>
  isZeroRemainingTimeToDocuments(leg)
    ? leg.getFlights().filter((segment) => segment.isBeforeArrivalDate(Date.now()))
    : [];

async function askInTurn(
  requests: readonly StatusRequest[],
  retrieveFlightStatus: RetrieveFlightStatus,
  onFailure?: (reservationCode: string) => void,
): Promise<void> {
  for (const { reservationCode, ...request } of requests) {
    try {
      await retrieveFlightStatus(request, false).unwrap();
    } catch {
      onFailure?.(reservationCode);
    }
  }
}

interface AllTrips {
  allFlights: readonly FlightDetail[];
  segmentStatusArray: Holder<StatusRequest[]>;
  retrieveFlightStatus: RetrieveFlightStatus;
  /** Drops what is stored of a trip; called where there is nothing to ask or no answer. */
  removeMyTripsFlightStatus?: (reservationCode: string) => void;
}

/** Asks for the next flight of each trip, one after the other. */
// Kept, though nothing uses it yet.
export async function getAllFlightStatus({
  allFlights,
  removeMyTripsFlightStatus,
  retrieveFlightStatus,
  segmentStatusArray,
}: AllTrips): Promise<void> {
  const requests: StatusRequest[] = [];
  for (const { legCollection, reservationCode } of allFlights) {
    const [next] = legCollection.flatMap((leg) =>
      stillToArrive(leg).map((segment) => toRequest(leg, segment, reservationCode)),
    );
    if (next) requests.push(next);
    else removeMyTripsFlightStatus?.(reservationCode);
  }
  segmentStatusArray.current = requests;
  await askInTurn(requests, retrieveFlightStatus, removeMyTripsFlightStatus);
}

interface OtherSegments {
  /** The flight whose status is known already. */
  myTripFlightStatus: Pick<StatusRequest, 'reservationCode' | 'segmentCode'>;
  leg: LegUIModel;
  segmentStatusArray: Holder<StatusRequest[]>;
  retrieveFlightStatus: RetrieveFlightStatus;
}

/** Asks for the other flights of a leg that are still to arrive, one after the other. */
// Kept, though nothing uses it yet.
export async function getAllFlightStatusBySegment({
  leg,
  myTripFlightStatus,
  retrieveFlightStatus,
  segmentStatusArray,
}: OtherSegments): Promise<void> {
  segmentStatusArray.current = stillToArrive(leg)
    .filter(({ segmentCode }) => segmentCode !== myTripFlightStatus.segmentCode)
    .map((segment) => toRequest(leg, segment, myTripFlightStatus.reservationCode));
  await askInTurn(segmentStatusArray.current, retrieveFlightStatus);
}

interface OneLeg {
  leg: LegUIModel;
  reservationCode: string;
  segmentStatusItem: Holder<StatusRequest | undefined>;
  retrieveFlightStatus: RetrieveFlightStatus;
}

/** Asks for the next flight of a leg; a failure ends it quietly. */
// Kept, though nothing uses it yet.
export async function getFlightStatusByLeg({
  leg,
  reservationCode,
  retrieveFlightStatus,
  segmentStatusItem,
}: OneLeg): Promise<void> {
  const [segment] = stillToArrive(leg);
  const item = segment && toRequest(leg, segment, reservationCode);
  segmentStatusItem.current = item;
  if (!item) return;
  const { reservationCode: _notSent, ...request } = item;
  await retrieveFlightStatus(request, false);
}

type StoredSegment = Pick<StatusRequest, 'legCode' | 'reservationCode' | 'segmentCode'>;

/** Clears the stored status of every flight that has arrived. */
// Kept, though nothing uses it yet.
export function removeFlightStatusStore(
  allFlights: readonly FlightDetail[],
  remove: (segment: StoredSegment, isCleared: true) => void,
): void {
  for (const { legCollection, reservationCode } of allFlights) {
    for (const { legCode, segments } of legCollection) {
      for (const segment of segments) {
        if (segment.flightStatus && !segment.isBeforeArrivalDate(Date.now())) {
          remove({ legCode, reservationCode, segmentCode: segment.segmentCode }, true);
        }
      }
    }
  }
}

/** Whether the carrier code is the airline's own; a segment model answers `isOperatedByZq`. */
// Kept, though nothing uses it yet.
export const isFlightOperatedByZQ = (operatingCarrier: string): boolean => operatingCarrier === ZQ;
