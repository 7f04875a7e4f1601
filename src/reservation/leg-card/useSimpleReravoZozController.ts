import { useTheme } from 'styled-components/native';
import { useMinute } from '@/core/dates/useMinute';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { useFlightStatus } from '../data/useFlightStatus';
import { legStateOf } from '../model/tripState';
import { setStatusBgColor } from './badges/statusLooks';
import type { CardLeg } from './useTripOfCard';
import { useTripOfCard } from './useTripOfCard';

/** The leg of a card with its trip, and how it stands: a `FLIGHT_STATUS` value, empty while nobody knows. */
export function useSimpleReravoZozController(card: CardLeg) {
  const theme = useTheme();
  const now = useMinute();
  const { trip, leg } = useTripOfCard(card);
  // A flight on offer may have the code of the trip's own, but never its status.
  const { flightStatus } = useFlightStatus({
    legCode: card.disableIropsCurrenFlight ? undefined : leg?.legCode,
  });
  const isBig = useIsStacked();
  const { facts = null, status = '' } = leg ? legStateOf(now, trip, leg) : {};
  const minutes = Number.parseInt(String(flightStatus?.departureDifferenceInMinutes), 10);
  return {
    trip,
    leg,
    status,
    facts,
    statusColor: status ? setStatusBgColor(status, theme) : theme.colors.Text.TextPrimary,
    delayInMinutes: Number.isNaN(minutes) ? null : minutes,
    /** The first flight of the way out that the airline flies itself. */
    hasZQCarrier: trip.bookedLegCollection[0]?.segments.find((segment) => segment.isOperatedByZq()),
    isBig,
  };
}
