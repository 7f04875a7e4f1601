/*
 * Ties the stored flags about rides to a notice and a sheet. When a trip is opened, and again
 * after its notice is pressed, one check takes the offer that is due, reads which notice remains
 * and presents the sheet if there was an offer. With the experiment's flag off, the check on
 * opening does not run and no notice shows.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { openAddress } from '@/platform/links';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { readFlag } from '@/telemetry/experiments/useAppState';
import { useReravoZozRenderTabsController } from '../../legs/useReravoZozRenderTabsController';
import {
  dismissalOf,
  dueRideNotice,
  markModalAsSeen,
  markNotificationAsSeen,
  takeRideOffer,
} from './rideOffer';

/** The partner's page opens its app where the phone has it. */
const RIDES = 'https://m.uber.com/ul/?action=setPickup&pickup=my_location';

/** Whether the trip tells of rides to its first flight, and what the sheet about them does. */
export function useRideOfferController(leg: LegEntry) {
  const { reservationCode } = useReravoZozRenderTabsController().currentFlight;
  const sheet = useRef<SheetModalControls>(null);
  const [notice, setNotice] = useState<string | null>(null);
  const [seenFirstTime, setSeenFirstTime] = useState(false);
  const isUberReserveEnabled = readFlag('isUberReserveEnabled', true);

  const checkAndShowModal = async (): Promise<void> => {
    // Taking the offer comes first, as it stores that the offer of this window was made, and
    // dueRideNotice reads that very flag. The other way round, the notice would stay in the trip
    // after its sheet had opened.
    const offer = await takeRideOffer(Date.now(), reservationCode, leg);
    setNotice(await dueRideNotice(Date.now(), reservationCode, leg));
    if (!offer) return;
    setSeenFirstTime(offer.seenFirstTime);
    sheet.current?.present();
  };

  // Lets the effect use the leg of the latest render without running again whenever the leg object
  // changes.
  const check = useEffectEvent(checkAndShowModal);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each trip that is opened
  useEffect(() => {
    if (isUberReserveEnabled) check().catch(warn);
  }, [isUberReserveEnabled, reservationCode]);

  const close = (): void => sheet.current?.dismiss();
  return {
    sheet,
    seenFirstTime,
    showNotice: isUberReserveEnabled && notice !== null,
    onPressNotice: (): void => {
      // The mark must be stored before the check runs, since takeRideOffer passes over a window
      // whose notice is not marked.
      if (notice) markNotificationAsSeen(notice).then(checkAndShowModal).catch(warn);
    },
    close,
    reserve: (): void => {
      close();
      openAddress(RIDES);
    },
    silence: (): void => {
      close();
      markModalAsSeen(dismissalOf(leg)).catch(warn);
    },
  };
}

const warn = (error: unknown): void => console.warn('The device keeps no note of the ride offer', error);
