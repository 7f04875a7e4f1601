import { useAppDispatch } from '@/core/store/hooks';
import {
  changeFriendsAndFamily,
  changeNotificationSalesAndOffersPush,
  changeNotificationTripUpdatePush,
} from './appFunctionsSlice';

/** Each flips one of the traveller's choices, which `useAppFunctions` reads: to share benefits, and the two pushes. */
// Kept, though nothing uses it yet.
export function useAppFunctionsActions() {
  const dispatch = useAppDispatch();
  return {
    switchFriendsAndFamily: () => void dispatch(changeFriendsAndFamily()),
    switchNotificationSalesAndOffersPush: () => void dispatch(changeNotificationSalesAndOffersPush()),
    switchNotificationTripUpdatePush: () => void dispatch(changeNotificationTripUpdatePush()),
  };
}
