import { ModalCatalog } from '@/core/navigation/modals';
import type { NavigationIn } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import type { BookingFlowParams } from '../routes';
import type { PassengerDraft } from './passengerDraft';

declare module '@/core/navigation/params' {
  interface ModalParams {
    BKN_WHO_IS_TRAVELING: { passengerIndex?: number };
    BKN_EDIT_PASSENGER: {
      /** The id of the traveller in the profile. */
      savedPaxRadio: string;
      /** Asked for, so that no passport number lies among the route's parameters. */
      getPassenger: () => PassengerDraft;
      onEdited: (passenger: PassengerDraft) => void;
    };
  }
}

/** Opens the picker at a passenger, counted from 1. */
export const openWhoIsTraveling = (navigation: NavigationIn<BookingFlowParams>, passengerIndex = 1): void =>
  navigation.navigate(BookingFlowScreens.MODAL, { type: ModalCatalog.BKN_WHO_IS_TRAVELING, passengerIndex });
