import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import type { DisruptionKind, IropsDisclaimerProps } from './disclaimerProps';
import { getIropsDisclaimerProps, iropsDisclaimerPropsDefault } from './disclaimerProps';

type LiveFlightStatus = ReturnType<SegmentUIModel['getLiveFlightStatus']>;

/** How a trip is disrupted. */
export interface Disruption {
  /** Empty for a trip that goes as booked. */
  typeDisclaimerEffect: DisruptionKind;
  /** The flight that it is about; empty without a disruption. */
  segmentCode: string;
  /** Sales handle the trip; from shortly before departure on (false) the airport does. Missing while nobody knows. */
  isCommercial?: boolean;
  /** Null until the reservation is there. */
  isLoading: false | null;
  /** What the banner says. */
  iropsDisclaimerProps: IropsDisclaimerProps;
  /** By how much the flight leaves later; negative for an earlier departure. */
  departureDifferenceInMinutes?: number;
  /** The live times, close to departure. */
  estimatedDepartureTime?: string;
  estimatedArrivalTime?: string;
  flightStatusWS?: LiveFlightStatus;
  remainingTimeToDeparture?: number;
  /** The airline has marked a flight of the trip as affected. */
  iropAffected: boolean;
  /** The flights go as booked, and the traveller may change them all the same. */
  isOnlyPolicy?: boolean;
}

/** What the reservation itself does not tell. */
export interface Circumstances {
  /** Minutes before departure from which on the airport handles a disruption. */
  timeOperatingWindow: number;
  /** Travellers on the leg may change their trip under a flexibility policy. */
  hasPolicy: (leg?: LegUIModel) => boolean;
  /** Codes of the flights that the disruption back end has named as affected. */
  affectedSegments: readonly string[];
}

type Step = (now: number, trip: FlightDetail, circumstances: Circumstances) => Disruption | null;

type About = Parameters<typeof getIropsDisclaimerProps>[3];

const { CANCELLED, DELAYED, EARLY } = FLIGHT_STATUS;

export const NO_DISRUPTION: Disruption = {
  typeDisclaimerEffect: '',
  segmentCode: '',
  isLoading: null,
  iropsDisclaimerProps: iropsDisclaimerPropsDefault,
  iropAffected: false,
};

function disruption(now: number, trip: FlightDetail, kind: DisruptionKind, about: About): Disruption {
  const iropsDisclaimerProps = getIropsDisclaimerProps(now, trip, kind, about);
  return {
    ...NO_DISRUPTION,
    typeDisclaimerEffect: kind,
    segmentCode: iropsDisclaimerProps.iropsSegment.segmentCode ?? '',
    isCommercial: true,
    isLoading: false,
    iropsDisclaimerProps,
  };
}

/** A disruption that sales handle, or the airport, by the time that is left to the departure of its leg. */
function byWindow(
  now: number,
  trip: FlightDetail,
  { timeOperatingWindow }: Circumstances,
  about: About,
): Disruption {
  const found = disruption(now, trip, CANCELLED, about);
  const legCode = trip.getLegCodeBySegment(found.segmentCode);
  return { ...found, isCommercial: !trip.isLegInOperatingWindow(now, legCode, timeOperatingWindow) };
}

/** Somebody was refused at the gate. The airport helps them: long before departure nobody can have been refused. */
const handleDeniedBoarding: Step = (now, trip, circumstances) => {
  const segmentCode = trip.getLegDenied()?.getFirstSegment()?.segmentCode;
  if (!segmentCode) return null;
  const denied = byWindow(now, trip, circumstances, { segmentCode, isBoardingDenied: true });
  return denied.isCommercial ? null : denied;
};

const kindOf = ({ departureDifferenceInMinutes, status }: LiveFlightStatus, isCancelled: boolean) => {
  if (isCancelled) return CANCELLED;
  return status === EARLY || departureDifferenceInMinutes < 0 ? EARLY : DELAYED;
};

/** Another way is lost with any of its flights. */
function isToLeave(now: number, segment?: SegmentUIModel): boolean {
  const way = segment?.isReplaced() && segment.isCancelled() ? segment.replacedBy : null;
  return (way ?? [segment]).some((each) => each?.isBeforeDepartureDate(now));
}

/** Flights are offered from where the booked ones leave: of no use to whoever is taken, or was left, elsewhere. */
const legsToChange = (now: number, trip: FlightDetail): LegUIModel[] =>
  trip.getLegsAvailable(now).filter((leg) => !leg.getDivertedFlight(now));

/** What the live status says of the first flight that is still to leave: for one of days ago nobody finds another. */
const handleLiveStatus: Step = (now, trip, { hasPolicy, timeOperatingWindow }) => {
  const segment = legsToChange(now, trip)
    // No live status tells of a flight that a schedule change has dropped.
    .flatMap((leg) => [...leg.segments.filter((each) => each.isCancelled()), leg.getIropSegment(now)])
    .find((each) => isToLeave(now, each));
  if (!segment) return null;
  const live = segment.getLiveFlightStatus(now);
  const { segmentCode } = segment;
  const leg = trip.getLegBySegmentCode(segmentCode);
  return {
    ...disruption(now, trip, kindOf(live, segment.isCancelled()), {
      segmentCode,
      departureDateTime: live.departureDateTime,
      hasPolicy: hasPolicy(leg),
    }),
    isCommercial: !trip.isLegInOperatingWindow(now, leg?.legCode, timeOperatingWindow),
    departureDifferenceInMinutes: live.departureDifferenceInMinutes,
    estimatedArrivalTime: live.arrivalDateTime,
    estimatedDepartureTime: live.departureDateTime,
    flightStatusWS: live,
    remainingTimeToDeparture: live.remainingTimeToDeparture,
  };
};

/** Close to departure the live status of a flight counts before everything else. */
const handleOperativeIropsData: Step = (now, trip, circumstances) => {
  const live = handleLiveStatus(now, trip, circumstances);
  return live?.isCommercial === false ? live : null;
};

/** What a schedule change has made of a flight. Of several legs, the traveller settles the first one first. */
const handleCommercialIropsData: Step = (now, trip, { hasPolicy }) => {
  const { departureDiffInMinutes: later, legDelayed } = trip.getDelayedData(now);
  const { departureDiffInMinutesEarly: earlier, legEarly } = trip.getEarlyData(now);
  const changes: { kind: DisruptionKind; leg: LegUIModel | null; minutes?: number }[] = [
    { kind: DELAYED, leg: trip.isDelayed(now) ? legDelayed : null, minutes: later },
    { kind: EARLY, leg: trip.isEarly(now) ? legEarly : null, minutes: earlier },
    { kind: CANCELLED, leg: trip.getLegCanceled(now) },
  ];
  const placeOf = ({ leg }: (typeof changes)[number]): number =>
    leg ? trip.legCollection.indexOf(leg) : Number.POSITIVE_INFINITY;
  const [first] = changes.sort((one, other) => placeOf(one) - placeOf(other));
  if (!first?.leg) return null;
  return {
    ...disruption(now, trip, first.kind, { hasPolicy: hasPolicy(first.leg) }),
    departureDifferenceInMinutes: first.minutes,
  };
};

/** A flight has moved so little that nobody speaks of it, or has landed, and the next one leaves without the traveller. */
const handleLostConnection: Step = (now, trip, { hasPolicy, timeOperatingWindow }) => {
  const leg = legsToChange(now, trip).find((each) => each.hasMissedConnection());
  const next = leg?.segments.find((segment) => segment.isBeforeDepartureDate(now));
  if (!leg || !next) return null;
  const { segmentCode } = next;
  return {
    ...disruption(now, trip, DELAYED, { segmentCode, hasPolicy: hasPolicy(leg) }),
    isCommercial: !trip.isLegInOperatingWindow(now, leg.legCode, timeOperatingWindow),
  };
};

/** Nothing has happened to the flight, but the traveller may change it as if it had. */
const handleFlexibleLeg: Step = (now, trip, circumstances) => {
  const leg = legsToChange(now, trip).find(circumstances.hasPolicy);
  const segmentCode = leg?.getFirstSegment()?.segmentCode;
  return leg
    ? { ...byWindow(now, trip, circumstances, { segmentCode, hasPolicy: true }), isOnlyPolicy: true }
    : null;
};

const handleAffectedLeg: Step = (now, trip, circumstances) => {
  const segmentCode = circumstances.affectedSegments.find((code) => {
    const leg = trip.getLegBySegmentCode(code);
    return leg && !trip.isPastLeg(now, leg.legCode);
  });
  return segmentCode
    ? {
        ...byWindow(now, trip, circumstances, { segmentCode, isAffected: true }),
        iropAffected: true,
      }
    : null;
};

const STEPS: readonly Step[] = [
  handleDeniedBoarding,
  handleOperativeIropsData,
  handleCommercialIropsData,
  handleLiveStatus,
  handleLostConnection,
  handleFlexibleLeg,
  handleAffectedLeg,
];

/** How the trip is disrupted, by the first of these that finds something; null for one that goes as booked. */
export function disruptionOf(
  now: number,
  trip: FlightDetail,
  circumstances: Circumstances,
): Disruption | null {
  if (trip.isRefunded) return null;
  for (const step of STEPS) {
    const found = step(now, trip, circumstances);
    if (found) return found;
  }
  return null;
}
