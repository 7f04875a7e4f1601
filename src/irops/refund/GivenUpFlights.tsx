import { dateWithin } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { unusedWays } from './tickets';

/** Above the button of a refund: a ticket is given back whole, also where only one of its flights was canceled. */
export function GivenUpFlights() {
  const now = useMinute();
  const ways = unusedWays(now, useFlightDetail().currentFlight);
  const flights = ways.map(({ departure, route }) => `${route} (${dateWithin(departure)})`);
  return (
    flights.length > 0 && (
      <TextBase
        copyID="IROPS_REFUNDS_GIVEN_UP"
        copyIDOptions={{ count: flights.length, flights: flights.join(' · ') }}
        textType="callout1"
        align="center"
      />
    )
  );
}
