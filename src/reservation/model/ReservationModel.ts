import { recordModel, recordsOf } from '@/core/validation/recordModel';
import type { LegInput } from './LegUIModel';
import { LegUIModel } from './LegUIModel';
import type { FlightStatusBySegment, PassengerRecord, ReservationRecord } from './record';
import { completePassenger, Passenger } from './reservationPassenger';
import type { SegmentInput } from './SegmentUIModel';
import { replacementsOf } from './scheduleChanges';
import { SegmentState } from './vocabulary';

/** Storefront switches that decide which schedule changes a traveller is told of. */
export interface DisruptionSwitches {
  /** Changes that leave no booked flight to compare with. */
  showAffectationOnlySC: boolean;
  /** Departures moved 30 to 59 minutes earlier. */
  showMiddleDisruptions: boolean;
  /** Departures moved up to 29 minutes earlier. */
  showMinorDisruptions: boolean;
}

type ReservationFields = Omit<
  ReservationRecord,
  'bookedLegCollection' | 'oldBookedLegCollection' | 'passengers'
> &
  DisruptionSwitches;

/** A reservation record, an existing model, or a copy of one with other legs. */
export type ReservationInput = Partial<ReservationFields> & {
  bookedLegCollection?: LegInput[];
  oldBookedLegCollection?: LegInput[];
  passengers?: Partial<PassengerRecord>[];
  flightStatus?: FlightStatusBySegment;
};

const RESERVATION_DEFAULTS: ReservationFields = {
  reservationCode: '',
  lastName: '',
  tripType: '',
  typeReservation: '',
  ticketTimeLimit: 0,
  otherAirlineReservationCode: '',
  creationDate: '',
  pnrCreateDate: '',
  salesChannel: '',
  passengerNumbers: '',
  mcStayType: false,
  isAgencyReservation: false,
  isEmployee: false,
  isStandBy: false,
  isDirectSale: false,
  isNewBF: false,
  isMultipleTickets: false,
  isRefunded: false,
  clid: '',
  currency: {},
  paymentsMethods: [],
  transactionId: '',
  lastUpdated: '',
  genericSpecialRequests: [],
  remarks: [],
  showAffectationOnlySC: false,
  showMiddleDisruptions: false,
  showMinorDisruptions: false,
};

/** The booked legs, each flight with what a schedule change has set in its place. */
function withReplacements(legs: LegInput[], changed: readonly LegUIModel[]): LegInput[] {
  const isTouched = legs.some(({ segments }) =>
    recordsOf<SegmentInput>(segments).some(({ segmentStatusCode }) => segmentStatusCode === SegmentState.WK),
  );
  if (!isTouched) return legs;
  const booked = legs.map((leg) => new LegUIModel(leg));
  const replacements = replacementsOf(booked, changed);
  return booked.map((leg) => ({
    ...leg,
    segments: leg.segments.map((segment) => {
      const way = replacements.get(segment);
      const gone = leg.segments.filter((each) => replacements.get(each) === way);
      const bookedCodes = gone.map(({ segmentCode }) => segmentCode);
      // Between its ends another way has stops that nobody booked.
      const replacedBy = way?.map((flight) => ({
        ...flight,
        bookedCodes,
        bookedTimes: {
          departure: (flight === way[0] ? gone[0] : flight)?.departureDateTime ?? '',
          arrival: (flight === way.at(-1) ? gone.at(-1) : flight)?.arrivalDateTime ?? '',
        },
      }));
      return { ...segment, replacedBy };
    }),
  }));
}

/** The fields of a reservation, with its legs and passengers as models. The queries stand in the classes above it. */
export class ReservationModel extends recordModel<ReservationFields>(RESERVATION_DEFAULTS) {
  /** The legs as booked. */
  readonly legCollection: LegUIModel[];
  /** The same list as `legCollection`, under the record's name: a model can be built from a model. */
  readonly bookedLegCollection: LegUIModel[];
  /** The legs as a schedule change set them. */
  readonly oldLegCollection: LegUIModel[];
  /** The same list as `oldLegCollection`, under the record's name. */
  readonly oldBookedLegCollection: LegUIModel[];
  readonly passengers: PassengerRecord[];
  readonly flightStatus: FlightStatusBySegment;
  #passengerModels?: Passenger[];

  /** The trip list tells by the second argument that it builds the model, which makes no difference. */
  constructor(
    record?: ReservationInput | null,
    _isFromTripList = false,
    flightStatus?: FlightStatusBySegment | null,
  ) {
    super(record);
    const statuses = flightStatus ?? record?.flightStatus ?? {};
    this.flightStatus = statuses;
    this.oldLegCollection = recordsOf<LegInput>(record?.oldBookedLegCollection).map(
      (leg) => new LegUIModel(leg),
    );
    const booked = withReplacements(recordsOf<LegInput>(record?.bookedLegCollection), this.oldLegCollection);
    this.legCollection = booked.map(
      (leg) =>
        new LegUIModel(
          { ...leg, lastUpdated: this.lastUpdated || leg.lastUpdated, isCheckinBySegment: this.isStandBy },
          statuses,
        ),
    );
    this.bookedLegCollection = this.legCollection;
    this.oldBookedLegCollection = this.oldLegCollection;
    this.passengers = recordsOf<PassengerRecord>(record?.passengers).map(completePassenger);
  }

  /** The passengers as models, infants among them. Built on the first question: a trip list asks none. */
  get passengers2(): Passenger[] {
    this.#passengerModels ??= this.passengers.map(
      (passenger) =>
        new Passenger(
          passenger,
          this.passengers.find(
            ({ passengerNameNumber }) =>
              passengerNameNumber !== '' && passengerNameNumber === passenger.passengerInfant,
          ),
        ),
    );
    return this.#passengerModels;
  }
}
