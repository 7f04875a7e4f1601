import { firstScreenOf } from '@/checkin/navigation/entrances';
import { isCheckinOffered } from '@/checkin/trip-card/useCheckinStatus';
import { isBuilt } from '@/core/navigation/built';
import type { Place } from '@/core/navigation/navigation';
import type { DeepLinkKind } from '@/core/navigation/routes';
import { ReravoZozScreens, RootStackScreens } from '@/core/navigation/routes';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { isOnFile } from '@/reservation/model/isOnFile';
import type { LegState } from '@/reservation/model/tripState';

const DOCUMENTS = { PASSPORT: 'passport', VISA: 'visa', RESIDENCE: 'permanentResidentCard' } as const;

const isDocument = (action: string): action is keyof typeof DOCUMENTS => Object.hasOwn(DOCUMENTS, action);

/** Where a link about check-in or documents leads from the trip's screen; nowhere when there is nothing to do. */
export function placeOfLink(
  now: number,
  action: DeepLinkKind,
  trip: FlightDetail,
  state: LegState,
): Place | undefined {
  const { legCode } = state.leg;
  const isOpen = isCheckinOffered(now, trip, state);
  if (action === 'CKN' || (action === 'DOCUMENTS' && isOpen)) {
    const params = { screen: firstScreenOf(trip, legCode) };
    return isOpen ? { name: RootStackScreens.CHECKIN_STACK, params } : undefined;
  }
  const doc = action === 'DOCUMENTS' ? 'PASSPORT' : action;
  if (
    !isDocument(doc) ||
    !isBuilt('TRAVEL_DOCUMENTS') ||
    state.isOver ||
    trip.isAdomesticReserveByLeg(legCode)
  )
    return undefined;
  // A link names no passenger: it is for the first who lacks the document.
  const passenger = trip.passengers.find(({ passengerInfo }) => !isOnFile(passengerInfo[DOCUMENTS[doc]]));
  return (
    passenger && {
      name: RootStackScreens.TRAVEL_HUB_STACK,
      params: {
        screen: ReravoZozScreens.DOCUMENTS,
        params: { doc, passengerNameNumber: passenger.passengerNameNumber },
        initial: false,
      },
    }
  );
}
