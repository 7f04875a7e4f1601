/*
 * Describes one leg of a trip to the survey service and then asks whether a survey should open.
 * `offerTripSurvey` looks up the leg, sends its properties and hands the flow to `evalIntercept`,
 * all inside one guard. An unknown leg code does not stop the offer: the trip's own values still
 * go out, with blanks for the leg.
 */
import { dayjs } from '@/core/dates/language';
import { startTelemetry } from '../start';
import { QualtricsFlow } from './flows';
import { evalIntercept } from './intercepts';
import { QualtricsCustomProperties as Property, setQualtricsProperties } from './properties';

interface SurveyedSegment {
  departureAirport: string;
  arrivalAirport: string;
  departureDateTime: string;
  fareFamily: string;
  marketingCarrier: string;
  marketingFlightCode: string;
  operatingCarrier: string;
  operatingFlightCode: string;
}

interface SurveyedLeg {
  legEntity?: string;
  legRegion?: string;
  segments: readonly SurveyedSegment[];
}

/** What the surveys read of a reservation model. */
interface SurveyedTrip {
  reservationCode: string;
  tripType: string;
  typeReservation: string;
  isEmployee: boolean;
  passengers2: readonly unknown[];
  getLegByCode(legCode: string): SurveyedLeg | null | undefined;
}

/**
 * Lists every key even when the leg is missing, since a blank is what replaces the value of a trip
 * surveyed before.
 */
function tripProperties(trip: SurveyedTrip, legCode: string): Record<string, unknown> {
  const leg = trip.getLegByCode(legCode);
  // Fare, carriers and departure come from the first segment alone, while the route spans the leg:
  // AAA-BBB followed by BBB-CCC gives 'AAA-CCC'. The days left are whole days, so 2.9 days count
  // as 2, and a departure two days ago gives -2.
  const first = leg?.segments[0];
  const last = leg?.segments.at(-1);
  return {
    [Property.RESERVATION_CODE]: trip.reservationCode,
    [Property.TRIP_TYPE]: trip.tripType,
    [Property.TYPE_RESERVATION]: trip.typeReservation,
    [Property.IS_EMPLOYEE]: trip.isEmployee,
    [Property.PAX_TOTAL]: trip.passengers2.length,
    [Property.LEG_ENTITY]: leg?.legEntity,
    [Property.LEG_REGION]: leg?.legRegion,
    [Property.ROUTE]: first && last ? `${first.departureAirport}-${last.arrivalAirport}` : '',
    [Property.BRANDED_FARE]: first?.fareFamily,
    [Property.DEPARTURE_DATETIME]: first?.departureDateTime,
    [Property.TIME_LEFT_UNTIL_FLIGHT]: first ? dayjs(first.departureDateTime).diff(undefined, 'day') : '',
    [Property.MARKETING_CARRIER]: first?.marketingCarrier,
    [Property.MARKETING_FLIGHT_CODE]: first?.marketingFlightCode,
    [Property.OPERATING_CARRIER]: first?.operatingCarrier,
    [Property.OPERATING_FLIGHT_CODE]: first?.operatingFlightCode,
  };
}

interface Surveyed {
  currentFlight: SurveyedTrip;
  legCode: string;
}

/** Offers the survey of a step that a traveller has done for a leg of a trip. */
export const offerTripSurvey = (flow: string, { currentFlight, legCode }: Surveyed): Promise<void> =>
  startTelemetry('trip survey', () => {
    // Must come before the intercept is evaluated, or the survey would open with the values of the
    // previous trip.
    setQualtricsProperties(tripProperties(currentFlight, legCode));
    // Returned so that the caller's promise lasts until the survey has been dealt with.
    return evalIntercept(flow);
  });

/** Offers a survey to who goes on to choose a seat or to add bags on a leg. */
export const reravoZozQualtric = (surveyed: Surveyed): Promise<void> =>
  offerTripSurvey(QualtricsFlow.ALWAYS_ON, surveyed);
