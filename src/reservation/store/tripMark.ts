import { sha256 } from '@/core/text/sha256';

export interface TripOfMember {
  accountNumber: string;
  reservationCode: string;
}

/**
 * Stands for a member's trip on the device, where it outlasts the logout: it says neither the member's number nor the
 * reservation code, and only who knows both can tell it again.
 */
export const markOf = ({ accountNumber, reservationCode }: TripOfMember): string =>
  sha256(`${accountNumber} ${reservationCode}`);
