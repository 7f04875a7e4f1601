/*
 * Models the parts of a check-in answer: warnings, legs with their flights, and passengers with
 * their status and boarding pass on each flight. The constructors work from the outside in: a
 * passenger builds its flight statuses, and each status builds its boarding pass and fills in its
 * segment statuses. Callers can therefore use the nested models' methods without building them
 * first. Lookups go by segment code, and most have a fallback for a flight that is not listed.
 */
import { fill, recordModel, recordsOf } from '@/core/validation/recordModel';
import type {
  BoardingPassFields,
  CheckinSegmentRecord,
  FrequentFlyer,
  Seat,
  SegmentStatus,
  UnPaidCarryOnV,
  WarningRecord,
} from './checkinRecord';

/** Whether a passenger's fare leaves out the carry-on. */
export const UnPaidCarryOnVStatus = { YES: 'YES', NO: 'NO', NA: 'N/A' } as const;

const NO_SEAT: Seat = { cabin: '', seatCode: '' };
const NO_FREQUENT_FLYER: FrequentFlyer = { number: '', airline: '', tierLevel: '' };

const NO_STATUS: SegmentStatus = {
  status: '',
  boardingGate: '',
  boardingTerminal: '',
  boardingTime: '',
  arrivalGate: '',
  arrivalTerminal: '',
  outGate: '',
  estimatedDepartureTime: '',
  estimatedArrivalTime: '',
  delayInMinutes: 0,
};

export class WarningUIModel extends recordModel<WarningRecord>({
  code: '',
  errorMessage: '',
  service: '',
  status: '',
}) {
  getErrorMessage(): string {
    return this.errorMessage;
  }
}

export class SegmentUIModel extends recordModel<CheckinSegmentRecord>({
  segmentCode: '',
  segmentRegion: '',
  bookingClass: '',
  departureAirport: '',
  departureDateTime: '',
  departureAirportTimeZoneId: '',
  arrivalAirport: '',
  arrivalDateTime: '',
  operatingCarrier: '',
  operatingFlightCode: '',
}) {}

export class LegUIModel extends recordModel({
  legCode: '',
  selectedLeg: false as boolean,
  codeShare: false as boolean,
  segments: [] as SegmentUIModel[],
}) {
  constructor(record?: unknown) {
    super(record);
    // The base constructor has to run first, since it provides the segments that are replaced here
    // by models.
    this.segments = recordsOf(this.segments).map((segment) => new SegmentUIModel(segment));
  }

  getFirstSegment(): SegmentUIModel | undefined {
    // Undefined for a leg without flights, as is the last segment; in a leg of one flight both are
    // the same object.
    return this.segments[0];
  }

  /** The flight that the leg ends with. */
  getLastSegment(): SegmentUIModel | undefined {
    return this.segments.at(-1);
  }
}

export class BoardingPass extends recordModel<BoardingPassFields>({
  qrCodeImage: '',
  barcodeImage: '',
  appleWalletPass: '',
  googleWalletPass: '',
  seat: NO_SEAT,
  frequentFlyer: NO_FREQUENT_FLYER,
  isTSAPre: false,
  isZevOroruvoz: false,
  isSkycleared: false,
  isDeclarado: false,
  selectee: false,
  departureAirport: '',
  arrivalAirport: '',
  estimatedDepartureTime: '',
  departureGate: '',
  arrivalGate: '',
  group: '',
}) {
  constructor(record?: unknown) {
    super(record);
    // The defaults above stand in for a whole seat; this merge also covers one that comes with
    // only some of its fields, so getSeatCode has an object to read from.
    this.seat = fill({}, NO_SEAT, this.seat);
    this.frequentFlyer = fill({}, NO_FREQUENT_FLYER, this.frequentFlyer);
  }

  getDepartureGate(): string {
    return this.departureGate;
  }

  getArrivalGate(): string {
    return this.arrivalGate;
  }

  getSeatCode(): string {
    return this.seat.seatCode;
  }

  getGroup(): string {
    return this.group;
  }
}

/** One passenger on one flight; without a boarding pass it holds an empty one. */
export class CheckinStatusBySegment extends recordModel({
  segmentCode: '',
  checkinStatus: false as boolean,
  onStandByList: false as boolean,
  editsFreeText: [] as unknown[],
  segmentStatus: [] as SegmentStatus[],
  boardingPass: {} as BoardingPass,
}) {
  constructor(record?: unknown) {
    super(record);
    // Done for every status, with or without a pass in the record, so callers may call the pass's
    // getters without checking for it. An empty seat code, not a missing object, shows that there
    // is no seat.
    this.boardingPass = new BoardingPass(this.boardingPass);
    this.segmentStatus = recordsOf(this.segmentStatus).map((status) => fill({}, NO_STATUS, status));
  }
}

/**
 * The letters run opposite to the flag: NO means the carry-on is not left out, hence "S". N/A has
 * no key here, so looking it up gives undefined.
 */
const WALLET_STATUS: Record<string, 'S' | 'N'> = {
  [UnPaidCarryOnVStatus.NO]: 'S',
  [UnPaidCarryOnVStatus.YES]: 'N',
};

export class CheckinPassenger extends recordModel({
  passengerNameNumber: '',
  type: '',
  gender: '',
  selectedForCheckin: false as boolean,
  passengerIds: [] as string[],
  unPaidCarryOnV: [] as UnPaidCarryOnV[],
  checkinStatusBySegment: [] as CheckinStatusBySegment[],
}) {
  constructor(record?: unknown) {
    super(record);
    this.unPaidCarryOnV = recordsOf(this.unPaidCarryOnV);
    this.checkinStatusBySegment = recordsOf(this.checkinStatusBySegment).map(
      (status) => new CheckinStatusBySegment(status),
    );
  }

  getStatusBySegmentCode(segmentCode: string): CheckinStatusBySegment | undefined {
    // The first entry wins if a segment code occurs twice.
    return this.checkinStatusBySegment.find((status) => status.segmentCode === segmentCode);
  }

  /**
   * Whether the passenger is checked in on the first flight.
   *
   * @deprecated `getCheckinStatusBySegmentCode` takes any flight.
   */
  // Kept, though nothing uses it yet.
  isCheckedStatusBySegment(): boolean {
    return this.checkinStatusBySegment[0]?.checkinStatus ?? false;
  }

  getSegmentsOnStandByList(): string[] {
    // An empty array adds nothing in flatMap, so flights without standby drop out and the rest
    // keep their order.
    return this.checkinStatusBySegment.flatMap((status) => (status.onStandByList ? status.segmentCode : []));
  }

  getCheckinStatusBySegmentCode(segmentCode: string): boolean {
    // False has two meanings here: not checked in on the flight, or no entry for it. Use
    // getStatusBySegmentCode to tell them apart.
    return this.getStatusBySegmentCode(segmentCode)?.checkinStatus ?? false;
  }

  /** "S" for a passenger who may take a carry-on, "N" for one who may not. */
  getUnPaidCarryOnWalletStatusBySegmentCode(segmentCode: string): 'S' | 'N' | undefined {
    const entry = this.unPaidCarryOnV.find((each) => each.segmentCode === segmentCode);
    // A flight without an entry, or one whose apply is empty, counts as YES and so gives "N"; an
    // unknown fare is never shown as including the carry-on. N/A is not empty, so it skips this
    // fallback and ends as undefined.
    return WALLET_STATUS[entry?.apply || UnPaidCarryOnVStatus.YES];
  }
}
