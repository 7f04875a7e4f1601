/*
 * Declares which params the screens for bags, extras and special requests take, and adds their
 * stacks to the app-wide `AncillariesParams`. It holds types only, so nothing here runs.
 */
import type { BackParams, Nested } from '@/core/navigation/params';
import type { TypeBaggage } from '@/core/reservation/bagCodes';
import type { PassengerHeaderTitle } from '@/reservation/passenger-header/typesDocuments';
import type { UpgradeParams } from './upgrades/routes';

export interface ManageBaggageParams {
  MANAGE_BAGGAGE_SCREEN: BackParams | undefined;
  ADD_EDIT_BAGGAGE: {
    passengerNameNumber: string;
    baggageType: TypeBaggage;
    doc?: PassengerHeaderTitle;
    /** The row that was pressed: a bag of the cart, or the carry-on on offer. */
    editMode?: { code: string; legCode: string };
  };
  REDEEM_BAGGAGE: { passengerNameNumber: string };
}

export interface ManageExtrasParams {
  MANAGE_EXTRAS_SCREEN: undefined;
}

export interface SpecialRequestParams {
  SPECIAL_REQUEST_SCREEN: undefined;
}

/**
 * Declaration merging: the path must name the module that declares `AncillariesParams`, or these
 * stacks would be unknown to whatever is typed by it.
 */
declare module '@/core/navigation/params' {
  interface AncillariesParams {
    MANAGE_BAGGAGE_STACK: Nested<ManageBaggageParams>;
    MANAGE_EXTRAS_STACK: Nested<ManageExtrasParams>;
    SPECIAL_REQUEST_STACK: Nested<SpecialRequestParams>;
    UPGRADE_STACK: Nested<UpgradeParams>;
  }
}
