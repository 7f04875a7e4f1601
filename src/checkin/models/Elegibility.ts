import { PassengerType } from '@/core/reservation/passengerType';
import { isNotEmptyString } from '@/core/text/text';
import { recordsOf } from '@/core/validation/recordModel';

/** The two reasons that mean a full flight. */
export const ElegibilityExceededReasons = {
  ERROR_OVERBOOKING_EXCEED: 'error_overbooking_exceed',
  ERROR_SEATS_EXCEED: 'error_seats_exceed',
} as const;

const { ERROR_OVERBOOKING_EXCEED, ERROR_SEATS_EXCEED } = ElegibilityExceededReasons;

interface Reason {
  message?: string;
}

interface SegmentRecord {
  segmentCode?: string;
  enableBoardingPass?: boolean;
  reason?: Reason[];
  reasonBoardingPass?: Reason[];
}

interface InfoRecord {
  legCode?: string;
  checkInAllowed?: boolean;
  segments?: SegmentRecord[];
}

interface PassengerRecord {
  passengerNameNumber?: string;
  type?: { value?: string };
  passengerDetails?: Record<string, unknown>;
  eligibilities?: InfoRecord[];
}

export interface ElegibilityRecord {
  reservationCode?: string;
  passengers?: PassengerRecord[];
  seamlessCheckIn?: Record<string, unknown>[];
  warnings?: { code?: string; errorMessage?: string }[];
  lastUpdated?: string;
  statusCode?: number;
}

const messagesOf = (reasons: unknown): string[] =>
  recordsOf<Reason>(reasons)
    .map(({ message }) => message)
    .filter(isNotEmptyString);

/** One passenger on one flight. A reason is the key of a text in the CMS. */
export class Segment {
  readonly segmentCode: string;
  readonly enableBoardingPass: boolean;
  readonly reasonBoardingPass: string;
  reason = '';

  constructor(record: SegmentRecord = {}) {
    this.segmentCode = record.segmentCode ?? '';
    this.enableBoardingPass = record.enableBoardingPass === true;
    this.reasonBoardingPass = messagesOf(record.reasonBoardingPass)[0] ?? '';
    this.setReason(record.reason);
  }

  setReason(reasons?: Reason[]): void {
    const messages = messagesOf(reasons);
    const exceeded = [ERROR_SEATS_EXCEED, ERROR_OVERBOOKING_EXCEED].find((each) => messages.includes(each));
    this.reason = exceeded ?? messages[0] ?? '';
  }
}

/** One passenger on one leg. */
export class ElegibilityInfo {
  readonly checkInAllowed: boolean;
  readonly legCode: string;
  readonly segments: Segment[];

  constructor(record: InfoRecord = {}) {
    this.checkInAllowed = record.checkInAllowed === true;
    this.legCode = record.legCode ?? '';
    this.segments = recordsOf<SegmentRecord>(record.segments).map((segment) => new Segment(segment));
  }

  getFirstReason(): string | undefined {
    return this.segments.find(({ reason }) => reason)?.reason;
  }

  getFirstReasonBP(): string | undefined {
    return this.segments.find(({ reasonBoardingPass }) => reasonBoardingPass)?.reasonBoardingPass;
  }

  /** The passenger may not check in because a flight of the leg is overbooked. */
  isSomeSegmentWithOberbookingExceedReason(): boolean {
    return this.segments.some(({ reason }) => reason.toLowerCase() === ERROR_OVERBOOKING_EXCEED);
  }

  /** The passenger may not check in because a flight of the leg has no seat left. */
  isSomeSegmentWithSeatsExceedReason(): boolean {
    return this.segments.some(({ reason }) => reason.toLowerCase() === ERROR_SEATS_EXCEED);
  }
}

export class EligiblePassenger {
  readonly nameNumber: string;
  readonly type: string;
  readonly eligibilities: ElegibilityInfo[];
  readonly passengerDetails: Record<string, unknown>;

  constructor(record: PassengerRecord = {}) {
    this.nameNumber = record.passengerNameNumber ?? '';
    this.type = record.type?.value ?? '';
    this.eligibilities = recordsOf<InfoRecord>(record.eligibilities).map((info) => new ElegibilityInfo(info));
    this.passengerDetails = record.passengerDetails ?? {};
  }

  getInfoByLeg(legCode: string): ElegibilityInfo | undefined {
    return this.eligibilities.find((info) => info.legCode === legCode);
  }

  /** The passenger may check in for at least one leg. */
  isSomeLegCheckinAllowed(): boolean {
    return this.eligibilities.some(({ checkInAllowed }) => checkInAllowed);
  }

  /**
   * Why the passenger may not check in for the leg, by the first flight that gives a reason; also where they may.
   *
   * @deprecated `getIneligibleInfoByPaxAndLeg` gives the reason of each passenger.
   */
  // Kept, though nothing uses it yet.
  getFirstIneligibilityReasonByLeg(legCode: string): string | undefined {
    return this.getInfoByLeg(legCode)?.getFirstReason();
  }
}

/** The passengers who get no boarding pass on one flight. */
interface IneligibleBoardingPasses {
  segmentCode: string;
  passengers: { passengerNameNumber: string; reasonInelegible: string }[];
}

/** Who may check in and who gets a boarding pass, and why not. An empty model allows and refuses nothing. */
export class Elegibility {
  readonly passengers: EligiblePassenger[];
  readonly seamlessCheckIn: Record<string, unknown>[];
  readonly lastUpdated: string;
  readonly reservationCode: string;
  readonly statusCode: number | null;

  constructor(record?: ElegibilityRecord | null) {
    this.passengers = recordsOf<PassengerRecord>(record?.passengers).map(
      (each) => new EligiblePassenger(each),
    );
    this.seamlessCheckIn = recordsOf(record?.seamlessCheckIn);
    this.lastUpdated = record?.lastUpdated ?? '';
    this.reservationCode = record?.reservationCode ?? '';
    this.statusCode = record?.statusCode ?? null;
  }

  existData(): boolean {
    return this.passengers.length > 0;
  }

  /** The airline has answered, if only with a warning that speaks of nobody. */
  isAnswered(): boolean {
    return this.lastUpdated !== '';
  }

  /** Of how many passengers the answer speaks. */
  // Kept, though nothing uses it yet.
  getSizeCollection(): number {
    return this.passengers.length;
  }

  private getInfo(nameNumber: string, legCode: string): ElegibilityInfo | undefined {
    return this.passengers.find((passenger) => passenger.nameNumber === nameNumber)?.getInfoByLeg(legCode);
  }

  getElegibilityInfoByLeg(legCode: string): (ElegibilityInfo | undefined)[] {
    return this.passengers.map((passenger) => passenger.getInfoByLeg(legCode));
  }

  // Checking in

  /** Somebody may check in, for whichever leg. */
  isSomePaxCheckinAllowed(): boolean {
    return this.passengers.some((passenger) => passenger.isSomeLegCheckinAllowed());
  }

  isCheckinAllowedByPaxAndLeg(nameNumber: string, legCode: string): boolean {
    return this.getInfo(nameNumber, legCode)?.checkInAllowed ?? false;
  }

  /** The airline said no. Of somebody whom its answer leaves out it said nothing. */
  isCheckinRefused(nameNumber: string, legCode: string): boolean {
    return this.getInfo(nameNumber, legCode)?.checkInAllowed === false;
  }

  getElegiblesPaxIds(legCode: string, withInfants = false): string[] {
    return this.passengers
      .filter(({ type }) => withInfants || type !== PassengerType.INFANT)
      .map(({ nameNumber }) => nameNumber)
      .filter((nameNumber) => this.isCheckinAllowedByPaxAndLeg(nameNumber, legCode));
  }

  getIneligibleInfoByPaxAndLeg(nameNumber: string, legCode: string): string {
    const info = this.getInfo(nameNumber, legCode);
    return info?.checkInAllowed ? '' : (info?.getFirstReason() ?? '');
  }

  allIneligibleIReasons(): string[] {
    return this.passengers
      .flatMap(({ eligibilities }) => eligibilities.flatMap(({ segments }) => segments))
      .map(({ reason }) => reason)
      .filter(Boolean);
  }

  /**
   * The first passenger's reason where nobody may check in for the leg, or one for each of their flights.
   *
   * @deprecated `getIneligibleInfoByPaxAndLeg` gives the reason of each passenger.
   */
  // Kept, though nothing uses it yet.
  showIneligibleInfoByLeg(legCode: string, showAll = false): string[] {
    if (this.isSomePaxCheckinAllowed()) return [];
    const reasons = this.passengers[0]?.getInfoByLeg(legCode)?.segments.map(({ reason }) => reason) ?? [];
    return showAll ? reasons : reasons.slice(0, 1);
  }

  /**
   * The reason of the last passenger for whom the flight is full; empty when it is for nobody.
   *
   * @deprecated `getIneligibleInfoByPaxAndLeg` gives the reason of each passenger.
   */
  // Kept, though nothing uses it yet.
  getParticularReasonByLeg(legCode: string): string {
    return this.getElegibilityInfoByLeg(legCode).reduce((reason, info) => {
      if (info?.isSomeSegmentWithSeatsExceedReason()) return ERROR_SEATS_EXCEED;
      return info?.isSomeSegmentWithOberbookingExceedReason() ? ERROR_OVERBOOKING_EXCEED : reason;
    }, '');
  }

  // Boarding passes

  /** The passenger gets a boarding pass for that flight of the leg. */
  // Kept, though nothing uses it yet.
  isElegibleForBPByPaxAndLeg(nameNumber: string, legCode: string, segmentCode: string): boolean {
    const segments = this.getInfo(nameNumber, legCode)?.segments ?? [];
    return segments.some((segment) => segment.segmentCode === segmentCode && segment.enableBoardingPass);
  }

  areAllPassengersIneligibleForBoardingPassByLeg(legCode: string): boolean {
    return (
      this.existData() &&
      this.getElegibilityInfoByLeg(legCode).every((info) =>
        info?.segments.every(({ enableBoardingPass }) => !enableBoardingPass),
      )
    );
  }

  /** Somebody gets no boarding pass for some flight of the leg. */
  // Kept, though nothing uses it yet.
  areAnyPassengersIneligibleForBoardingPassByLeg(legCode: string): boolean {
    return this.getAllIneligibleBoardingPassesByLeg(legCode).length > 0;
  }

  areAllPassengersIneligibleBPForSameReasonByLeg(legCode: string): boolean {
    const reasons = this.getElegibilityInfoByLeg(legCode)
      .flatMap((info) => info?.segments ?? [])
      .map(({ reasonBoardingPass }) => reasonBoardingPass)
      .filter(Boolean);
    return this.areAllPassengersIneligibleForBoardingPassByLeg(legCode) && new Set(reasons).size === 1;
  }

  /** A group for each flight on which somebody gets no pass; those with a reason stand first in it. */
  getAllIneligibleBoardingPassesByLeg(legCode: string): IneligibleBoardingPasses[] {
    const refused = this.passengers.flatMap((passenger) =>
      (passenger.getInfoByLeg(legCode)?.segments ?? [])
        .filter(({ enableBoardingPass }) => !enableBoardingPass)
        .map((segment) => ({ ...segment, passengerNameNumber: passenger.nameNumber })),
    );
    return [...new Set(refused.map(({ segmentCode }) => segmentCode))].map((segmentCode) => ({
      segmentCode,
      passengers: refused
        .filter((each) => each.segmentCode === segmentCode)
        .sort((one, other) => Number(!one.reasonBoardingPass) - Number(!other.reasonBoardingPass))
        .map(({ passengerNameNumber, reasonBoardingPass }) => ({
          passengerNameNumber,
          reasonInelegible: reasonBoardingPass,
        })),
    }));
  }

  getFunnelCKIMetricData() {
    return this.passengers.flatMap(({ eligibilities, nameNumber }) =>
      eligibilities.flatMap(({ checkInAllowed, legCode, segments }) =>
        segments.map(({ enableBoardingPass, segmentCode }) => ({
          isElegibleBP: enableBoardingPass,
          isElegibleCKI: checkInAllowed,
          legCode,
          passengerNameNumber: nameNumber,
          segmentCode,
        })),
      ),
    );
  }
}
