import { createNextState } from '@reduxjs/toolkit';
import { queryClient } from '@/core/cache/queryClient';
import type { ReservationRecord } from '../model/record';
import { FLIGHT_DETAIL, readReservations, renewTripList } from './reservationCache';

type Recipe = (trips: Record<string, ReservationRecord>) => void;

/**
 * The store action that patches cached reservations in place: the recipe gets them by reservation code and changes
 * what it likes. Trips that it leaves alone stay the very same records. Endpoint and argument are there to read like
 * the patch of any other request cache; reservations are held in one place only.
 */
export const updateMyTripsQueryData =
  (_endpoint: 'getFlightDetail', _argument: null, recipe: Recipe) => (): void => {
    const trips = Object.fromEntries(readReservations().map((record) => [record.reservationCode, record]));
    const patched = createNextState(trips, (draft) => {
      recipe(draft);
    });
    if (patched === trips) return;

    for (const { queryKey, state } of queryClient.getQueryCache().findAll({ queryKey: [FLIGHT_DETAIL] })) {
      const { lastName = '', reservationCode = '' } = (state.data ?? {}) as Partial<ReservationRecord>;
      const record = patched[reservationCode];
      if (!record || record === trips[reservationCode]) continue;
      const { beforeWrite, passengers } = trips[reservationCode] ?? record;
      const isWritten = passengers !== record.passengers;
      const before = isWritten && {
        beforeWrite: { at: Date.now(), passengers: beforeWrite?.passengers ?? JSON.stringify(passengers) },
      };
      // A patch is no news from the airline: the next fetch is due when it was.
      queryClient.setQueryData(
        queryKey,
        { ...record, ...before, lastName },
        { updatedAt: state.dataUpdatedAt },
      );
    }
    renewTripList();
  };
