/*
 * Names the stacks and screens for bags, carry-on and seats, and types the params that each route
 * takes. The keys of the param types repeat the string values of the screen constants, so a
 * renamed screen has to change in both places.
 */
import type { Copy } from '@/core/copy/translate';
import type { Nested } from '@/core/navigation/params';
import type { CarryOnLeg } from './carry-on/carryOnLeg';

export const BKN_MANAGE_BAGGAGE_STACK_ID = 'BKN_MANAGE_BAGGAGE_STACK_ID';
/**
 * The value spells CARRYON in one word, unlike the constant's name, so neither can be derived from
 * the other.
 */
export const BKN_MANAGE_CARRY_ON_STACK_ID = 'BKN_MANAGE_CARRYON_STACK_ID';
export const BKN_MANAGE_SEATS_STACK_ID = 'BKN_MANAGE_SEATS_STACK_ID';

export const ManageBaggageBKNScreens = {
  BAGGAGE_DETAIL: 'BaggageDetail',
  MANAGE_BAGGAGE: 'ManageBaggageBooking',
  SPECIAL_BAGGAGE: 'SpecialBaggage',
} as const;

export const ManageCarryOnBKNScreens = {
  CARRY_ON_DETAIL: 'CarryOnDetail',
  MANAGE_CARRY_ON: 'ManageCarryOnBooking',
} as const;

export const ManageSeatsBKNScreens = {
  MANAGE_SEATS: 'ManageSeatsBooking',
  SEATMAP: 'SeatmapBooking',
  SEATS_DETAIL: 'SeatsDetail',
} as const;

/** A `baggageList` travels as JSON text: each screen works on a copy of its own. */
export interface BaggageParams {
  ManageBaggageBooking: undefined;
  /**
   * `legIndex` is a position in the parsed `baggageList`, so the list must keep its order on the
   * way. With `hasAllFlights` a change on that leg is carried over to the others.
   */
  SpecialBaggage: { baggageList: string; hasAllFlights: boolean; legIndex: number };
  BaggageDetail: {
    baggageList: string;
    currencyCode: string;
    hasCarryOn: boolean;
    totalOfAncillaries: string;
    totalOfAncillariesWithoutTaxes: string;
  };
}

export interface CarryOnParams {
  ManageCarryOnBooking: undefined;
  CarryOnDetail: {
    /**
     * Passed as objects, not as JSON text like a `baggageList`.
     */
    carryOnList: CarryOnLeg[];
    title?: Copy;
    total: number;
    totalTaxes: number;
    totalWithoutTaxes: number;
  };
}

export interface SeatsParams {
  ManageSeatsBooking: { title?: Copy } | undefined;
  /** Without a segment the map of the first flight shows. */
  SeatmapBooking: { hasZQPlusForceSelectSeats?: boolean; legCode?: string; segmentCode?: string } | undefined;
  SeatsDetail: undefined;
}

/** The three steps for extras, as routes of the booking stack. */
export interface BookingExtrasParams {
  ManageBaggageBKNStack: Nested<BaggageParams>;
  ManageCarryOnBKNStack: Nested<CarryOnParams>;
  ManageSeatsBKNStack: Nested<SeatsParams>;
}
