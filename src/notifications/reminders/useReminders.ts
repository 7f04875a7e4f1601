import { useEffect, useEffectEvent, useRef } from 'react';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useAppDispatch } from '@/core/store/hooks';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { listenToTrips } from '@/reservation/data/tripListeners';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import NotificationManager, { HEAD_START_MS } from '../service/NotificationManager';
import { addScheduleNotification, removeScheduleNotification } from '../store/scheduleNotificationSlice';
import { useAppFunctions } from '../store/useAppFunctions';
import { legsToRemindOf } from './reminders';
import { useNotification } from './useNotification';

/** Keeps the reminders of every trip in line with its flights, the consent and the language. */
export function useReminders(): void {
  const dispatch = useAppDispatch();
  const { allFlights } = useAllFlightsViewModel();
  const { scheduleNotification } = useNotification();
  const isWanted = useAppFunctions().notificationTripUpdatePush.value;
  const wording = `${useLanguageCode()} ${useAirports().isSuccess}`;

  /** By trip, what its reminders were made from. Empty at a start, so all are set again: a browser has lost them. */
  const madeFrom = useRef(new Map<string, string>());
  const addedAt = useRef(new Map<string, number>());
  const lastChange = useRef<Promise<unknown>>(Promise.resolve());

  /** One change after the other, or a late cancellation would take a fresh reminder of the same id. */
  const inTurn = useEffectEvent((change: () => Promise<void>) => {
    lastChange.current = lastChange.current
      .then(change)
      .catch((error) => console.warn('The reminders of a trip were not renewed', error));
  });

  const renew = useEffectEvent((trip: FlightDetail, conditions: string) => {
    const { reservationCode } = trip;
    const legs = legsToRemindOf(Date.now(), trip).map(({ facts, leg }) => [
      leg.legCode,
      facts?.departure.dateTime,
    ]);
    const source = `${conditions} ${legs}`;
    if (madeFrom.current.get(reservationCode) === source) return;
    madeFrom.current.set(reservationCode, source);
    // The live status comes right after a new trip; renewing for it must not lose the reminder that is about to show.
    const isNew = Date.now() - (addedAt.current.get(reservationCode) ?? 0) < HEAD_START_MS;
    inTurn(() => scheduleNotification(trip, isNew, true));
  });

  const conditions = `${isWanted} ${wording}`;
  useEffect(() => {
    for (const trip of allFlights) renew(trip, conditions);
  }, [allFlights, conditions]);

  const onAdded = useEffectEvent((trip: FlightDetail, isFirstTime: boolean) => {
    if (!isFirstTime) return;
    addedAt.current.set(trip.reservationCode, Date.now());
    madeFrom.current.delete(trip.reservationCode);
    renew(trip, conditions);
  });

  useEffect(() => {
    const cancel = (reservationCode: string): void =>
      inTurn(() => NotificationManager.deleteNotifications({ reservationCode }));
    return listenToTrips({
      name: 'reminders',
      onAdded: (trip, isFirstTime) => onAdded(trip, isFirstTime),
      onRemoved: ({ reservationCode }) => {
        dispatch(removeScheduleNotification(reservationCode));
        cancel(reservationCode);
      },
      onSilenced: ({ reservationCode }) => {
        dispatch(addScheduleNotification({ pnrCode: reservationCode, isOff: true }));
        cancel(reservationCode);
      },
    });
  }, [dispatch]);
}
