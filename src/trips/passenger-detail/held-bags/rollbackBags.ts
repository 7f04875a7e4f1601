/*
 * Builds and sends the request that gives back a reservation's unpaid extras. The transformer
 * turns a FlightDetail into the body plus the few values that the path, headers and event need,
 * and the service sends only the body. The helper at the end is separate from this: it selects
 * held seats and sends nothing.
 */
import { BASEURL } from '@/core/config/urls';
import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aSuccess } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { ExtraRecord } from '@/reservation/model/record';
import { isHeld, isOnSegments, Passenger } from '@/reservation/model/reservationPassenger';
import { toSegmentRecord } from '@/reservation/model/sentLegs';

/** Carrier and number at the end of a segment's code: "_0047". */
const FLIGHT_NUMBER_LENGTH = 5;

/**
 * The leg's code is its first segment's code without the last five characters, so an ending such
 * as "_0047" is cut off. A leg without segments gets ''. The fields of toSegmentRecord are spread
 * last and win over those of the same name.
 */
const legOf = (leg: LegUIModel) => ({
  legCode: (leg.getFirstSegment()?.segmentCode ?? '').slice(0, -FLIGHT_NUMBER_LENGTH),
  segments: leg.segments.map((segment) => ({
    departureDate: segment.departureDateTime,
    origin: segment.departureAirport,
    destination: segment.arrivalAirport,
    ...toSegmentRecord(segment),
  })),
});

/**
 * A quantity of 0 is what asks for the extra to be given back. An empty id falls back to the code.
 * If several legs match the extra, the last one counts; if none does, legCode is ''.
 */
const heldExtra = (extra: ExtraRecord, legs: readonly LegUIModel[]) => ({
  ancillary: { ...extra, id: extra.id || extra.code, rficSubcode: extra.code },
  legCode: legs.findLast((leg) => isOnSegments(extra, leg.getAllSegmentCodesArray()))?.legCode ?? '',
  quantity: 0,
  segmentCode: extra.segmentCode,
});

/**
 * Travellers without held extras are listed too, with an empty list. The last name, code and
 * transaction id stand beside the body because the service reads them from there.
 */
export const rollbackTransformer = {
  /** The reservation with every held extra, of each of which it asks for none. */
  toApiModel: ({ lastName, legCollection, passengers2, reservationCode, transactionId }: FlightDetail) => ({
    body: {
      legs: legCollection.map(legOf),
      reservationCode,
      travelerInfo: passengers2.map((passenger) => ({
        ancillaries: passenger.ancillaries.filter(isHeld).map((extra) => heldExtra(extra, legCollection)),
        dateOfBirth: passenger.passengerInfo.dateOfBirth,
        firstName: passenger.getFirstName(),
        lastName: passenger.passengerDetails.lastName,
        nameNumber: passenger.passengerNameNumber,
        ticketNumber: passenger.ticketInfo.eticket,
        type: passenger.passengerInfo.type,
      })),
    },
    lastName,
    reservationCode,
    transactionId,
  }),
};

/** Gives back every extra that a reservation holds and nobody has paid. */
export const rollbackBags = service<
  ReturnType<typeof rollbackTransformer.toApiModel>,
  { data?: unknown },
  unknown
>({
  name: 'getRollbackBags',
  family: BASEURL.ANCILLARIES,
  method: 'PUT',
  // The code is encoded so that no character in it can change the path.
  path: ({ reservationCode }) => `ac/ancillaries/v2/${encodeURIComponent(reservationCode)}`,
  headers: ({ reservationCode, transactionId }) => ({
    ...commonHeaders(),
    flow: 'myb',
    reservationCode,
    store: 'mx',
    'x-transactionId': transactionId,
  }),
  // The outer values serve the path, headers and event; they are not sent as a body.
  body: ({ body }) => body,
  expects: aSuccess,
  answer: ({ data }) => data,
  event: {
    recorder: 'tripHub',
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
  },
});

/** The passengers whose seats are held and not paid, with those seats alone; a flown seat is past all that. */
// Kept, though nothing uses it yet.
export const getPassengersWithSeatsOnHold = (reservation: FlightDetail): Passenger[] =>
  reservation.passengers2.flatMap((passenger) => {
    const { coupons } = passenger.ticketInfo;
    // Segments already flown, known by their USED coupons.
    const flown = coupons
      .filter(({ couponStatus }) => couponStatus === 'USED')
      .map((coupon) => coupon.segmentCode);
    // With a USED coupon for segment A and an open one for B, held seats on both leave only the
    // one on B.
    const seats = passenger.seats.filter((seat) => isHeld(seat) && !flown.includes(seat.segmentCode));
    // A passenger without coupons is left out even with held seats. The others come back as new
    // Passenger objects, so the reservation keeps its full seat lists.
    return coupons.length > 0 && seats.length > 0 ? [new Passenger({ ...passenger, seats })] : [];
  });
