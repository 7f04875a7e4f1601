import { momentAt } from '@/core/dates/airportTime';
import { PassengerType } from '@/core/reservation/passengerType';
import { recordModel, recordsOf } from '@/core/validation/recordModel';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SegmentUIModel } from './checkinParts';
import { CheckinPassenger, LegUIModel, UnPaidCarryOnVStatus, WarningUIModel } from './checkinParts';
import type { BoardingPassFields, CheckinRecord, SegmentStatus, UnPaidCarryOnV } from './checkinRecord';

type CarryOnStatus = (typeof UnPaidCarryOnVStatus)[keyof typeof UnPaidCarryOnVStatus];
type CarryOnCopyId = `CKI_BANDERA_UNPAIDCARRYONV_CARRY_ON_${CarryOnStatus}`;

/** What the reservation adds to a pass; all there is to show of a passenger who has none. */
interface Ticket {
  departureDateTime: string;
  eticket: string;
  fareFamily: string;
  ffNumber: string;
  ffTierLevel: string;
  flight: string;
  fullName: string;
  passengerNameNumber: string;
  type: string;
}

/** One passenger on one flight, as every view of a boarding pass reads it. It is a pass only with a `qrCodeImage`. */
export interface BoardingPassRecord extends BoardingPassFields, Ticket {
  checkinStatus: boolean;
  ffName: string;
  ffProgram: string;
  /** The passenger has declared a stay in Havana. */
  isDeclared: boolean;
  isUnPaidCarryOnVDefined: boolean;
  paidCarryOnVCopyId: CarryOnCopyId | undefined;
  seatCode: string;
  segmentCode: string;
  segmentStatus: SegmentStatus[];
  unPaidCarryOnV: UnPaidCarryOnV[];
  unPaidCarryOnVWalletStatus: 'S' | 'N' | undefined;
  zone: string;
}

export interface PassengerWithoutBoardingPass extends Ticket {
  isPaxWithoutBoardingPass: true;
}

function ticketOf(trip: FlightDetail, legCode: string, segmentCode: string, nameNumber: string): Ticket {
  const { eticket, ffNumber, ffTierLevel, fullName, type } =
    trip.getPassengerBasicInfoByNameNumber(nameNumber);
  const { departureDateTime, flight } = trip.getInfoDepartureByCode(legCode, segmentCode);
  return {
    departureDateTime,
    eticket,
    fareFamily: trip.getFareFamilyByCode(legCode, segmentCode),
    ffNumber,
    ffTierLevel,
    flight,
    fullName,
    passengerNameNumber: nameNumber,
    type,
  };
}

const keyOf = (warning?: WarningUIModel): string =>
  (warning?.getErrorMessage() ?? '')
    .replace(/[^a-z\d ]+/gi, '')
    .trim()
    .replace(/ +/g, '_')
    .toUpperCase();

/** What has come of checking in for a leg: the one source of every boarding pass. */
export class CheckinStep extends recordModel({
  reservationCode: '',
  lastName: '',
  tripType: '',
  editsFreeText: '',
  isStandBy: false as boolean,
  lastUpdated: '',
  lastCKIPassengers: [] as unknown[],
}) {
  readonly warnings: WarningUIModel[];
  readonly legCollection: LegUIModel[];
  readonly passengers: CheckinPassenger[];
  readonly selectedLeg: LegUIModel;

  constructor(record?: CheckinRecord | null) {
    super(record);
    this.warnings = recordsOf(record?.warnings).map((warning) => new WarningUIModel(warning));
    this.legCollection = recordsOf(record?.bookedLegCollection).map((leg) => new LegUIModel(leg));
    this.passengers = recordsOf(record?.passengers).map((passenger) => new CheckinPassenger(passenger));
    this.selectedLeg = this.getSelectedLeg();
  }

  /** The key under which the CMS explains why the check-in failed; empty without a warning. */
  getFirstWarningMessage(): string {
    const named = this.warnings.find(({ errorMessage }) => errorMessage === this.editsFreeText);
    return keyOf(named) || keyOf(this.warnings[0]);
  }

  // The leg

  /** An empty leg where the answer marks none. */
  getSelectedLeg(): LegUIModel {
    return this.legCollection.find(({ selectedLeg }) => selectedLeg) ?? new LegUIModel();
  }

  /** The leg itself, not its code. */
  getLegCode(): LegUIModel {
    return this.selectedLeg;
  }

  /**
   * When the leg was booked to leave, in local time; empty for a leg without flights.
   *
   * @deprecated `tripStateOf` knows what has become of the flights since.
   */
  // Kept, though nothing uses it yet.
  getFirstSegmentDepartureTime(): string {
    return this.selectedLeg.getFirstSegment()?.departureDateTime ?? '';
  }

  /** The flights on which somebody is checked in. */
  getAllSegmentsWithSomeCKIData(): SegmentUIModel[] {
    return this.selectedLeg.segments.filter(({ segmentCode }) =>
      this.passengers.some((passenger) => passenger.getCheckinStatusBySegmentCode(segmentCode)),
    );
  }

  /** The next of those flights to leave by the timetable; the last one when all have left. */
  // Kept, though nothing uses it yet.
  getCurrentSegment(now: number): SegmentUIModel | undefined {
    const segments = this.getAllSegmentsWithSomeCKIData();
    const isToCome = ({ departureAirportTimeZoneId, departureDateTime }: SegmentUIModel): boolean =>
      momentAt(departureDateTime, departureAirportTimeZoneId) > now;
    return segments.find(isToCome) ?? segments.at(-1);
  }

  // The passengers

  getPaxByPassengerNameNumber(nameNumber: string): CheckinPassenger | undefined {
    return this.passengers.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);
  }

  getCheckinStatusByPaxAndSegmentCode(nameNumber: string, segmentCode: string): boolean {
    return this.getPaxByPassengerNameNumber(nameNumber)?.getCheckinStatusBySegmentCode(segmentCode) ?? false;
  }

  /** For each flight of the leg its code where the passenger is checked in, else the empty text. */
  getSegmentsWithCKIByNameNumber(nameNumber: string): string[] {
    return this.selectedLeg.segments.map(({ segmentCode }) =>
      this.getCheckinStatusByPaxAndSegmentCode(nameNumber, segmentCode) ? segmentCode : '',
    );
  }

  /** The passenger waits for a seat on that flight. */
  isPaxOverBookingBySegment(nameNumber: string, segmentCode: string): boolean {
    return (
      this.getPaxByPassengerNameNumber(nameNumber)?.getSegmentsOnStandByList().includes(segmentCode) ?? false
    );
  }

  private countOf(...types: string[]): number {
    return this.passengers.filter(({ type }) => types.includes(type)).length;
  }

  getAdultsLen(): number {
    return this.countOf(PassengerType.ADULT, PassengerType.ADULT_MINOR);
  }

  getChildsLen(): number {
    return this.countOf(PassengerType.CHILD);
  }

  getInfantsLen(): number {
    return this.countOf(PassengerType.INFANT);
  }

  // Their boarding passes

  /** Somebody holds a pass. Whether it is still of use is the reservation's to say. */
  isBPAvailableByLeg(): boolean {
    return this.passengers.some(({ checkinStatusBySegment }) =>
      checkinStatusBySegment.some(({ boardingPass }) => boardingPass.qrCodeImage),
    );
  }

  /** A record for everybody of whom the answer speaks on that flight, checked in or not. */
  getBoardingPassBySegment(trip: FlightDetail, legCode: string, segmentCode: string): BoardingPassRecord[] {
    // An adult's declaration covers the infants who are listed after them.
    let isInfantDeclared = false;
    return this.passengers.flatMap((passenger) => {
      const { passengerNameNumber, unPaidCarryOnV } = passenger;
      const { ffName, ffProgram, taok, type } = trip.getPassengerBasicInfoByNameNumber(passengerNameNumber);
      if (taok && trip.getInfantByNameNumber(passengerNameNumber)) isInfantDeclared = true;
      const status = passenger.getStatusBySegmentCode(segmentCode);
      if (!status) return [];
      const { boardingPass, checkinStatus, segmentStatus } = status;
      return {
        ...boardingPass,
        ...ticketOf(trip, legCode, segmentCode, passengerNameNumber),
        arrivalGate: boardingPass.getArrivalGate(),
        checkinStatus,
        departureGate: boardingPass.getDepartureGate(),
        ffName,
        ffProgram,
        isDeclared: taok !== '' || (type === PassengerType.INFANT && isInfantDeclared),
        isUnPaidCarryOnVDefined: this.isUnPaidCarryOnVDefined(unPaidCarryOnV, segmentCode),
        paidCarryOnVCopyId: this.getPaidCarryOnVStatusCopy(unPaidCarryOnV, segmentCode),
        seatCode: boardingPass.getSeatCode(),
        segmentCode,
        segmentStatus,
        unPaidCarryOnV,
        unPaidCarryOnVWalletStatus: passenger.getUnPaidCarryOnWalletStatusBySegmentCode(segmentCode),
        zone: boardingPass.getGroup(),
      };
    });
  }

  completeDataPassengerInfoWithoutBP(
    trip: FlightDetail,
    legCode: string,
    segmentCode: string,
    ...nameNumbers: string[]
  ): PassengerWithoutBoardingPass[] {
    return nameNumbers.map((nameNumber) => ({
      ...ticketOf(trip, legCode, segmentCode, nameNumber),
      isPaxWithoutBoardingPass: true,
    }));
  }

  isUnPaidCarryOnVDefined(list: readonly UnPaidCarryOnV[] | null | undefined, segmentCode: string): boolean {
    const apply = list?.find((entry) => entry.segmentCode === segmentCode)?.apply;
    return apply === UnPaidCarryOnVStatus.YES || apply === UnPaidCarryOnVStatus.NO;
  }

  getPaidCarryOnVStatusCopy(
    list: readonly UnPaidCarryOnV[] | null | undefined,
    segmentCode: string,
  ): CarryOnCopyId | undefined {
    const apply = list?.find((entry) => entry.segmentCode === segmentCode)?.apply || UnPaidCarryOnVStatus.NA;
    const status = Object.values(UnPaidCarryOnVStatus).find((known) => known === apply);
    return status && `CKI_BANDERA_UNPAIDCARRYONV_CARRY_ON_${status}`;
  }

  // What telemetry learns

  everyPaxWithKTNHasTSAPre(ids: readonly string[]): boolean {
    return ids.every((id) =>
      this.passengers
        .find(
          ({ passengerIds, passengerNameNumber }) => passengerNameNumber === id || passengerIds.includes(id),
        )
        ?.checkinStatusBySegment.some(({ boardingPass }) => boardingPass.isTSAPre),
    );
  }

  /** Passengers who are checked in on only some of their flights do not make the whole partial. */
  getSuccessTypeStatus(nameNumbers: readonly string[]): 'Success' | 'Success|Unsuccess' | 'Unsuccess' {
    const done = nameNumbers.filter((nameNumber) => {
      const statuses = this.getPaxByPassengerNameNumber(nameNumber)?.checkinStatusBySegment ?? [];
      return statuses.length > 0 && statuses.every(({ checkinStatus }) => checkinStatus);
    });
    if (done.length === nameNumbers.length) return 'Success';
    return done.length > 0 ? 'Success|Unsuccess' : 'Unsuccess';
  }

  /** The answer with only a yes or no for each code that would let somebody board. */
  cleanToCustomEvent() {
    const passengers = this.passengers.map((passenger) => ({
      ...passenger,
      checkinStatusBySegment: passenger.checkinStatusBySegment.map(({ boardingPass, ...status }) => ({
        ...status,
        boardingPass: {
          ...boardingPass,
          appleWalletPass: Boolean(boardingPass.appleWalletPass),
          barcodeImage: Boolean(boardingPass.barcodeImage),
          googleWalletPass: Boolean(boardingPass.googleWalletPass),
          qrCodeImage: Boolean(boardingPass.qrCodeImage),
        },
      })),
    }));
    return { passengers, warnings: this.warnings };
  }

  getFunnelCKIMetricData() {
    return this.legCollection.flatMap(({ legCode, segments }) =>
      segments.flatMap(({ segmentCode }) =>
        this.passengers.map((passenger) => ({
          checkinStatus: passenger.getCheckinStatusBySegmentCode(segmentCode),
          legCode,
          passengerNameNumber: passenger.passengerNameNumber,
          segmentCode,
        })),
      ),
    );
  }
}
