import { recordModel } from '@/core/validation/recordModel';
import { flightNumberOf } from '../../model/LegUIModel';
import type { FlightStatusEntry } from '../../model/record';

/** A flight as the flight-status service knows it. Times are texts with the offset of their airport. */
export interface FlightStatusFields
  extends Required<
    Pick<
      FlightStatusEntry,
      | 'arrivalAirport'
      | 'departureAirport'
      | 'estimatedArrivalTime'
      | 'estimatedDepartureTime'
      | 'operatingCarrier'
      | 'operatingFlightCode'
      | 'segmentCode'
      | 'status'
    >
  > {
  /** Minutes to boarding; negative once it is over. */
  remainingTimeToBoard?: number;
  /** Where the flight was found. */
  flow?: string;
}

const DEFAULTS: FlightStatusFields = {
  arrivalAirport: '',
  departureAirport: '',
  estimatedArrivalTime: '',
  estimatedDepartureTime: '',
  operatingCarrier: '',
  operatingFlightCode: '',
  segmentCode: '',
  status: '',
};

/** One flight of the flight status, with the texts that its analytics events are made of. */
export class FlightTrackerUIModel extends recordModel<FlightStatusFields>(DEFAULTS) {
  /** "ZQ 47" */
  getFlightNumber(): string {
    return `${this.operatingCarrier} ${flightNumberOf(this.operatingFlightCode)}`.trim();
  }

  getMarketOd(): string {
    return this.departureAirport + this.arrivalAirport;
  }

  /** The same whichever way the route is flown. */
  getMarketNdod(): string {
    return [this.departureAirport, this.arrivalAirport].sort().join('');
  }

  getMarketSegment(): string {
    return this.getMarketOd();
  }
}
