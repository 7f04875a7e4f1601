import type { Nested } from '@/core/navigation/params';
import type { TypeOfTrip } from '@/core/reservation/typeOfTrip';

/** The stack of a disruption. */
export interface IropsParams {
  BestMatch: undefined;
  FlightSummary: undefined;
  TicketsToRefund: { exchangeType: 'involuntary' | 'voluntary' };
}

/** The stack of a change that the traveller wants. */
export interface ModifyTripParams {
  FLIGHT_SUMMARY_VOLUNTARY_CHANGES: undefined;
}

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
