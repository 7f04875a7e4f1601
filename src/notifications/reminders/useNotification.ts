/*
 * Hands a trip's check-in reminders to the notification manager, after dropping the old ones if
 * asked. The reminders themselves are worked out elsewhere; here they are filtered by occasion and
 * platform, worded in the current language and given the consent as it stands.
 */
import { useAirports } from '@/core/cms/airports/useAirports';
import { translate } from '@/core/copy/translate';
import { readState } from '@/core/store/access';
import { isIOS } from '@/platform/device';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import NotificationManager, { TypeNotification } from '../service/NotificationManager';
import { CknReminderNotification, remindersOf } from './reminders';

export function useNotification() {
  const { city } = useAirports();

  /** Sets a trip's reminders: all of them for its first time, the timed ones anew with `isDeleteFirst`. */
  async function scheduleNotification(
    trip?: FlightDetail | null,
    isFirstTime = false,
    isDeleteFirst = false,
  ): Promise<void> {
    if (!trip?.reservationCode) return;
    const { reservationCode } = trip;
    // Comes before the check for `isOff`, so a silenced trip loses its old reminders and gets no
    // new ones.
    if (isDeleteFirst) await NotificationManager.deleteNotifications({ reservationCode });
    // Not the render's values: the consent may have been switched in this very step.
    const { appFunctionsSlice, scheduleNotificationSlice } = readState();
    if (scheduleNotificationSlice[reservationCode]?.isOff) return;

    // On iOS only the immediate reminder is ever set from here. Elsewhere a renewal sets the timed
    // ones, a first time sets both kinds, and with neither flag nothing is set.
    const hasTimed = !isIOS && (isFirstTime || isDeleteFirst);
    const wanted = remindersOf(Date.now(), trip).filter(({ isImmediate }) =>
      isImmediate ? isFirstTime : hasTimed,
    );
    await Promise.all(
      wanted.map(({ body, id, leg, minutes }) => {
        // The text names the city, or the airport's code when no city is found.
        const airport = leg.getLastSegment()?.arrivalAirport ?? '';
        const text = translate(body, { destination: city(airport) || airport });
        return NotificationManager.displayNotification({
          ...CknReminderNotification(leg, id, text, minutes),
          notificationTripUpdatePush: appFunctionsSlice.notificationTripUpdatePush.value,
          typeNotification: TypeNotification.TripUpdate,
        });
      }),
    );
  }

  return { scheduleNotification };
}
