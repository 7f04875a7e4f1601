import { recordModel } from '@/core/validation/recordModel';
import { flightNumberOf } from '../../model/LegUIModel';

/** When a flight left or reached its gate; empty texts until it has. */
interface GateEvent {
  accuracy: string;
  dateTimeLocal: string;
  dateTimeUtc: string;
  sourceType: string;
}

/** The flight that brings the aircraft in. */
interface PreviousFlight {
  operatingCarrier?: string;
  operatingFlightCode?: string;
  scheduledArrival?: { local?: string; utc?: string };
}

const DEFAULTS = {
  aircraftType: '',
  arrivalAirport: '',
  arrivalGate: '',
  arrivalTerminal: '',
  /** "N/A" and "GATE" mean that none is known yet. */
  boardingGate: '',
  boardingTerminal: '',
  boardingTime: '',
  departureAirport: '',
  /** Positive is late. */
  departureDifferenceInMinutes: 0,
  estimatedArrivalTime: '',
  estimatedDepartureTime: '',
  flightDurationInMinutes: 0,
  marketingCarrier: '',
  marketingFlightCode: '',
  operatingCarrier: '',
  operatingFlightCode: '',
  originalArrivalTime: '',
  originalDepartureTime: '',
  segmentCode: '',
  /** A `FLIGHT_STATUS` value. */
  status: '',
  tailNumber: '',
  totalFlightTimeInMinutes: 0,
};

/** A flight as the flight-status service knows it. Times are texts with the offset of their airport. */
export type FlightStatusFields = typeof DEFAULTS & {
  aircraftPreviousFlightLeg?: PreviousFlight | null;
  arrivalDifferenceInMinutes?: number;
  inGate?: GateEvent;
  outGate?: GateEvent;
  /** Minutes to boarding; negative once it is over. */
  remainingTimeToBoard?: number;
  /** When the answer came, by the phone's clock. */
  lastUpdated?: string;
  /** Where the flight was found. */
  flow?: string;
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
}
