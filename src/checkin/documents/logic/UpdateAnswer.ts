import { recordsOf } from '@/core/validation/recordModel';

interface PassengerAnswer {
  passengerNameNumber: string;
  lastName: string;
  /** The codes of the fields that the airline took, and of those that it refused. */
  fieldsUpdate: string[];
  fieldsFailed: string[];
}

interface LegAnswer {
  legCode: string;
  segments?: { segmentCode: string }[];
}

export interface UpdateAnswer {
  reservationCode?: string;
  bookedLegCollection?: LegAnswer[];
  passengers?: { [Field in keyof PassengerAnswer]?: PassengerAnswer[Field] | null }[];
  /** Added by the app. */
  statusCode?: number | null;
}

class Passenger implements PassengerAnswer {
  readonly passengerNameNumber: string;
  readonly lastName: string;
  readonly fieldsUpdate: string[];
  readonly fieldsFailed: string[];

  constructor(record: NonNullable<UpdateAnswer['passengers']>[number]) {
    this.passengerNameNumber = record.passengerNameNumber ?? '';
    this.lastName = record.lastName ?? '';
    this.fieldsUpdate = record.fieldsUpdate ?? [];
    this.fieldsFailed = record.fieldsFailed ?? [];
  }

  /** As the answer spells it. */
  getLastName(): string {
    return this.lastName;
  }
}

/** What the airline has made of an update of documents. */
export class UpdateDocuments {
  readonly bookedLegCollection: LegAnswer[];
  readonly passengers: Passenger[];
  readonly reservationCode: string;
  readonly statusCode: number | null;

  constructor(answer: UpdateAnswer = {}) {
    this.bookedLegCollection = recordsOf<LegAnswer>(answer.bookedLegCollection);
    this.passengers = (answer.passengers ?? []).map((passenger) => new Passenger(passenger));
    this.reservationCode = answer.reservationCode ?? '';
    this.statusCode = answer.statusCode ?? null;
  }

  /** Whose documents were updated. */
  // Kept, though nothing uses it yet.
  getReservationCode(): string {
    return this.reservationCode;
  }

  /** With the reservation's code, what the reservation is looked up by. */
  // Kept, though nothing uses it yet.
  getLastNameFromFirstPax(): string | undefined {
    return this.passengers[0]?.getLastName();
  }

  getAllFieldsFailedUpdate(): Record<string, string[]> {
    const refused = this.passengers.filter(({ fieldsFailed }) => fieldsFailed.length > 0);
    return Object.fromEntries(refused.map((each) => [each.passengerNameNumber, each.fieldsFailed]));
  }

  /** The codes of the passenger's fields that the airline took. */
  // Kept, though nothing uses it yet.
  getupdatedDocumentsByPax(nameNumber: string): string[] {
    return this.passengers.find((each) => each.passengerNameNumber === nameNumber)?.fieldsUpdate ?? [];
  }

  noFailedField(): boolean {
    return this.passengers.every(({ fieldsFailed }) => fieldsFailed.length === 0);
  }

  /** The airline took somebody's loyalty number. */
  // Kept, though nothing uses it yet.
  isUpdateSomeFNN(): boolean {
    return this.passengers.some(({ fieldsUpdate }) => fieldsUpdate.includes('FREQUENT_FLYER_NUMBER'));
  }

  /**
   * The airline has judged some field, whether it took or refused it.
   *
   * @deprecated `noFailedField` tells whether it took all.
   */
  // Kept, though nothing uses it yet.
  someValidResponse(): boolean {
    return this.passengers.some(
      ({ fieldsFailed, fieldsUpdate }) => fieldsUpdate.length + fieldsFailed.length > 0,
    );
  }

  /**
   * Everybody in the answer, also those whose fields were all refused.
   *
   * @deprecated `getupdatedDocumentsByPax` tells whose were taken.
   */
  // Kept, though nothing uses it yet.
  getUpdatedPassengerNameNumbers(): string[] {
    return this.passengers.map(({ passengerNameNumber }) => passengerNameNumber);
  }

  /** A row for each passenger on each flight, as the reports on the check-in funnel want them. */
  getFunnelCKIMetricData() {
    return this.bookedLegCollection.flatMap(({ legCode, segments = [] }) =>
      segments.flatMap(({ segmentCode }) =>
        this.passengers.map(({ passengerNameNumber }) => ({ legCode, passengerNameNumber, segmentCode })),
      ),
    );
  }
}
