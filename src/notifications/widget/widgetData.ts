import { BASEURL, ConfigManager } from '@/core/config/urls';
import { DEEP_LINKS } from '@/core/navigation/deepLinks';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import { NativeGlobalWidgetStyle } from './widgetStyle';

/** A flight as it is scheduled now; what the day brings the widget asks by itself. */
const segmentOf = (segment: SegmentUIModel) => ({
  id: '',
  segmentCode: segment.segmentCode,
  departureAirport: segment.departureAirport,
  departureAirportTimeZoneId: segment.departureAirportTimeZoneId,
  departureDateTime: (segment.replacedBy?.[0] ?? segment).departureDateTime,
  arrivalAirport: segment.arrivalAirport,
  arrivalAirportTimeZoneId: segment.arrivalAirportTimeZoneId,
  arrivalCity: segment.arrivalAirport,
  arrivalDateTime: (segment.replacedBy?.[0] ?? segment).arrivalDateTime,
  fareFamily: segment.fareFamily,
  // The widget works it out from the times.
  flightDuration: 0,
  marketingCarrier: segment.marketingCarrier,
  marketingFlightCode: segment.marketingFlightCode,
  operatingCarrier: segment.operatingCarrier,
  operatingFlightCode: segment.operatingFlightCode,
});

/** What the home screen's flight widget is told of a trip; it asks for the live status by itself. */
const payloadOf = (trip: FlightDetail) => ({
  deepLinkReservation: `${DEEP_LINKS.TRIP_DETAIL}${trip.reservationCode}/${trip.lastName}`,
  reservation: {
    lastNameReservation: trip.lastName,
    legCollection: trip.bookedLegCollection.map((leg) => ({
      legCode: leg.legCode,
      segments: leg.getFlights().map(segmentOf),
      windowLegStatus: leg.windowLegStatus,
    })),
    passenger: trip.passengers2.map((passenger) => ({
      id: passenger.id,
      // The seat of a refunded ticket is free for others.
      seat: (passenger.isRefunded() ? [] : passenger.seats).map(
        ({ id, passengerId, seatCode, segmentCode }) => ({
          id,
          passengerId,
          seatCode,
          // Kept under the booked code.
          segmentCode: trip.getFlightInPlaceOf(segmentCode)?.segmentCode ?? segmentCode,
        }),
      ),
    })),
    reservationCode: trip.reservationCode,
    transactionId: trip.transactionId,
    tripType: trip.tripType,
  },
  style: NativeGlobalWidgetStyle(),
  url: `${ConfigManager.getURL(BASEURL.CHECKIN)}rc/flightstatus/v1/flightstats`,
});

/** The payload of the first trip; null without one that can be told. */
function TrackFlight([trip]: readonly FlightDetail[]) {
  try {
    return trip ? payloadOf(trip) : null;
  } catch {
    return null;
  }
}

export const WidgetManagerModels = {
  TrackFlight,
  UpdateFlight: (trip?: FlightDetail | null) => TrackFlight(trip ? [trip] : []),
};
