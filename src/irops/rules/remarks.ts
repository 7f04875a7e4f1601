import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { formatDateRemark } from '@/core/reservation/disruption';
import { FLIGHT_STATUS, isIropsStatus } from '@/core/reservation/flightStatus';
import { aSuccess } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';

/** What a remark says was done, in the codes of the reservation system. */
export const IropsActionsRemark = {
  SCH2HK: 'SCH2HK',
  EXCHNG: 'EXCHNG',
  BAGFLR: 'BAGFLR',
  SEATFL: 'SEATFL',
  CONFIT: 'CONFIT',
  BZQRWD: 'BZQRWD',
  FLXPOL: 'FLXPOL',
  IROPDL: 'IROPDL',
  IROPCN: 'IROPCN',
} as const;

type Action = keyof typeof IropsActionsRemark;

interface Remark {
  action: Action;
  flight: FlightDetail;
  involuntaryExchange: boolean;
  /** The disrupted flight. */
  segmentCode: string;
  isCommercial: boolean;
  itCode?: string;
}

type About = Omit<Remark, 'segmentCode'> & { leg: LegUIModel; status: string };

/** A departure that the airport has moved this little, in minutes, is a minor one. */
const isMinorMove = (minutes: number): boolean => minutes >= -59 && minutes <= -15;

function severityOf(now: number, { flight, isCommercial, leg, status }: About): string {
  if (!isIropsStatus(status) && !flight.isBoardingDenied()) return 'NIL';
  if (status === FLIGHT_STATUS.CANCELLED) return 'CAN';
  const live = flight.getIropSegment(now)?.getLiveFlightStatus(now);
  const isMinor =
    flight.isMinorAffectation(now, leg.legCode) ||
    flight.isMiddleAffectation(now, leg.legCode) ||
    (!isCommercial && live?.status === FLIGHT_STATUS.EARLY && isMinorMove(live.departureDifferenceInMinutes));
  return isMinor ? 'MIN' : 'MAJ';
}

function textOf(now: number, about: About): string {
  const { action, involuntaryExchange, isCommercial, itCode, leg } = about;
  const { destination, origin } = leg.getEnds();
  return [
    action,
    involuntaryExchange ? 'INV' : 'VOL',
    'APP',
    formatDateRemark(),
    isCommercial ? 'CO' : 'OP',
    severityOf(now, about),
    `${origin}${destination}`,
    itCode,
  ]
    .filter(Boolean)
    .join(' ');
}

/** How a leg stands: by its live status, else by what a schedule change has made of it. */
const statusOf = (now: number, trip: FlightDetail, leg: LegUIModel): string =>
  leg.getCancelledSegment()
    ? FLIGHT_STATUS.CANCELLED
    : leg.getIropSegment(now)?.status || trip.getScheduleStatus(leg.legCode);

/** The note that the app leaves in a reservation; empty for a flight that is not in it. */
export function remarkOf(now: number, { segmentCode, ...remark }: Remark): string {
  const leg = remark.flight.getLegBySegmentCode(segmentCode);
  return leg ? textOf(now, { ...remark, leg, status: statusOf(now, remark.flight, leg) }) : '';
}

/** The notes of an exchange: one on the disrupted leg, or one on each leg that the traveller could change. */
export function getRemarks(
  now: number,
  { timeOperatingWindow, ...remark }: Remark & { timeOperatingWindow: number },
): string[] {
  const { flight, involuntaryExchange } = remark;
  if (involuntaryExchange) return [remarkOf(now, remark)].filter(Boolean);
  return flight.getLegsAvailable(now).map((leg) =>
    textOf(now, {
      ...remark,
      leg,
      status: leg.getIropSegment(now)?.status ?? '',
      isCommercial: !flight.isLegInOperatingWindow(now, leg.legCode, timeOperatingWindow),
    }),
  );
}

interface RemarkRequest {
  lastName: string;
  remark: string;
  reservationCode: string;
  transactionId: string;
  type?: string;
}

export const fetchRemark = service<RemarkRequest, object>({
  name: 'remarkIrops',
  family: 'IROPS',
  method: 'PUT',
  path: 'sb/remark',
  headers: ({ remark, reservationCode, transactionId, type }) => ({
    ...commonHeaders(),
    pnr: reservationCode,
    remark,
    type,
    'x-transactionId': transactionId,
  }),
  expects: aSuccess,
  event: {
    recorder: 'irops',
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    customAttributes: ({ remark, transactionId, type }) => ({ remark, transactionId, type: type ?? '-' }),
  },
});

/**
 * Leaves a note in a reservation, once for each leg and action while the app runs. Nothing waits for it, and a call
 * without an answer is not repeated: the note may be there.
 */
export async function writeRemark(
  remark: Omit<Remark, 'isCommercial'> & {
    timeOperatingWindow: number;
    /** Missing for the note of a bonus in points. */
    type?: string;
  },
): Promise<void> {
  const { action, flight, involuntaryExchange, segmentCode, timeOperatingWindow, type } = remark;
  const { lastName, reservationCode, transactionId } = flight;
  const legCode = flight.getLegCodeBySegment(segmentCode);
  const now = Date.now();
  const isCommercial = !flight.isLegInOperatingWindow(now, legCode, timeOperatingWindow);
  await queryClient.fetchQuery({
    queryKey: ['remark', reservationCode, legCode, action, involuntaryExchange],
    meta: { of: 'flow' },
    queryFn: () =>
      fetchRemark({
        lastName,
        remark: remarkOf(now, { ...remark, isCommercial }),
        reservationCode,
        transactionId,
        type,
      }),
    staleTime: LIFETIMES.untilTheAppCloses,
    gcTime: LIFETIMES.untilTheAppCloses,
    retry: false,
  });
}
