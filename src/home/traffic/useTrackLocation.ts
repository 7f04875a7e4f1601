import { useEffect, useEffectEvent, useState } from 'react';
import { inLanguage } from '@/core/copy/languages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import NotificationManager from '@/notifications/service/NotificationManager';
import { checkLocationPermission, readLocation } from '@/platform/geolocation';
import { readRoads } from '@/platform/roads';
import { trackTrafficReminder } from '@/telemetry/experiments/hits';
import { NotificationStates, readFlag, useAppState } from '@/telemetry/experiments/useAppState';
import { useNearestTrip } from '../trip/useNearestTrip';

interface Texts {
  headerNotification: string;
  titleNotification: string;
  titleNotification1: string;
}

/** What the feature-flag service delivers to those who take part. */
interface Experiment {
  apiKey?: string;
  EN?: Texts;
  ES?: Texts;
}

/** Minutes before departure between which people leave for the airport. */
const LEAVING = { from: 360, until: 60 };

/** Legs whose travellers have been told of the traffic since the app started. */
const told = new Set<string>();

/** After this many ms the notification is on the phone. */
const AFTER_NOTIFICATION = 2000;

/** Tells of the traffic once for each leg, and again an hour later if the traveller wants that. */
export function useTrackLocation() {
  const trip = useNearestTrip();
  const now = useMinute();
  const [experiment] = useState(() => readFlag<Experiment>('TrafficReminder', {}));
  const [estimate, setEstimate] = useState('');
  const { notification, setNotificationState } = useAppState();
  const texts = inLanguage(useLanguageCode(), { en: experiment.EN, es: experiment.ES });

  const legCode = trip?.leg.legCode ?? '';
  const minutes = trip?.leg.getFirstSegment()?.minutesToDeparture(now) ?? 0;
  const isTime = legCode !== '' && minutes <= LEAVING.from && minutes >= LEAVING.until;

  const notify = (road: string, body: string, amountOfTime: number, type: string) =>
    NotificationManager.displayNotification({
      id: legCode,
      title: `${texts?.headerNotification} ${road} 🚦🔴`,
      body,
      fireDateComponents: { amountOfTime, type },
    });

  const initialNotification = useEffectEvent(async (): Promise<void> => {
    const estimateRoad = readRoads();
    if (!estimateRoad || !texts || told.has(legCode)) return;
    told.add(legCode);
    // The traffic is no reason to ask for the right to know where the traveller is.
    const place = (await checkLocationPermission()) === 'ACCEPTED' ? await readLocation() : undefined;
    if (!place) return;
    const road = await estimateRoad(place, experiment.apiKey ?? '');
    setEstimate(road);
    await notify(road, `${texts.titleNotification}${texts.titleNotification1}`, 1, 'second');
    setTimeout(() => setNotificationState(NotificationStates.notificationDisplayed), AFTER_NOTIFICATION);
  });
  useEffect(() => {
    if (isTime) initialNotification().catch((error) => console.warn('No word of the traffic', error));
  }, [isTime]);

  return {
    airport: trip?.leg.getEnds().origin ?? '',
    estimate,
    isAsking: estimate !== '' && notification === NotificationStates.notificationDisplayed,
    scheduleNotification: async (): Promise<void> => {
      void trackTrafficReminder();
      await notify(estimate, `${texts?.titleNotification} ${texts?.titleNotification1}`, 60, 'minute');
      setNotificationState(NotificationStates.notificationReminder);
    },
  };
}
