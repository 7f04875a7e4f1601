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

export const ACCOUNT_LENGTH = 11;

/** The member with a loyalty number, however many zeros it starts with. */
export const memberOf = (accountNumber: string): Member | undefined =>
  MEMBERS.find((member) => member.accountNumber === accountNumber.padStart(ACCOUNT_LENGTH, '0'));
