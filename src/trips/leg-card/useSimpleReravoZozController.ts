import { useTheme } from 'styled-components/native';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { Breakpoint, useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { useFlightStatus } from '../data/useFlightStatus';
import type { FlightDetail } from '../model/FlightDetail';
import type { LegUIModel } from '../model/LegUIModel';
import { statusColorOf } from './badges/statusLooks';
import type { CardLeg } from './useFlightOfCard';
import { useFlightOfCard } from './useFlightOfCard';

/** What a schedule change has done to the leg; nothing close to departure, where the live status counts. */
export function scheduleStatusOf(flight: FlightDetail, leg?: LegUIModel): string | undefined {
  if (leg?.getFirstSegment()?.getIsInOperatingWindow()) return undefined;
  if (flight.isLegCanceled(leg?.legCode)) return FLIGHT_STATUS.CANCELLED;
  if (flight.isLegEarly(leg?.legCode)) return FLIGHT_STATUS.EARLY;
  return flight.isLegDelayed(leg?.legCode) ? FLIGHT_STATUS.DELAYED : undefined;
}

/** How the leg of a card stands: a `FLIGHT_STATUS` value with its colour, empty while nobody knows. */
export function useSimpleReravoZozController(card: CardLeg) {
  const theme = useTheme();
  const { flight, leg } = useFlightOfCard(card);
  const { flightStatus } = useFlightStatus({ legCode: leg?.legCode });
  const isBig = useBreakpoint() === Breakpoint.high;
  const scheduleStatus = scheduleStatusOf(flight, leg);
  const disrupted = leg?.getIropSegment();
  // A leg that lacks one of its flights leads nowhere.
  const isBroken = !scheduleStatus && disrupted?.status === FLIGHT_STATUS.CANCELLED;
  const next = flightStatus?.status ?? leg?.getAvailableSegment()?.status ?? '';
  const status = scheduleStatus ?? (isBroken ? FLIGHT_STATUS.CANCELLED : next);
  const minutes = Number.parseInt(String(flightStatus?.departureDifferenceInMinutes), 10);
  return {
    status,
    isCancelled: status === FLIGHT_STATUS.CANCELLED,
    /** A later flight of the leg is cancelled, but the first one leaves. */
    isCutShort: isBroken && disrupted !== leg?.segments[0],
    statusColor: status ? statusColorOf(theme, status) : theme.colors.Text.TextPrimary,
    delayInMinutes: Number.isNaN(minutes) ? null : minutes,
    /** The first flight of the way out that the airline flies itself. */
    hasZQCarrier: flight.bookedLegCollection[0]?.segments.find((segment) => segment.isOperatedByZq()),
    isBig,
  };
}
