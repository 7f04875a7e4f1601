import { fill, recordModel, recordsOf } from '@/core/validation/recordModel';

interface StandBySegment {
  segmentCode: string;
  onStandByList: boolean;
}

export interface StandByPassengerListRecord {
  passengers?: { passengerNameNumber?: string; standBySegments?: StandBySegment[] }[];
  lastUpdated?: string;
}

export class StandbyPassenger extends recordModel({
  passengerNameNumber: '',
  standBySegments: [] as StandBySegment[],
}) {
  constructor(record?: unknown) {
    super(record);
    this.standBySegments = recordsOf(this.standBySegments);
  }

  /** Whether the passenger waits for a seat on the flight; nothing when the answer does not name it. */
  // Kept, though nothing uses it yet.
  isOnStandBySegment(segmentCode: string): boolean | undefined {
    return this.standBySegments.find((segment) => segment.segmentCode === segmentCode)?.onStandByList;
  }
}

/** On which flights the passengers of a reservation wait for a seat. */
export class StandByPassengerList {
  readonly passengers: StandbyPassenger[];
  readonly lastUpdated: string;

  constructor(record?: StandByPassengerListRecord | null) {
    this.passengers = recordsOf(record?.passengers).map((passenger) => new StandbyPassenger(passenger));
    this.lastUpdated = record?.lastUpdated ?? '';
  }

  getSegmentsWithCKIByPax(nameNumber: string): string[] {
    const passenger = this.passengers.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);
    return passenger?.standBySegments.flatMap((each) => (each.onStandByList ? each.segmentCode : [])) ?? [];
  }
}

interface Name {
  firstName: string;
  lastName: string;
}

interface ListedPassenger extends Name {
  seat: string;
  newPosition: number;
}

interface ListedCabin {
  cabin: string;
  authorized: number | string;
  available: number | string;
}

/** The standby list of a flight, and its upgrade list. */
export interface FlightListRecord {
  cabinInfoList?: ListedCabin[];
  passengers?: Partial<ListedPassenger>[];
  warnings?: { errorMessage?: string }[];
  lastUpdated?: string;
}

interface StandbyRow extends Name {
  /** The row is of the traveller's own reservation. */
  isStandbyComplete: boolean;
  seatNumber: string;
  standbyAssigned: boolean;
}

const NOBODY: ListedPassenger = { firstName: '', lastName: '', seat: '', newPosition: 0 };

const isSame = (one: string, other: string): boolean =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

/** Everybody who waits for a seat on a flight. */
export class StandbyList {
  readonly cabinInfoList: ListedCabin[];
  readonly warnings: { errorMessage?: string }[];
  readonly passengers: ListedPassenger[];
  readonly passengersReservation: readonly Name[];

  constructor(record?: (FlightListRecord & { passengersReservation?: readonly Name[] }) | null) {
    this.cabinInfoList = recordsOf(record?.cabinInfoList);
    this.warnings = recordsOf(record?.warnings);
    this.passengers = recordsOf(record?.passengers).map((passenger) => fill({}, NOBODY, passenger));
    this.passengersReservation = record?.passengersReservation ?? [];
  }

  /** In the order of the list; of strangers only the start of their names. */
  getPassengers(): StandbyRow[] {
    return [...this.passengers]
      .sort((one, other) => one.newPosition - other.newPosition)
      .map(({ firstName, lastName, seat }) => {
        const isOwn = this.passengersReservation.some(
          (own) => isSame(own.firstName, firstName) && isSame(own.lastName, lastName),
        );
        return {
          firstName: isOwn ? firstName : firstName.slice(0, 1).toUpperCase(),
          isStandbyComplete: isOwn,
          lastName: isOwn ? lastName : lastName.slice(0, 3).toUpperCase(),
          seatNumber: seat || 'NA',
          standbyAssigned: seat !== '',
        };
      });
  }

  getPassengersStandbyAssigned(): StandbyRow[] {
    return this.getPassengers().filter(({ standbyAssigned }) => standbyAssigned);
  }

  getPassengersStandbyNotAssigned(): StandbyRow[] {
    return this.getPassengers().filter(({ standbyAssigned }) => !standbyAssigned);
  }

  private seats(count: 'authorized' | 'available'): number {
    const seats = this.cabinInfoList.find(({ cabin }) => cabin === 'Y')?.[count] ?? 0;
    return typeof seats === 'number' ? seats : Number.parseInt(seats, 10);
  }

  /** How many seats of the main cabin may be given away. */
  getSeatsAuthorized(): number {
    return this.seats('authorized');
  }

  /** How many seats of the main cabin are still free. */
  getSeatsAvailable(): number {
    return this.seats('available');
  }

  /** How many seats of the main cabin are taken. */
  // Kept, though nothing uses it yet.
  getSeatsAssigned(): number {
    return this.getSeatsAuthorized() - this.getSeatsAvailable();
  }

  isNoneListed(): boolean {
    return String(this.warnings[0]?.errorMessage).includes('NONE LISTED') || this.passengers.length === 0;
  }
}
