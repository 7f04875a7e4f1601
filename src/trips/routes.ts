import type { CheckinParams, DocumentsParams } from '@/checkin/routes';
import type { Copy } from '@/core/copy/translate';
import type { TripLink } from '@/core/navigation/deepLinks';
import type { Nested } from '@/core/navigation/params';

/** The stack of the My Trips tab. */
export interface MyTripsParams {
  MyTripsList: MyTripsListParams | undefined;
}

/** Opened by a link, it gets all of the link. */
export interface MyTripsListParams extends Partial<TripLink> {
  /** Code of the trip that was added just now. */
  addedTrip?: string;
}

/** The stack of one trip. */
export interface TripParams {
  TripDetail: TripDetailParams | undefined;
  /** `nameNumber` names the passenger in the trip in progress. Set the leg on show in the reservation flow first. */
  PASSENGER_DETAILS: { nameNumber: string; firstName: string; lastName: string };
  Documents: DocumentsParams;
  STAND_BY_UPGRADE_LIST: CheckinParams['STAND_BY_UPGRADE_LIST'];
}

/** What a trip's own screen can be opened with. Its callers name the trip in the reservation flow first. */
interface TripDetailParams {
  /** The seat map was reached from the upgrade flow, to which there is no way back. */
  isPrevUpgrade?: boolean;
  /** Both together come from a link: the screen finds the trip itself. */
  pnr?: string;
  lastName?: string;
  /** A confirmation asks for the modal of this type over the trip with this code. */
  type?: 'CONTACT_INFORMATION_FORM';
  reservationCode?: string;
}

/** What the openers of the modal that adds a trip say about themselves. */
interface AddTripParams {
  /** Name of the screen that the traveller comes from and goes back to. */
  sourceScreen?: string;
  isHome?: boolean;
  isIropsDeeplink?: boolean;
  /** What a link has said about the trip; it is only typed, not looked up. */
  pnr?: string;
  lastName?: string;
}

declare module '@/core/navigation/params' {
  interface RootParams {
    TRAVEL_HUB_STACK: Nested<TripParams>;
  }
  interface TabParams {
    MyTrips: Nested<MyTripsParams> | { isHomePreviousScreen: boolean };
  }
  interface ModalParams {
    ADD_TRIP_MODAL: AddTripParams;
    CONTACT_INFORMATION_FORM: { reservationCode: string };
    /** `information` is the text under the title. */
    MODAL_SUPPORT: { title: Copy; information: Copy };
  }
}
