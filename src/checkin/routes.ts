import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Nested } from '@/core/navigation/params';
import type { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';

/** The stack of check-in. Its screens work on the trip and the leg that the reservation flow names: set both first. */
export interface CheckinParams {
  ConfirmationCarryOn: undefined;
  ReservationHold: undefined;
  PassengersToCKI: undefined;
  Documents: DocumentsParams;
  HazmatPolicy: undefined;
  CheckinReview: undefined;
  CheckinInelegible: undefined;
  BoardingPassHub: BoardingPassParams | undefined;
  /** Shows the passes of the flow's chosen passengers; with nobody chosen, those of all who are checked in. */
  BoardingPassReview: BoardingPassParams | undefined;
  /** Names the pass: its code is no route parameter, which monitoring would learn. */
  ExpandedBoardingPassQR: {
    reservationCode: string;
    legCode: string;
    segmentCode: string;
    passengerNameNumber: string;
  };
  /** `isStandby`: it begins with the standby list. */
  STAND_BY_UPGRADE_LIST: { legCode: string; isStandby?: boolean };
}

/** All forms are one route, whose parameters change from form to form. */
export interface DocumentsParams {
  doc: TypesDocuments;
  /** Empty for whoever owes the document, which the airline has to say first. */
  passengerNameNumber: string;
  /** The form was opened from the passenger's modal, which comes back when all is saved. */
  reopensPassengerInfo?: boolean;
}

/** Parameters that repeat what the reservation flow names already. */
export interface BoardingPassParams {
  currentLastName?: string;
  legCode?: string;
  reservationCode?: string;
}

/** A leg by all its names. */
export interface PassNames {
  currentLastName: string;
  currentLegCode: string;
  currentPnrCode: string;
}

declare module '@/core/navigation/params' {
  interface ModalParams {
    BOARDING_PASS_PERSIST: { persisted: PassNames };
    PASSENGER_INFO: { passengerNameNumber: string };
  }
  interface RootParams {
    CHECKIN_STACK: Nested<CheckinParams>;
    /** Forwards to the passes of the flow's leg, or to the given screen. */
    BoardingPassRouter: NavigatorScreenParams<CheckinParams> | undefined;
  }
}
