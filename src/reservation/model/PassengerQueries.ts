import { PassengerType } from '@/core/reservation/passengerType';
import { isMachingName, isMatchingNameAtStart } from '@/core/text/matchingNames';
import { fullNameOf, onlyNumbersFormat } from '@/core/text/text';
import { DisruptionQueries, hasFlown } from './DisruptionQueries';
import type { PassengerView } from './normalisers';
import { passengerData, standarizePassengerData } from './normalisers';
import type { PassengerRecord, SegmentRecord } from './record';
import type { Passenger } from './reservationPassenger';
import { completePassenger } from './reservationPassenger';
import { CorporateType, capitalize, USED_COUPON_STATUSES, ZQ } from './vocabulary';

/** Passenger types of the reservation system for travellers on a companion's ticket. */
const COMPANION_TYPES: readonly string[] = ['CMP', 'CMA'];

/** The remark by which a reservation records the member whose tier benefits its party shares. */
const TOP_TIER_REMARK = /\bFF\/TOPTIER\//;

const byId = <Kept extends PassengerRecord>(
  passengers: Kept[],
  nameNumber?: string | null,
): Kept | undefined =>
  nameNumber ? passengers.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber) : undefined;

const viewOf = (passenger: PassengerRecord): PassengerView =>
  passengerData(standarizePassengerData(passenger));

/** The people on the trip: who they are, who has checked in, who travels for a company. */
export class PassengerQueries extends DisruptionQueries {
  // Finding passengers; the name number names them everywhere

  getAllPassengers(): PassengerView[] {
    return this.passengers.map(viewOf);
  }

  getPaxByNameNumber(nameNumber?: string | null): PassengerRecord | undefined {
    return byId(this.passengers, nameNumber);
  }

  getPaxByNameNumber2(nameNumber?: string | null): Passenger | undefined {
    return byId(this.passengers2, nameNumber);
  }

  getPassengerNameNumberById(passengerId?: string | null): string {
    return (passengerId && this.passengers.find(({ id }) => id === passengerId)?.passengerNameNumber) || '';
  }

  getInfantByNameNumber(nameNumber?: string | null): string {
    return this.getPaxByNameNumber(nameNumber)?.passengerInfant ?? '';
  }

  /** The passenger who carries the infant. */
  getPaxByInf(infantNameNumber?: string | null): PassengerView | undefined {
    return infantNameNumber
      ? this.getAllPassengers().find(({ passengerInfant }) => passengerInfant === infantNameNumber)
      : undefined;
  }

  // Their data

  getFirstPassenger() {
    const passenger = this.passengers[0];
    const { firstName = '', lastName = '' } = passenger?.passengerDetails ?? {};
    return {
      firstName,
      name: fullNameOf(firstName, lastName),
      passengerId: passenger?.id ?? '',
      passengerNameNumber: passenger?.passengerNameNumber ?? '',
      paxType: passenger?.passengerInfo.type ?? '',
    };
  }

  getPassengerBasicInfoByNameNumber(nameNumber?: string | null) {
    const { passengerDetails, passengerInfo, ticketInfo } =
      this.getPaxByNameNumber(nameNumber) ?? completePassenger(null);
    const { firstName, lastName, nationality } = passengerDetails;
    const { redressNumber, travelerNumber } = passengerInfo;
    const phone = passengerInfo.phones.at(-1);
    const travelerNumberOf = (code: string) => (travelerNumber?.code === code && travelerNumber.number) || '';
    return {
      beneficiaryTier: passengerInfo.beneficiaryTier,
      birthDate: passengerInfo.dateOfBirth,
      countryResidence: passengerInfo.countryResidence,
      ctn: travelerNumberOf('CTN'),
      email: passengerInfo.emails[0]?.toLowerCase() ?? '',
      eticket: ticketInfo.eticket,
      ffName: passengerInfo.ffName,
      ffNumber: passengerInfo.ffNumber,
      ffProgram: passengerInfo.ffProgram,
      ffTierLevel: passengerInfo.ffTierLevel,
      firstName: capitalize(firstName),
      fullName: firstName && lastName ? capitalize(`${firstName} ${lastName}`) : '',
      gender: capitalize(passengerInfo.gender),
      lastName: capitalize(lastName),
      nationality,
      phone: onlyNumbersFormat(phone?.number),
      phoneCode: phone?.countryCode || '',
      redressNumber: (redressNumber?.country === 'USA' && redressNumber.number) || '',
      taok: passengerInfo.taok,
      travelerNumber: travelerNumberOf('KTN'),
      type: passengerInfo.type,
    };
  }

  getPaxDocsByNameNumber(nameNumber?: string | null) {
    const { passengerInfo } = this.getPaxByNameNumber(nameNumber) ?? completePassenger(null);
    const { countryResidence, destinationAddress, emergencyContact, passport, permanentResidentCard } =
      passengerInfo;
    return {
      birthDate: passengerInfo.dateOfBirth,
      countryResidence,
      destinationAddress,
      emergencyContact,
      gender: capitalize(passengerInfo.gender),
      passport,
      permanentResidentCard,
      taok: passengerInfo.taok,
      timaticRQ: passengerInfo.timaticRQ,
      visa: passengerInfo.visa,
    };
  }

  /** What tells the travellers of one ticket from those of another. */
  // Kept, though nothing uses it yet.
  getPaxesCacheKey() {
    return this.getAllPassengers()
      .filter(({ firstName, lastName, ticketInfo }) => ticketInfo.eticket && firstName && lastName)
      .map(({ dateOfBirth, firstName, lastName, passengerInfo, ticketInfo }) => ({
        birthDate: dateOfBirth,
        eticket: ticketInfo.eticket,
        firstName,
        gender: passengerInfo.gender,
        lastName,
      }));
  }

  getAllConcatEtickets(): string {
    return this.passengers
      .map(({ ticketInfo }) => ticketInfo.eticket)
      .filter(Boolean)
      .join(' | ');
  }

  /** Ids of the passengers with a Known Traveller Number. */
  getPaxesIDsWithKTN(): string[] {
    return this.passengers
      .filter(
        ({ passengerInfo: { travelerNumber } }) => travelerNumber?.code === 'KTN' && travelerNumber.number,
      )
      .map(({ id }) => id);
  }

  /** The passenger's initials, with those of the infant on a line below. */
  getNameWithInfantSeatMap(nameNumber?: string | null): string {
    const initials = this.getPaxByNameNumber2(nameNumber)?.getDisplayNameInitialsWithOutInfant() ?? '';
    const infant = this.getPaxByNameNumber2(this.getInfantByNameNumber(nameNumber));
    return infant ? `${initials}\n${infant.getDisplayNameInitialsWithOutInfant()}` : initials;
  }

  /** Somebody on the trip has this first name, or one that starts like it. */
  // Kept, though nothing uses it yet.
  isSomeNameMatches(firstName?: string | null): boolean {
    return (
      Boolean(firstName) &&
      this.passengers2.some((pax) => isMatchingNameAtStart(pax.getFirstName(), firstName))
    );
  }

  /** Somebody on the trip has this last name, or one that contains it. */
  // Kept, though nothing uses it yet.
  isSomeLastNameMatches(lastName?: string | null): boolean {
    return Boolean(lastName) && this.passengers2.some((pax) => isMachingName(pax.getLastName(), lastName));
  }

  // Who is in the party

  /** Those who still fly, infants among them; of a trip that was refunded for all, the whole party. */
  getPassengersToFly(): Passenger[] {
    const flying = this.passengers2.filter((passenger) => !passenger.isRefunded());
    return flying.length > 0 ? flying : this.passengers2;
  }

  isOnlyOnePassenger(): boolean {
    return this.passengers.length === 1;
  }

  hasInfant(): boolean {
    return this.passengers2.some((passenger) => passenger.isInfant());
  }

  hasMinor(): boolean {
    const minors: string[] = [PassengerType.CHILD, PassengerType.ADULT_MINOR];
    return this.passengers.some(({ passengerInfo }) => minors.includes(passengerInfo.type));
  }

  /**
   * The party shares somebody's tier benefits already, by a remark in the reservation. Nobody's own tier counts,
   * despite the name.
   */
  hasTopTierPassenger(): boolean {
    return this.remarks.some((remark) => TOP_TIER_REMARK.test(remark?.text ?? ''));
  }

  isCompanionReserve(): boolean {
    return this.passengers.some(({ passengerInfo }) => COMPANION_TYPES.includes(passengerInfo.originalType));
  }

  /** More travellers than may check in for the leg at once. */
  // Kept, though nothing uses it yet.
  isAGroupsReservation(legCode?: string | null, groupsCheckIn = 0): boolean {
    const travellers = this.passengers2.filter((passenger) => !passenger.isInfant()).length;
    return groupsCheckIn > 0 && travellers > groupsCheckIn && this.getLegByCode(legCode) !== undefined;
  }

  getCorporateType(): CorporateType | undefined {
    if (this.isEmployee) return CorporateType.EMPLOYEE;
    return this.clid ? CorporateType.CORPORATE : undefined;
  }

  /** The account number within the corporate agreement's id. */
  getCorporateNumber(): string {
    return this.clid.replace(ZQ, '');
  }

  isStandbyEmployee(): boolean {
    return this.isEmployee && this.isStandBy;
  }

  getIsUpgradePassenger(): { isStandby: boolean; isUpgrade: boolean } {
    return {
      isStandby: this.isStandBy && this.passengers.some(({ priorityCode }) => priorityCode),
      isUpgrade: this.passengers.some(({ upgradeCode }) => upgradeCode),
    };
  }

  isUpgradeListByLegCode(legCode?: string | null): boolean {
    return this.getLegByCode(legCode) !== undefined && this.getIsUpgradePassenger().isUpgrade;
  }

  // Who has checked in

  private checkedInForLeg(legCode?: string | null, withInfants = false): PassengerRecord[] {
    const segmentCodes = this.getSegmentsIdSByLegCode(legCode);
    return this.passengers.filter(
      ({ passengerInfo, ticketInfo }) =>
        (withInfants || passengerInfo.type !== PassengerType.INFANT) &&
        hasUsedCoupon(ticketInfo, segmentCodes),
    );
  }

  /** Passengers who have checked in or flown on a segment of the leg. */
  getPaxesWithCheckinByLeg(legCode?: string | null, withInfants = false): PassengerView[] {
    return this.checkedInForLeg(legCode, withInfants).map(viewOf);
  }

  getNumPaxesAlreadyCKIByLeg(legCode?: string | null): number {
    return this.checkedInForLeg(legCode).length;
  }

  allPaxesAlreadyCheckinByLeg(legCode?: string | null): boolean {
    const travellers = this.passengers2.filter((passenger) => passenger.takesSeat()).length;
    return travellers > 0 && this.getNumPaxesAlreadyCKIByLeg(legCode) === travellers;
  }

  somePaxHasCKINBySegment(segmentCode?: string | null): boolean {
    const codes = this.getCodesOfFlight(segmentCode);
    return this.passengers.some(({ ticketInfo }) => hasUsedCoupon(ticketInfo, codes));
  }

  /** The codes under which the coupons of a flight may be: a new one flies on those of the booked flights. */
  getCodesOfFlight(segmentCode?: string | null): readonly string[] {
    if (!segmentCode) return [];
    return [segmentCode, ...(this.getSegmentBySegmentCode(segmentCode)?.bookedCodes ?? [])];
  }

  /** A coupon of the segment is flown in the given reservation: there is no check-in left to take back. */
  hasUsedCouponForSegment(
    trip?: Pick<PassengerQueries, 'passengers'> | null,
    segment?: Pick<SegmentRecord, 'segmentCode'> | null,
  ): boolean {
    const codes = this.getCodesOfFlight(segment?.segmentCode);
    return trip?.passengers?.some((passenger) => hasFlown(passenger, codes)) ?? false;
  }
}

/** The ticket's holder has checked in or flown on one of the segments. */
export const hasUsedCoupon = (
  { coupons }: PassengerRecord['ticketInfo'],
  segmentCodes: readonly (string | null | undefined)[],
): boolean =>
  coupons.some(
    ({ couponStatus, segmentCode }) =>
      USED_COUPON_STATUSES.includes(couponStatus) && segmentCodes.includes(segmentCode),
  );
