/*
 * Declares which parameters the screens of two navigation stacks take, and adds both stacks to the
 * app's shared parameter types. It holds types only, so nothing here runs.
 */
import type { Nested } from '@/core/navigation/params';
import type { TypeOfTrip } from '@/core/reservation/typeOfTrip';

/** What a confirmation of new flights is opened with. */
export interface ConfirmationParams {
  isElegibleForBonus: boolean;
  isVoluntaryFlow: boolean;
}

/** The stack of a disruption. */
export interface IropsParams {
  BestMatch: undefined;
  AlternativeFlights: undefined;
  FilterIrops: undefined;
  FlightSummary: undefined;
  Confirmation: ConfirmationParams;
  Contact: undefined;
  /**
   * Required at every opening, and limited to these two values.
   */
  TicketsToRefund: { exchangeType: 'involuntary' | 'voluntary' };
  RefundOptions: undefined;
  CompensationSuccess: { refundOption: string };
  FlexibilityPolicy: undefined;
}

/** The stack of a change that the traveller wants. */
export interface ModifyTripParams {
  MODIFY_TRIP_SCREEN: undefined;
  RECOMMENDED_FLIGHT_SCREEN: undefined;
  FILTER_IROPS: undefined;
  FLIGHT_SUMMARY_VOLUNTARY_CHANGES: undefined;
  CONFIRMATION_MODIFY_TRIP: ConfirmationParams;
  Contact: undefined;
}

/**
 * Merges with the interfaces of that module and leaves their other entries in place. It works as
 * an augmentation because the imports above make this file a module.
 */
declare module '@/core/navigation/params' {
  interface RootParams {
    IropsView: Nested<IropsParams>;
  }
  interface AncillariesParams {
    MODIFY_TRIP_STACK: Nested<ModifyTripParams>;
  }
  interface ModalParams {
    SELECTFARE_VOLUNTARY_MODAL: { typeOfTrip?: keyof typeof TypeOfTrip };
  }
}
