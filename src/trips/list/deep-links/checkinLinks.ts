import { firstScreenOf } from '@/checkin/navigation/entrances';
import { isCheckinOffered } from '@/checkin/trip-card/useCheckinStatus';
import type { ActionServedBy } from '@/core/navigation/deepLinks';
import type { Navigation } from '@/core/navigation/navigation';
import { ReravoZozScreens, RootStackScreens } from '@/core/navigation/routes';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { isOnFile } from '@/reservation/model/isOnFile';
import type { LegState } from '@/reservation/model/tripState';

type CheckinAction = ActionServedBy<'followCheckinLink'>;

const DOCUMENTS = {
  PASSPORT: 'passport',
  VISA: 'visa',
  RESIDENCE: 'permanentResidentCard',
} as const satisfies Record<Exclude<CheckinAction, 'CKN' | 'DOCUMENTS'>, string>;

/** Leads a link about check-in or documents on from the trip's screen, unless there is nothing to do. */
export function followCheckinLink(
  navigation: Navigation,
  action: CheckinAction,
  trip: FlightDetail,
  state: LegState,
): void {
  const { legCode } = state.leg;
  if ((action === 'CKN' || action === 'DOCUMENTS') && isCheckinOffered(Date.now(), trip, state)) {
    navigation.navigate(RootStackScreens.CHECKIN_STACK, { screen: firstScreenOf(trip, legCode) });
    return;
  }
  const doc = action === 'DOCUMENTS' ? 'PASSPORT' : action;
  if (doc === 'CKN' || state.isOver || trip.isAdomesticReserveByLeg(legCode)) return;
  // A link names no passenger: it is for the first who lacks the document.
  const passenger = trip.passengers.find(({ passengerInfo }) => !isOnFile(passengerInfo[DOCUMENTS[doc]]));
  if (!passenger) return;
  navigation.navigate(RootStackScreens.TRAVEL_HUB_STACK, {
    screen: ReravoZozScreens.DOCUMENTS,
    params: { doc, passengerNameNumber: passenger.passengerNameNumber },
    initial: false,
  });
}
