/*
 * Records a press on the filter as one telemetry event, with the listed flights reduced to a JSON
 * text. A single flight becomes its fare family and its segments by code; a trip becomes one entry
 * for each leg, without the fare family. Flags are sent as text, and a transaction that is missing
 * or empty as a dash.
 */
import { recordReplayedEvent } from '@/telemetry/monitoring';
import { getIropsType } from '@/telemetry/requests/attributes';
import { CustomEvents, CustomEventsTypes } from '@/telemetry/screens/customEvents';
import type { FlightOption } from './alternativeFlights';

interface FilterSortEvent {
  /** As they were listed at the press. */
  flights: readonly (FlightOption | { legs: readonly FlightOption[] })[];
  isCommercial?: boolean;
  isDelayed: boolean;
  isCanceled: boolean;
  lastName: string;
  reservationCode: string;
  screen: 'Filter&Sort' | 'Modal';
  section: 'Sort' | 'Apply' | 'Reset';
  transactionId?: string;
}

/**
 * Segments are keyed by their code, so of two with the same code in one leg only the last would
 * stay.
 */
const itineraryOf = ({ leg }: FlightOption) => ({
  itineraryOptions: [
    {
      segmentCodes: Object.fromEntries(
        leg.segments.map(({ bookingClass, farebasis, segmentCode }) => [
          segmentCode,
          { classOfService: bookingClass, fareBasis: farebasis },
        ]),
      ),
    },
  ],
});

/** A flight that can't be summed up costs the event its list, and nothing else. */
function summaryOf(flights: FilterSortEvent['flights']): string {
  try {
    return JSON.stringify(
      flights.flatMap((flight) =>
        'legs' in flight
          ? flight.legs.map(itineraryOf)
          : { fareFamily: flight.leg.fareFamily, ...itineraryOf(flight) },
      ),
    );
  } catch {
    // Still valid JSON, so the field can be parsed like that of any other event.
    return '[]';
  }
}

/** Which part of the filter a traveller has used, and on what. */
export const filterSortEvents = (event: FilterSortEvent): Promise<void> =>
  recordReplayedEvent(CustomEvents.FILTER_SORT_EVENTS, CustomEventsTypes.FILTER_SORT, (fullstoryUrl) => ({
    flights: summaryOf(event.flights),
    fullstoryUrl,
    iropsType: getIropsType(event.isCommercial),
    isCanceled: String(event.isCanceled),
    isDelayed: String(event.isDelayed),
    lastName: event.lastName,
    reservationCode: event.reservationCode,
    screen: event.screen,
    section: event.section,
    transactionId: event.transactionId || '-',
  }));
