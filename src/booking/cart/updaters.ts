import type {
  CartAnswer,
  CartLeg,
  CartPassengerRecord,
  CartSeatRecord,
  SavedPassenger,
  SeatOperation,
} from '../model/cartAnswer';
import type { SearchFare, SearchLeg } from '../model/searchAnswer';

// What the cached cart shows between a change that succeeded and the next answer. The totals stay the old ones:
// only the service knows the new.

type Cached = Partial<CartAnswer> | undefined;

/** A flight of the search, as its record or as its model. */
interface ChosenFlight {
  fares: readonly Pick<SearchFare, 'bookingClass' | 'cabinClass' | 'farebasis' | 'fareFamily' | 'fareId'>[];
  legCollection: readonly SearchLeg[];
}

/** The leg of a flight in the fare with this id; none where the flight has no such fare. */
export function toCartLegs(flight?: ChosenFlight | null, fareId?: number | null): CartLeg[] {
  const fare = flight?.fares.find((each) => each.fareId === fareId);
  const leg = flight?.legCollection[0];
  if (!fare || !leg) return [];
  const { bookingClass, cabinClass, farebasis: fareBasis, fareFamily } = fare;
  const { totalFlightDuration: _inTheAir, segments, ...rest } = leg;
  return [
    {
      ...rest,
      fare: { cabinClass, fareFamily },
      segments: segments.map(({ flightsMiles: _miles, ...segment }) => ({
        ...segment,
        bookingClass,
        fareBasis,
        fareFamily,
      })),
    },
  ];
}

interface Selection {
  fareId: number;
  fareIdRT?: number | null;
  flight: ChosenFlight;
  flightRT?: ChosenFlight | null;
  oldData: Cached;
}

/** The cart with other flights. Seats and extras belonged to the flights before, and go with them. */
export const updateLegCollection = (selection: Selection): Partial<CartAnswer> => ({
  ...selection.oldData,
  legCollection: [
    ...toCartLegs(selection.flight, selection.fareId),
    ...toCartLegs(selection.flightRT, selection.fareIdRT),
  ],
  passengers: selection.oldData?.passengers?.map((passenger) => ({
    ...passenger,
    ancillaries: [],
    seat: [],
  })),
});

const withPassengers = (
  oldData: Cached,
  change: (passenger: CartPassengerRecord) => CartPassengerRecord,
): Partial<CartAnswer> => ({ ...oldData, passengers: oldData?.passengers?.map(change) });

interface Save {
  body: { passengers: readonly SavedPassenger[] };
  oldData: Cached;
}

export const updatePassengers = ({ body, oldData }: Save): Partial<CartAnswer> =>
  withPassengers(oldData, (passenger) => {
    const saved = body.passengers.find(({ passengerIndex }) => passengerIndex === passenger.passengerIndex);
    if (!saved) return passenger;
    const { documentInfo = {}, passengerDetails, passengerInfo } = saved;
    return { ...passenger, documentInfo, passengerDetails, passengerInfo };
  });

interface SeatUpdate {
  body: {
    body: { seatOperations: readonly SeatOperation[] };
    currentSegmentCode: string;
    /** The chosen seat's price. */
    seat?: { currency?: Partial<CartSeatRecord['currency']> };
  };
  oldData: Cached;
}

export const updateSeats = ({ body, oldData }: SeatUpdate): Partial<CartAnswer> =>
  withPassengers(oldData, (passenger) => {
    const { currentSegmentCode: segmentCode, seat } = body;
    const operation = body.body.seatOperations.find(
      (each) => each.passengerIndex === passenger.passengerIndex,
    );
    if (!operation) return passenger;
    const others = (passenger.seat ?? []).filter((held) => held.segmentCode !== segmentCode);
    const chosen: CartSeatRecord = {
      currency: { total: seat?.currency?.total ?? 0, totalTaxes: seat?.currency?.totalTaxes ?? 0 },
      isPassengerDefault: false,
      passengerId: passenger.idPassenger,
      seat: operation.seatCode,
      seatLabel: operation.seatCode,
      segmentCode,
    };
    return { ...passenger, seat: operation.seatCode ? [...others, chosen] : others };
  });
