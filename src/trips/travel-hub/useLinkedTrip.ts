import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { useAddTripErrors } from '@/reservation/data/adding/useAddTripErrors';
import { fetchGetReservation } from '@/reservation/data/adding/useMutationFlightDetail';
import { readReservations } from '@/reservation/data/reservationCache';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { openTripList } from '../list/openTripList';
import type { TripParams } from '../routes';

/** The trip as the airline names it: links write last names in their own way, and agencies have codes of their own. */
async function findTrip(pnr: string, lastName: string): Promise<{ pnr: string; lastName: string }> {
  const isSame = (one = '', other = ''): boolean =>
    one.localeCompare(other, undefined, { sensitivity: 'base' }) === 0;
  const held = readReservations().filter(
    ({ agencyReservationCode, reservationCode }) =>
      isSame(reservationCode, pnr) || isSame(agencyReservationCode, pnr),
  );
  const trip =
    held.find((record) => isSame(record.lastName, lastName)) ??
    held[0] ??
    (await fetchGetReservation({ isFrom: 'DeepLink', lastName, reservationCode: pnr }));
  return { pnr: trip.reservationCode, lastName: trip.lastName };
}

/**
 * Makes the trip that a link names the one that the screen shows, and fetches it if the app doesn't hold it. Nothing
 * may read the trip while `isOpening`: it would still be the one that was open before.
 */
export function useLinkedTrip(): { isOpening: boolean } {
  const { pnr = '', lastName = '' } = useRoute<TripParams, 'TripDetail'>().params ?? {};
  const navigation = useNavigation();
  const { setReservationKey } = useReservationFlow();
  const { displayAddTripError } = useAddTripErrors();
  const [opened, setOpened] = useState('');
  const [tries, setTries] = useState(1);
  const link = pnr && lastName && `${pnr}/${lastName}`;

  const open = useEffectEvent(async (isWanted: () => boolean) => {
    try {
      const names = await findTrip(pnr, lastName);
      if (!isWanted()) return;
      setReservationKey(names);
      setOpened(link);
    } catch (error) {
      if (!isWanted()) return;
      // The list comes afterwards: a browser would take the step to it for a Back that closes the alert.
      displayAddTripError(
        error,
        () => openTripList(navigation),
        () => setTries(tries + 1),
      );
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try opens the link anew
  useEffect(() => {
    if (!link) return;
    let isWanted = true;
    open(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [link, tries]);

  return { isOpening: link !== opened && link !== '' };
}
