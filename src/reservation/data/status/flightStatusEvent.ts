/*
 * Turns a flight and what somebody did with it into analytics parameters, and starts the event
 * with them. The event's name decides whether status details go along, and the caller's own
 * parameters have the last word.
 */
import type { EventParameters } from '@/platform/vendors';
import {
  formatBoardingTime,
  formatDateMetrics,
  formatRTimeToBoard,
  getDTD,
} from '@/telemetry/analytics/dates';
import { startEvent } from '@/telemetry/analytics/send';
import type { SubFunnel } from '@/telemetry/analytics/vocabulary';
import { DefaultValues, Events, Funnels } from '@/telemetry/analytics/vocabulary';
import type { FlightStatusFields } from './FlightTrackerUIModel';
import { FlightTrackerUIModel } from './FlightTrackerUIModel';

interface FlightStatusEvent {
  /**
   * Either a finished model or plain fields, of which some may be absent.
   */
  flightStatus: FlightTrackerUIModel | Partial<FlightStatusFields>;
  event: string;
  subFunnelName: SubFunnel;
  /** These replace what the flight says by itself. */
  customParams?: EventParameters;
}

/**
 * Leaves out the status and the time to boarding for `TRACK_FLIGHT`; spreading the resulting
 * `false` adds no keys.
 */
export function flightStatusParameters({
  customParams,
  event,
  flightStatus,
  subFunnelName,
}: FlightStatusEvent): EventParameters {
  // Plain fields are wrapped because the flight number and the markets come from methods of the
  // model.
  const flight =
    flightStatus instanceof FlightTrackerUIModel ? flightStatus : new FlightTrackerUIModel(flightStatus);
  const { estimatedArrivalTime, estimatedDepartureTime } = flight;
  // Order matters: `customParams` is spread last, so a region given there replaces the default.
  // For MEX to CUN, `market_od` is "MEXCUN" and the sorted `market_ndod` "CUNMEX".
  return {
    boarding_time: formatBoardingTime(estimatedDepartureTime),
    destination: flight.arrivalAirport,
    dtd: getDTD(estimatedDepartureTime),
    flight_number: flight.getFlightNumber(),
    funnel_name: Funnels.FST,
    market_ndod: flight.getMarketNdod(),
    market_od: flight.getMarketOd(),
    market_segment: flight.getMarketOd(),
    op_carrier: flight.operatingCarrier,
    origin: flight.departureAirport,
    outbound_arrival_date: formatDateMetrics(estimatedArrivalTime),
    outbound_departure_date: formatDateMetrics(estimatedDepartureTime),
    region: DefaultValues.NA,
    zone: DefaultValues.NA,
    sub_funnel_name: subFunnelName,
    ...(event !== Events.TRACK_FLIGHT && {
      flight_status: flight.status,
      rtime_to_board: formatRTimeToBoard(flight.remainingTimeToBoard),
    }),
    ...customParams,
  };
}

/** Tells analytics what somebody did with a flight whose status they saw. */
export const flightStatusEvent = (event: FlightStatusEvent): Promise<void> =>
  startEvent(event.event, () => flightStatusParameters(event));
