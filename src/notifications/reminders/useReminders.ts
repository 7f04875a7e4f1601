import { useEffect, useEffectEvent, useRef } from 'react';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { notifications } from '@/platform/notifications';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { readReservations } from '@/reservation/data/reservationCache';
import { listenToTrips } from '@/reservation/data/tripListeners';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import NotificationManager, { HEAD_START_MS } from '../service/NotificationManager';
import { removeScheduleNotification } from '../store/scheduleNotificationSlice';
import { useAppFunctions } from '../store/useAppFunctions';
import { legsToRemindOf, reservationCodeOfReminder } from './reminders';
import { useNotification } from './useNotification';

const isHeld = (code: string): boolean =>
  readReservations().some(({ reservationCode }) => reservationCode === code);

/** By the device's own schedule: a trip may be gone without a word, as after a crash, and in an earlier run. */
async function cancelThoseOfLostTrips(): Promise<void> {
  const ids = await notifications.scheduledIds();
  const lost = ids.filter((id) => {
    const code = reservationCodeOfReminder(id);
    return code && !isHeld(code);
  });
  await Promise.all(lost.map(NotificationManager.cancelNotification));
}

/** Keeps the reminders of every trip in line with its flights, the consent and the language. */
export function useReminders(): void {
  const dispatch = useAppDispatch();
  const { allFlights } = useAllFlightsViewModel();
  const { scheduleNotification } = useNotification();
  const isWanted = useAppFunctions().notificationTripUpdatePush.value;
  const silenced = useAppSelector((state) =>
    Object.values(state.scheduleNotificationSlice)
      .flatMap(({ isOff, pnrCode }) => (isOff ? pnrCode : []))
      .join(),
  );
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
      leg.getNextDeparture(Date.now())?.segmentCode,
    ]);
    const source = `${conditions} ${legs}`;
    if (madeFrom.current.get(reservationCode) === source) return;
    madeFrom.current.set(reservationCode, source);
    // The live status comes right after a new trip; renewing for it must not lose the reminder that is about to show.
    const isNew = Date.now() - (addedAt.current.get(reservationCode) ?? 0) < HEAD_START_MS;
    if (isNew) addedAt.current.set(reservationCode, Date.now());
    inTurn(() => scheduleNotification(trip, isNew, true));
  });

  const conditions = `${isWanted} ${wording} ${silenced}`;
  useEffect(() => {
    for (const trip of allFlights) renew(trip, conditions);
    for (const code of madeFrom.current.keys()) if (!isHeld(code)) madeFrom.current.delete(code);
    inTurn(cancelThoseOfLostTrips);
  }, [allFlights, conditions]);

  const onAdded = useEffectEvent((trip: FlightDetail, isFirstTime: boolean) => {
    if (!isFirstTime) return;
    addedAt.current.set(trip.reservationCode, Date.now());
    madeFrom.current.delete(trip.reservationCode);
    renew(trip, conditions);
  });

  useEffect(() => {
    return listenToTrips({
      name: 'reminders',
      onAdded: (trip, isFirstTime) => onAdded(trip, isFirstTime),
      onRemoved: ({ reservationCode }) => dispatch(removeScheduleNotification(reservationCode)),
    });
  }, [dispatch]);
}
