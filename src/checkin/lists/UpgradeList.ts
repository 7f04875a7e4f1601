import type { FlightListRecord } from '../models/StandbyList';
import { StandbyList } from '../models/StandbyList';

interface UpgradeRow {
  firstName: string;
  /** The row is of the traveller's own reservation. */
  isUpgradeComplete: boolean;
  lastName: string;
  seatNumber: string;
  upgradeAssigned: boolean;
}

type Own = readonly { firstName: string; lastName: string }[];

/** Everybody who waits for a seat in the front cabin of a flight; ordered and masked as the standby list is. */
export class UpgradeList {
  readonly cabinInfoList: StandbyList['cabinInfoList'];
  readonly warnings: StandbyList['warnings'];
  readonly passengers: StandbyList['passengers'];
  readonly passengersReservation: Own;

  constructor(record?: (FlightListRecord & { passengersReservation?: Own }) | null) {
    const read = new StandbyList(record);
    this.cabinInfoList = read.cabinInfoList;
    this.warnings = read.warnings;
    this.passengers = read.passengers;
    this.passengersReservation = read.passengersReservation;
  }

  getPassengersUpgrade(): UpgradeRow[] {
    return new StandbyList(this).getPassengers().map((row) => ({
      firstName: row.firstName,
      isUpgradeComplete: row.isStandbyComplete,
      lastName: row.lastName,
      seatNumber: row.seatNumber,
      upgradeAssigned: row.standbyAssigned,
    }));
  }

  /** Those on the list who have got a seat in the front cabin. */
  // Kept, though nothing uses it yet.
  getPassengersUpgradeAssigned(): UpgradeRow[] {
    return this.getPassengersUpgrade().filter(({ upgradeAssigned }) => upgradeAssigned);
  }

  /** Those on the list who still wait for a seat in the front cabin. */
  // Kept, though nothing uses it yet.
  getPassengersUpgradeNotAssigned(): UpgradeRow[] {
    return this.getPassengersUpgrade().filter(({ upgradeAssigned }) => !upgradeAssigned);
  }

  private seats(count: 'authorized' | 'available'): number {
    const seats = this.cabinInfoList.find(({ cabin }) => cabin === 'J')?.[count] ?? 0;
    return typeof seats === 'number' ? seats : Number.parseInt(seats, 10);
  }

  /** How many seats of the front cabin are taken. */
  // Kept, though nothing uses it yet.
  getSeatsAssigned(): number {
    return this.getSeatsAuthorized() - this.getSeatsAvailable();
  }

  /** How many seats of the front cabin may be given away. */
  getSeatsAuthorized(): number {
    return this.seats('authorized');
  }

  /** How many seats of the front cabin are still free. */
  getSeatsAvailable(): number {
    return this.seats('available');
  }

  isNoneListed(): boolean {
    return new StandbyList(this).isNoneListed();
  }
}
