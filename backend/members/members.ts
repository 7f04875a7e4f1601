/** A member of the loyalty programme, as far as the trips need one. */
export interface Member {
  /** Eleven digits; some services send it without its leading zeros. */
  accountNumber: string;
  /** Reservations that carry the member's number. */
  reservations: string[];
  /** Trips that the member saved on another phone. */
  savedTrips: string[];
}

const MEMBERS: Member[] = [
  { accountNumber: '00500123456', reservations: ['RTOK01'], savedTrips: ['CKIN02'] },
  { accountNumber: '00500654321', reservations: [], savedTrips: [] },
];

/** A loyalty number with all its leading zeros. */
export const fullNumber = (accountNumber: string): string => accountNumber.padStart(11, '0');

export const memberOf = (accountNumber: string): Member | undefined =>
  MEMBERS.find((member) => member.accountNumber === fullNumber(accountNumber));
