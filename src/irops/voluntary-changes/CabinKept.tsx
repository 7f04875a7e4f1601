/*
 * Tells the traveller which of the affected flights are booked in the front cabin, and renders
 * nothing when that would not set one flight apart from another. The trip and the exchange in
 * progress give the affected legs, those are flattened into segments, and the segments whose fare
 * family counts as Summit become route labels in one notice.
 */
import styled from 'styled-components/native';
import { useMinute } from '@/core/dates/useMinute';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { routeLabel } from '@/core/text/signs';
import { Alert } from '@/design-system/components/alerts/Alert';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import { affectedLegsOf } from '../exchange/affectedLegs';

const isInSummit = (flight: SegmentUIModel): boolean => fareFamilyFacts(flight.getFareFamily()).isSummit;

/** Names the flights whose upgrade comes along, beside a fare that does not say so. */
export function CabinKept({ fareFamily = '' }: { fareFamily?: string }) {
  const now = useMinute();
  const { currentFlight } = useFlightDetail();
  const { currentIropsPnr } = useReservationFlow();
  const flights = affectedLegsOf(now, currentFlight, currentIropsPnr).flatMap(({ segments }) => segments);
  // With three segments of which one is Summit, that one route is named. With none or with all
  // three, or beside a Summit fare, nothing is rendered.
  const upgraded = flights.filter(isInSummit);
  // Where all are in the front cabin, the fares are those of that cabin.
  if (upgraded.length === 0 || upgraded.length === flights.length || fareFamilyFacts(fareFamily).isSummit)
    return null;
  const names = upgraded.map(({ arrivalAirport, departureAirport }) =>
    routeLabel(departureAirport, arrivalAirport),
  );
  return (
    <Note>
      <Alert
        alertType="completed"
        copyID="IROPS_FARE_OPTIONS_UPGRADE_KEPT"
        copyIDOptions={{ flights: names.join(', ') }}
        textType="callout1"
      />
    </Note>
  );
}

const Note = styled.View`
  padding-top: 8px;
`;
