import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import type { Copy } from '@/core/copy/translate';
import type { FareFamilyClass } from '../model/fareRules';
import type { CartSeatEntry, Party } from '../model/party';
import type { SectionSeat } from '../model/SeatMapDetail';
import type { SeatMapResponse } from '../model/seatMapResponse';

export const TypeFlowSeatmap = { BOOKING: 'BOOKING', TRAVEL_HUB: 'TRAVEL_HUB', IROPS: 'IROPS' } as const;

/** Why there is no map to show. */
export interface SeatMapProblem {
  title: Copy;
  message: Copy;
  /** Fills the title's placeholder of that name. */
  operatingCarrier?: string;
  /** Given where asking again may help. */
  retry?: () => void;
}

export const UNAVAILABLE: SeatMapProblem = {
  title: 'TH_SEATMAP_ERROR_UNAVAILABLE',
  message: 'TH_SEATMAP_NOT_AVAILABLE',
};

export const notLoaded = (retry: () => void): SeatMapProblem => ({
  title: 'TH_SEATMAP_ERROR_UNAVAILABLE',
  message: 'TH_SEATMAP_NOT_LOADED',
  retry,
});

export const operatedBy = (operatingCarrier: string): SeatMapProblem => ({
  title: 'TH_SEATMAP_OA_TITLE',
  message: 'TH_SEATMAP_OA_DESC',
  operatingCarrier,
});

/** What taking a seat would come to. Without one it costs what the map says, in money. */
export interface SeatOffer {
  /** The name of what pays for the seat. */
  benefit?: Copy;
  /** The seat can be paid with points. `remaining` is missing while the member's balance is not known. */
  points?: { remaining?: number };
  /** Not known yet; the seat cannot be taken before it is. */
  isLoading?: boolean;
  /** Nobody knows whether a benefit would pay for it; this asks again. */
  retryBenefits?: () => void;
}

/** What the traveller has confirmed in the modal. */
export interface TakenSeat extends SectionSeat {
  isCashPayment: boolean;
  /** Turns the modal's choice to money. */
  payWithCard: () => void;
  /** Presses the modal's button again. */
  retry: () => void;
}

/** All that the two seat maps and their modal know of what they serve: a booked trip, a booking or an exchange. */
export interface SeatFlow {
  /** A booking has a modal route of its own. */
  flow: keyof typeof TypeFlowSeatmap;

  /** The flight shown. */
  segment?: {
    segmentCode: string;
    aircraftType: string;
    bookingClass: string;
    fareFamily: string;
    operatingCarrier: string;
  };
  /** Decides which sections of that flight are open. */
  fareClass: FareFamilyClass;
  /** As it came, with the flight shown as its first map: the screen applies the rules. None while it loads. */
  map?: SeatMapResponse;
  /** Shown in place of the map. The screen itself knows of an empty answer and of an aircraft that it cannot draw. */
  problem?: SeatMapProblem;
  isNewBF: boolean;
  /** Nothing charges a seat in this flow. */
  hidesPrices?: boolean;
  /** The headings name a price in points too. */
  showPointsAvailable?: boolean;

  party: Party;
  /** Who is being seated. */
  passengerNameNumber: string;
  selectPassenger: (passengerNameNumber: string) => void;
  /** The seats chosen in this flow, on any flight. */
  allSeatsinCart: readonly CartSeatEntry[];

  /** No tap counts, as while the chosen seats are being saved. */
  isLocked?: boolean;
  offerOf?: (seat: SectionSeat) => SeatOffer;
  /** The modal's button, which closes on true. One runs at a time. The flow itself says what went wrong. */
  takeSeat: (seat: TakenSeat) => Promise<boolean>;
  /** A tap on the seat that this passenger has chosen in this flow. No other tap counts until it has ended. */
  removeSeat: (seat: SectionSeat) => unknown;

  /** Above the travellers: which flight this is, and the way to the others. */
  header?: ReactNode;
  /** What stands in the footer, also while there is no map. */
  footer?: ReactNode;
}

/** Works out a `SeatFlow` from its route, and puts `<SeatMapProvider flow={…}>` around its children. */
export type SeatFlowComponent = ComponentType<PropsWithChildren<{ isSectionList?: boolean }>>;
