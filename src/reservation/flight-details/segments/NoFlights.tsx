import { TextBase } from '@/design-system/components/text/TextBase';

/** Stands in for the flights of a leg that is not there, such as one that has just been taken out of the trip. */
export const NoFlights = () => (
  <TextBase copyID="TH_FLIGHT_DETAILS_NOT_FOUND" fontColor="TextSeconday" align="center" />
);
