/*
 * Turns raw passenger, extra and seat records into plain objects with defaults in the gaps,
 * without changing its input. One function returns a passenger still in the shape of the record,
 * the other a flat view that sends its extras and seats through the two smaller mappers. The flat
 * view reads the nested details and info unchecked, so a record that may lack them has to go
 * through the first function before.
 */
import type { CouponRecord, ExtraRecord, PassengerRecord, SeatRecord } from './record';

/** A copy of the passenger with names and contact data in place, and the reason of stay without its letter Y. */
export function standarizePassengerData(passenger: PassengerRecord) {
  const { passengerDetails, passengerInfo } = passenger;
  // passengerInfo keeps its other fields through the spread, while passengerDetails is rebuilt and
  // keeps just these three. The defaults follow the spreads because the later key wins.
  return {
    ...passenger,
    passengerDetails: {
      firstName: passengerDetails?.firstName || '',
      lastName: passengerDetails?.lastName || '',
      nationality: passengerDetails?.nationality || '',
    },
    passengerInfo: {
      ...passengerInfo,
      emails: passengerInfo?.emails ?? [],
      gender: passengerInfo?.gender || '',
      taok: (passengerInfo?.taok || '').replace('Y', ''),
    },
  };
}

/**
 * Fields not listed here are dropped. seatData spreads this result, so a field added here shows up
 * on seats too.
 */
export const ancillaryData = (extra: Partial<ExtraRecord>) => ({
  code: extra.code || '',
  currency: extra.currency ?? {},
  emd: extra.emd || '',
  groupCode: extra.groupCode || '',
  nameDescription: extra.nameDescription || '',
  passengerId: extra.passengerId || '',
  segmentCode: extra.segmentCode || '',
  status: extra.status || '',
});

/** A seat with its code as travellers know it: 7A for 07A. */
export const seatData = (seat: Partial<SeatRecord>) => ({
  ...ancillaryData(seat),
  seatCode: String(seat.seatCode ?? '').replace(/^0+/, ''),
});

/**
 * Only the first coupon counts; a missing or empty list gives an empty string.
 */
const firstStatus = (coupons?: CouponRecord[]): string => coupons?.[0]?.couponStatus || '';

/** The flat view of a passenger that lists are made of. */
export function passengerData(passenger: PassengerRecord) {
  const { passengerDetails, passengerInfo, ticketInfo } = passenger;
  // An empty allAncillaries or allSeats still wins over the other list, since ?? passes over null
  // and undefined alone. dateOfBirth, ffNumber and ffProgram stand here twice: at the top with an
  // empty string for a gap, under passengerInfo as the record has them.
  return {
    allAncillaries: (passenger.allAncillaries ?? passenger.ancillaries ?? []).map(ancillaryData),
    allSeats: (passenger.allSeats ?? passenger.seats ?? []).map(seatData),
    couponStatus: firstStatus(ticketInfo?.coupons),
    dateOfBirth: passengerInfo.dateOfBirth || '',
    ffNumber: passengerInfo.ffNumber || '',
    ffProgram: passengerInfo.ffProgram || '',
    firstName: passenger.firstName || passengerDetails.firstName,
    id: passenger.id,
    lastName: passenger.lastName || passengerDetails.lastName,
    nameNumber: passenger.passengerNameNumber || '',
    nationality: passengerDetails.nationality,
    passengerInfant: passenger.passengerInfant || '',
    passengerInfo: {
      beneficiaryTier: passengerInfo.beneficiaryTier || '',
      countryResidence: passengerInfo.countryResidence,
      dateOfBirth: passengerInfo.dateOfBirth,
      destinationAddress: passengerInfo.destinationAddress ?? null,
      emails: passengerInfo.emails ?? [],
      emergencyContact: passengerInfo.emergencyContact ?? null,
      ffNumber: passengerInfo.ffNumber,
      ffProgram: passengerInfo.ffProgram,
      ffTierLevel: passengerInfo.ffTierLevel || '',
      gender: passengerInfo.gender || '',
      originalType: passengerInfo.originalType || '',
      passport: passengerInfo.passport ?? null,
      permanentResidentCard: passengerInfo.permanentResidentCard ?? null,
      phones: passengerInfo.phones ?? [],
      type: passengerInfo.type,
      visa: passengerInfo.visa ?? null,
    },
    passengerType: passengerInfo.type || '',
    priorityCode: passenger.priorityCode || null,
    ssrs: passenger.ssrs,
    ticketInfo,
    upgradeCode: passenger.upgradeCode || null,
  };
}

export type PassengerView = ReturnType<typeof passengerData>;
