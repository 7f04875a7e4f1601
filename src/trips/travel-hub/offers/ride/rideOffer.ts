import { storage } from '@/platform/storage';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';

const SEEN = 'seen';
const modalKey = (key: string): string => `modalSeen/${key}`;
const notificationKey = (key: string): string => `notificationSeen/${key}`;

const isSeen = async (key: string): Promise<boolean> => (await storage.getItem(key)) === SEEN;

const hasSeenModal = (key: string): Promise<boolean> => isSeen(modalKey(key));
export const markModalAsSeen = (key: string): Promise<void> => storage.setItem(modalKey(key), SEEN);

/** The notice about rides counts as seen once the traveller has pressed it. */
const hasSeenNotification = (key: string): Promise<boolean> => isSeen(notificationKey(key));
export const markNotificationAsSeen = (key: string): Promise<void> =>
  storage.setItem(notificationKey(key), SEEN);

/** The partner takes reservations for rides to this airport only. */
const AIRPORT = 'MEX';

const DAY = 24 * 60 * 60_000;

const isWithin = (now: number, days: number, { leg }: LegEntry): boolean => {
  const left = (leg.getFirstSegment()?.departsAt() ?? Number.NaN) - now;
  return left > 0 && left <= days * DAY;
};

/** The days before departure at which the offer is made, each with its flags. */
const WINDOWS = [
  { days: 15, notification: '_15', modal: '_15days' },
  { days: 2, notification: '_2', modal: '_2days' },
];

/** The flag with which the traveller silences the offer for a leg. */
export const dismissalOf = ({ legCode }: LegEntry): string => `${legCode}_uber_permanent_dismiss`;

const isServed = async (leg: LegEntry): Promise<boolean> =>
  leg.departureAirport === AIRPORT && !(await hasSeenModal(dismissalOf(leg)));

/** The flag of the notice that the trip shows now: that of the nearest window, until its offer was made. */
export async function dueRideNotice(
  now: number,
  reservationCode: string,
  leg?: LegEntry,
): Promise<string | null> {
  if (!leg || !(await isServed(leg))) return null;
  const nearest = WINDOWS.filter(({ days }) => isWithin(now, days, leg)).at(-1);
  if (!nearest || (await hasSeenModal(reservationCode + nearest.modal))) return null;
  return leg.legCode + nearest.notification;
}

interface RideOffer {
  /** The traveller has seen the early notice, and may not want to hear of it again. */
  seenFirstTime: boolean;
}

/**
 * Whether it is time to offer a ride to the airport; a yes is noted, so that it is said once for each window. Only
 * travellers who have seen the notification about it are asked.
 */
export async function takeRideOffer(
  now: number,
  reservationCode: string,
  leg?: LegEntry,
): Promise<RideOffer | null> {
  if (!leg || !(await isServed(leg))) return null;
  for (const { days, modal, notification } of WINDOWS) {
    const key = reservationCode + modal;
    const isDue =
      isWithin(now, days, leg) &&
      (await hasSeenNotification(leg.legCode + notification)) &&
      !(await hasSeenModal(key));
    if (!isDue) continue;
    await markModalAsSeen(key);
    return { seenFirstTime: await hasSeenNotification(`${leg.legCode}_15`) };
  }
  return null;
}
