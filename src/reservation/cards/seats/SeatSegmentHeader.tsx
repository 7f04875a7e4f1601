/*
 * Renders the headline of a leg from its two cities, the departure city as origin and the arrival
 * city as destination.
 */
import { TextBase } from '@/design-system/components/text/TextBase';

/** Stands above the flights of a leg. */
export const SeatSegmentHeader = ({
  cityArrival,
  cityDeparture,
}: {
  cityArrival: string;
  cityDeparture: string;
}) => (
  <TextBase
    copyID="TH_RERAVOZOZ_TRIP_TO"
    copyIDOptions={{ origin: cityDeparture, destination: cityArrival }}
    textType="headline"
  />
);
