import { updateMyTripsQueryData } from './updateMyTripsQueryData';

export type ChargeNews = 'sent' | 'refused' | 'paid';

/**
 * Has a trip remember when a charge for it was sent, until that is settled: the `note` of its purchases. A refusal
 * settles nothing of an earlier charge that had no answer.
 */
export function noteCharge(reservationCode: string): (news: ChargeNews) => void {
  let earlier: number | undefined;
  return (news) =>
    updateMyTripsQueryData('getFlightDetail', null, (trips) => {
      const record = trips[reservationCode];
      if (!record) return;
      if (news === 'sent') earlier = record.chargeSentAt;
      const sentAt = { sent: Date.now(), refused: earlier, paid: undefined }[news];
      if (sentAt) record.chargeSentAt = sentAt;
      else delete record.chargeSentAt;
    })();
}
