import type { BackParams, Nested } from '@/core/navigation/params';
import type { SeatSegment } from '@/reservation/cards/seats/getDataManageSeat';
import type { SectionSeat } from './model/SeatMapDetail';

/** The stack for the seats of a booked trip. */
export interface ManageSeatsParams {
  MANAGE_SEATS_SCREEN: Pick<BackParams, 'forceBackAncillariesToTH'> | undefined;
  SEAT_MAP: SeatMapParams | undefined;
}

export interface SeatMapParams {
  /** The flight to start with: by its code, else by its airports, else the first that still has a choice. */
  segmentCode?: string;
  arrivalAirport?: string;
  departureAirport?: string;
  /** Place of the passenger in the reservation's list, infants included. */
  currentPassenger?: number;
  /** It is too late to choose on that flight. */
  isErrorDate?: boolean;
  /** The seats are those of an exchange's new flight. */
  isIrops?: boolean;
  /** Opened after an upgrade, to which there is no way back. */
  isPrevUpgrade?: boolean;
}

declare module '@/core/navigation/params' {
  interface AncillariesParams {
    MANAGE_SEATS_STACK: Nested<ManageSeatsParams>;
  }
  interface ModalParams {
    /** `flowId` names the seat map that was tapped. */
    SELECT_SEAT_MODAL: SectionSeat & { flowId: string };
    MODAL_SEATMAP_DETAIL_PASSENGER: Pick<
      SeatSegment,
      'arrivalAirport' | 'departureAirport' | 'legCode' | 'segmentCode'
    > & {
      seatAssociated: SeatSegment['seatsAssociated'];
    };
  }
}
