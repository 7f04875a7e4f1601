import type { RouteProp } from '@react-navigation/native';
import type { ModalType } from '@/core/navigation/modals';

/** What a trip's own screen can be opened with. Its callers name the trip in the reservation flow first. */
export interface TripDetailParams {
  /** The seat map was reached from the upgrade flow, to which there is no way back. */
  isPrevUpgrade?: boolean;
  /** Both together come from a link: the screen finds the trip itself. */
  pnr?: string;
  lastName?: string;
  /** A confirmation asks for the modal of this type over the trip with this code. */
  type?: ModalType;
  reservationCode?: string;
}

export type TripDetailRoute = RouteProp<Record<string, TripDetailParams | undefined>>;

export interface TripDetailNavigation {
  navigate: (name: string, params: object) => void;
  setParams: (params: TripDetailParams) => void;
}
