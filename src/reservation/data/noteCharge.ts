import { updateMyTripsQueryData } from './updateMyTripsQueryData';

/** Has a trip remember when a charge for it was sent, until that is settled: the `note` of its purchases. */
export const noteCharge =
  (reservationCode: string) =>
  (sentAt?: number): void =>
    updateMyTripsQueryData('getFlightDetail', null, (trips) => {
      const record = trips[reservationCode];
      if (!record) return;
      if (sentAt) record.chargeSentAt = sentAt;
      else delete record.chargeSentAt;
    })();
