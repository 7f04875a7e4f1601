/*
 * Decides where a link about check-in or a travel document leads once its trip is known. Check-in
 * comes first, if it is offered; otherwise the documents screen opens, provided that somebody
 * still owes the document. When neither applies nothing is navigated, and the traveller stays on
 * the current screen.
 */
import { pendingPassengers } from '@/checkin/models/checkinProgress';
import { firstScreenOf } from '@/checkin/navigation/entrances';
import { isCheckinOffered } from '@/checkin/trip-card/useCheckinStatus';
import type { ActionServedBy } from '@/core/navigation/deepLinks';
import type { Navigation } from '@/core/navigation/navigation';
import { ReravoZozScreens, RootStackScreens } from '@/core/navigation/routes';
import { getStore } from '@/core/store/access';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { withoutDocument } from '@/reservation/model/isOnFile';
import type { LegState } from '@/reservation/model/tripState';
import { setSelectedPassengers } from '@/reservation/store/reserveFlowSlice';

type CheckinAction = ActionServedBy<'followCheckinLink'>;

/** Leads a link about check-in or documents on from the trip's screen, unless there is nothing to do. */
export function followCheckinLink(
  navigation: Navigation,
  action: CheckinAction,
  trip: FlightDetail,
  state: LegState,
): void {
  const { legCode } = state.leg;
  const now = Date.now();
  if ((action === 'CKN' || action === 'DOCUMENTS') && isCheckinOffered(now, trip, state)) {
    // Dispatched before navigating, so that the selection is in the store when the first screen of
    // check-in opens.
    getStore().dispatch(setSelectedPassengers(pendingPassengers(now, trip, legCode)));
    navigation.navigate(RootStackScreens.CHECKIN_STACK, { screen: firstScreenOf(trip, legCode) });
    return;
  }
  // A DOCUMENTS link gets here when check-in is not offered, and then asks for the passport. CKN
  // names no document and ends on the next line.
  const doc = action === 'DOCUMENTS' ? 'PASSPORT' : action;
  if (doc === 'CKN' || state.isOver || trip.isAdomesticReserveByLeg(legCode)) return;
  if (!withoutDocument(trip, doc)) return;
  navigation.navigate(RootStackScreens.TRAVEL_HUB_STACK, {
    screen: ReravoZozScreens.DOCUMENTS,
    // A link names no passenger: it is for whoever owes the document.
    params: { doc, passengerNameNumber: '' },
    initial: false,
  });
}
