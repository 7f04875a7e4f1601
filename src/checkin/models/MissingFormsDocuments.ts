import { recordModel, recordsOf } from '@/core/validation/recordModel';
import { MISSING_DOCS } from './missingDocs';

/** A form on a web page that the destination asks for. */
interface RequiredForm {
  name?: string;
  bookingLink?: string;
}

interface FormsSegment {
  segmentCode?: string;
  /** The reasons, 1 to 12, for which somebody from the United States may stay in Havana. */
  documentation?: { code: number }[];
  smartvel?: { documentsRequired?: RequiredForm[] } | null;
}

interface FormsLeg {
  legCode?: string;
  necessaryDocumentationByLeg?: boolean;
  segments?: FormsSegment[];
}

interface FormsPassenger {
  passengerNameNumber: string;
  firstName: string;
  lastName: string;
  type: string;
  gender: string;
  passengerInfant: string;
  documents: FormsLeg[];
}

export interface MissingFormsRecord {
  reservationCode?: string;
  passengers?: Partial<FormsPassenger>[];
}

export class PassengersMissingForms extends recordModel<FormsPassenger>({
  passengerNameNumber: '',
  firstName: '',
  lastName: '',
  type: '',
  gender: '',
  passengerInfant: '',
  documents: [],
}) {}

/** The forms that the destinations of a trip ask of each passenger. */
export class MissingFormsDocuments {
  passengers: PassengersMissingForms[] = [];
  reservationCode = '';

  constructor(record?: MissingFormsRecord | null) {
    this.updateFormDocuments(record ?? {});
  }

  /** Takes in another answer; of a passenger who is held already, what was held stays. */
  updateFormDocuments({ passengers = [], reservationCode = '' }: MissingFormsRecord): void {
    if (reservationCode && reservationCode !== this.reservationCode) {
      this.reservationCode = reservationCode;
      this.passengers = [];
    }
    const answered = recordsOf(passengers).map((passenger) => new PassengersMissingForms(passenger));
    if (answered.length === 0) return;
    this.passengers = answered.map((each) => this.getPassengerByNameNumber(each.passengerNameNumber) ?? each);
  }

  getPassengerByNameNumber(nameNumber: string): PassengersMissingForms | undefined {
    return this.passengers.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);
  }

  /** Null for a passenger who is not in the answer. */
  getMissingDocumentsByPax(nameNumber: string, legCode: string): FormsLeg | null | undefined {
    const passenger = this.getPassengerByNameNumber(nameNumber);
    return passenger ? recordsOf<FormsLeg>(passenger.documents).find((leg) => leg.legCode === legCode) : null;
  }

  getMissingFormsDocumentsAndSegments(nameNumber: string, legCode: string, segmentCode?: string) {
    const document = this.getMissingDocumentsByPax(nameNumber, legCode) ?? null;
    const segments = recordsOf<FormsSegment>(document?.segments);
    return { document, docSegment: segments.find((each) => each.segmentCode === segmentCode) ?? null };
  }

  getMissingFormsDocumentsByPax(
    nameNumber: string,
    legCode: string,
    segmentCode?: string,
  ): { code: number }[] {
    const { docSegment } = this.getMissingFormsDocumentsAndSegments(nameNumber, legCode, segmentCode);
    return recordsOf(docSegment?.documentation);
  }

  isUSPerson(nameNumber: string, legCode: string, segmentCode?: string): boolean {
    return (
      Boolean(this.getMissingDocumentsByPax(nameNumber, legCode)?.necessaryDocumentationByLeg) &&
      this.getMissingFormsDocumentsByPax(nameNumber, legCode, segmentCode).length > 0
    );
  }

  /** The last flight's that has one; empty when none has, nothing when the answer does not know the leg. */
  getImmigrationFormByPax(nameNumber: string, legCode: string): RequiredForm | undefined {
    const document = this.getMissingDocumentsByPax(nameNumber, legCode);
    if (!document) return undefined;
    const forms = recordsOf<FormsSegment>(document.segments).map(({ smartvel }) =>
      recordsOf<RequiredForm>(smartvel?.documentsRequired).find(
        ({ name }) => name === MISSING_DOCS.IMMIGRATION,
      ),
    );
    return forms.findLast(Boolean) ?? {};
  }
}
