import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';
import type { ExchangeOutcome } from '@/irops/exchange/exchangeOutcome';
import type { FlightSearch } from '@/irops/exchange/fetchSearchFlight';
import type { QuotedTicket } from '@/irops/refund/quote';
import type { RefundOption } from '@/irops/refund/refundOption';
import { resetAtLogout } from '@/member/store/resetAtLogout';
import type { ReservationRecord } from '../model/record';

/** Where a check-in flow was entered. */
export const InitialViewType = {
  HOME: 'HOME',
  PASSENGER_TO_CHECKIN: 'PASSENGER_TO_CHECKIN',
  EMPTY: 'EMPTY',
} as const;

export type InitialViewType = (typeof InitialViewType)[keyof typeof InitialViewType];

export interface ReservationKey {
  lastName: string;
  pnr: string;
  /** The trip was opened from Home. */
  isSetHome?: boolean;
}

/** A seat on a flight that is not booked yet. */
export interface ExchangeSeat {
  newSegment: { departure: string; destination: string; origin: string };
  /** Place among the passengers, from 1. */
  passenger: number;
  /** Empty for whoever has chosen none. */
  seatCode: string;
}

/** The disruption exchange in progress. Chosen flights are plain records; their models are built on reading. */
export interface IropsPnr {
  /** Tells two exchanges of one trip apart. */
  id?: string;
  /** Whether the airline has caused it, or the traveller wants it. */
  exchangeType?: 'involuntary' | 'voluntary';
  /** Until shortly before departure, sales handles a disruption; from then on the airport does. */
  isCommercial?: boolean;
  reservationCode: string;
  lastName: string;
  transactionId: string;
  /** With `execution`, the session of the disruption back end: a credential. */
  cookie: string;
  execution: string;
  iropAffected: boolean;
  /** What other flights were last asked for. */
  searched?: FlightSearch;
  selectedAlternativeFlight?: ReservationRecord;
  /** One record, or one for each changed leg. */
  selectedAlternativeLeg?: ReservationRecord | ReservationRecord[];
  selectedAlternativeFlightDeparture?: ReservationRecord;
  selectedAlternativeFlightReturn?: ReservationRecord;
  /** One for each passenger, in their order. */
  selectedSeats?: ExchangeSeat[];
  fareFamily?: string;
  fareId?: string;
  fareOptions?: unknown;
}

/** An exchange begins with its trip alone; the session comes with the first answer. */
export type IropsSelection = Pick<IropsPnr, 'reservationCode' | 'lastName' | 'transactionId'> &
  Partial<IropsPnr>;

export interface VoluntaryChange {
  flightsInfo: { arrival: string; departure: string; departureDate: string }[];
  legCode: string;
  typeOfTrip: string;
  showErrorSelectFlight?: boolean;
  showErrorSearch?: boolean;
}

export interface Refund {
  /** The trip that it is about. */
  reservationCode?: string;
  exchangeType?: 'involuntary' | 'voluntary';
  currency?: string;
  refundTotal?: number | string;
  /** Forms of payment that get the money back. */
  fops?: { fop: string }[];
  /** The chosen tickets, as they were quoted. */
  tickets?: QuotedTicket[];
  /** The trip has no other ticket left. */
  isWholeTrip?: boolean;
  /** The way in which the traveller has just asked for it; gone as soon as the request is on its way. */
  refundOption?: RefundOption;
}

/** What the flow in progress works on. Every flow sets its part before it opens a screen. */
interface ReserveFlowState {
  reservationCacheKey: ReservationKey;
  currentPnrCode: string;
  currentLastName: string;
  currentLegCode: string;
  /** Name numbers of the chosen passengers, in the order of choice. Another trip or leg empties it: they repeat there. */
  currentPassengers: string[];
  currentIropsPnr: IropsPnr;
  /** Of the last exchange that was booked; it outlives that exchange's record. */
  exchangeOutcome?: ExchangeOutcome;
  currentVoluntaryChangeReservation: VoluntaryChange;
  currentRefund: Refund;
  currentInitialViewInFlow: InitialViewType;
  /** Checked-in segment codes by reservation code, then by passenger name number. */
  segmentsWithCheckinByPax: Record<string, Record<string, string[]>>;
}

const initialState: ReserveFlowState = {
  reservationCacheKey: { lastName: '', pnr: '' },
  currentPnrCode: '',
  currentLastName: '',
  currentLegCode: '',
  currentPassengers: [],
  currentIropsPnr: {
    reservationCode: '',
    lastName: '',
    transactionId: '',
    cookie: '',
    execution: '',
    iropAffected: false,
  },
  currentVoluntaryChangeReservation: { flightsInfo: [], legCode: '', typeOfTrip: '' },
  currentRefund: {},
  currentInitialViewInFlow: InitialViewType.EMPTY,
  segmentsWithCheckinByPax: {},
};

const set = setterOf<ReserveFlowState>();

const slice = createSlice({
  name: 'reserveFlow',
  initialState,
  reducers: {
    setReservationKey: (state, { payload }: PayloadAction<ReservationKey>) => {
      if (payload.pnr !== state.currentPnrCode) state.currentPassengers = [];
      state.reservationCacheKey = payload;
      state.currentPnrCode = payload.pnr;
      state.currentLastName = payload.lastName;
    },
    setSelectedLegCode: (state, { payload }: PayloadAction<string>) => {
      if (payload !== state.currentLegCode) state.currentPassengers = [];
      state.currentLegCode = payload;
    },
    setSelectedPassengers: set('currentPassengers'),
    setSelectedIropsPnr: (state, { payload }: PayloadAction<IropsSelection>) => {
      state.currentIropsPnr = { ...initialState.currentIropsPnr, ...payload };
    },
    setExchangeOutcome: set('exchangeOutcome'),
    setSelectedVoluntaryChangePnr: set('currentVoluntaryChangeReservation'),
    /** Always a whole record: nothing of an earlier refund may get into this one. */
    setRefund: set('currentRefund'),
    setInitialViewInFlow: set('currentInitialViewInFlow'),
    setSegmentsWithCheckinByPax: (
      state,
      { payload }: PayloadAction<{ reservationCode: string; segmentsByPax: Record<string, string[]> }>,
    ) => {
      state.segmentsWithCheckinByPax[payload.reservationCode] = payload.segmentsByPax;
    },
  },
});

export const {
  setReservationKey,
  setSelectedLegCode,
  setSelectedPassengers,
  setSelectedIropsPnr,
  setExchangeOutcome,
  setSelectedVoluntaryChangePnr,
  setRefund,
  setInitialViewInFlow,
  setSegmentsWithCheckinByPax,
} = slice.actions;

/** What the flow in progress works on. The trip on show and its leg stay open, with whom a check-in was begun for. */
export const reserveFlow = resetAtLogout(slice.reducer, [
  'reservationCacheKey',
  'currentPnrCode',
  'currentLastName',
  'currentLegCode',
  'currentPassengers',
]);
