import { useTheme } from 'styled-components/native';
import { useMinute } from '@/core/dates/useMinute';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { Breakpoint, useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { useFlightStatus } from '../data/useFlightStatus';
import type { FlightDetail } from '../model/FlightDetail';
import type { LegUIModel } from '../model/LegUIModel';
import type { SegmentUIModel } from '../model/SegmentUIModel';
import { setStatusBgColor } from './badges/statusLooks';
import type { CardLeg } from './useFlightOfCard';
import { useFlightOfCard } from './useFlightOfCard';

/** What a schedule change has done to the leg; nothing close to departure, where the live status counts. */
export function scheduleStatusOf(now: number, flight: FlightDetail, leg?: LegUIModel): string | undefined {
  if (leg?.getFirstSegment()?.getIsInOperatingWindow(now)) return undefined;
  if (flight.isLegCanceled(now, leg?.legCode)) return FLIGHT_STATUS.CANCELLED;
  if (flight.isLegEarly(now, leg?.legCode)) return FLIGHT_STATUS.EARLY;
  return flight.isLegDelayed(now, leg?.legCode) ? FLIGHT_STATUS.DELAYED : undefined;
}

/** A cancelled flight that the traveller has yet to take: without it the leg leads nowhere. */
function cancelledFlightOf(now: number, leg?: LegUIModel): SegmentUIModel | undefined {
  const disrupted = leg?.getIropSegment(now);
  return disrupted?.status === FLIGHT_STATUS.CANCELLED ? disrupted : undefined;
}

/** How a leg stands, given the live status of the flight that the traveller takes next; empty while nobody knows. */
export const legStatusOf = (
  now: number,
  flight: FlightDetail,
  leg?: LegUIModel,
  live = leg?.getAvailableSegment(now)?.status,
): string => cancelledFlightOf(now, leg)?.status ?? scheduleStatusOf(now, flight, leg) ?? live ?? '';

/** The leg of a card with its trip, and how it stands: a `FLIGHT_STATUS` value, empty while nobody knows. */
export function useSimpleReravoZozController(card: CardLeg) {
  const theme = useTheme();
  const now = useMinute();
  const { flight, leg } = useFlightOfCard(card);
  const { flightStatus } = useFlightStatus({ legCode: leg?.legCode });
  const isBig = useBreakpoint() === Breakpoint.high;
  const status = legStatusOf(now, flight, leg, flightStatus?.status);
  const cancelled = cancelledFlightOf(now, leg);
  const minutes = Number.parseInt(String(flightStatus?.departureDifferenceInMinutes), 10);
  return {
    flight,
    leg,
    status,
    isCancelled: status === FLIGHT_STATUS.CANCELLED,
    /** A later flight of the leg is cancelled, but the first one leaves. */
    isCutShort: cancelled !== undefined && cancelled !== leg?.segments[0],
    statusColor: status ? setStatusBgColor(status, theme) : theme.colors.Text.TextPrimary,
    delayInMinutes: Number.isNaN(minutes) ? null : minutes,
    /** The first flight of the way out that the airline flies itself. */
    hasZQCarrier: flight.bookedLegCollection[0]?.segments.find((segment) => segment.isOperatedByZq()),
    isBig,
  };
}
