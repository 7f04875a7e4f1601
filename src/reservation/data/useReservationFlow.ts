/*
 * Joins the `reserveFlow` slice of the store with functions that dispatch its actions, so one call
 * gives a screen both the values and the means to change them. A setter writes to the store, not
 * to the object already returned: the caller sees the new value when it renders again.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type {
  InitialViewType,
  IropsSelection,
  Refund,
  ReservationKey,
  VoluntaryChange,
} from '../store/reserveFlowSlice';
import {
  setInitialViewInFlow,
  setRefund,
  setReservationKey,
  setSegmentsWithCheckinByPax,
  setSelectedIropsPnr,
  setSelectedLegCode,
  setSelectedPassengers,
  setSelectedVoluntaryChangePnr,
} from '../store/reserveFlowSlice';

type CheckedInSegments = Parameters<typeof setSegmentsWithCheckinByPax>[0];

/** What the flow in progress works on, each part with its setter. Set the parts a screen needs before opening it. */
export function useReservationFlow() {
  const dispatch = useAppDispatch();
  // Selects the slice whole, so a change to any part of it redraws the caller, also a part that it
  // does not use.
  const flow = useAppSelector((state) => state.reserveFlow);
  // Object and setters are built by each call, so an effect should not count on their identity.
  return {
    ...flow,
    /** Names the reservation that `useFlightDetail` serves without arguments. */
    setReservationKey: (key: ReservationKey): void => {
      dispatch(setReservationKey(key));
    },
    setSelectedLegCode: (legCode: string): void => {
      dispatch(setSelectedLegCode(legCode));
    },
    setSelectedPassengers: (nameNumbers: string[]): void => {
      dispatch(setSelectedPassengers(nameNumbers));
    },
    setSelectedIropsPnr: (exchange: IropsSelection): void => {
      dispatch(setSelectedIropsPnr(exchange));
    },
    setSelectedVoluntaryChangePnr: (change: VoluntaryChange): void => {
      dispatch(setSelectedVoluntaryChangePnr(change));
    },
    setRefund: (refund: Refund): void => {
      dispatch(setRefund(refund));
    },
    setInitialViewInFlow: (view: InitialViewType): void => {
      dispatch(setInitialViewInFlow(view));
    },
    setSegmentsWithCheckinByPax: (segments: CheckedInSegments): void => {
      dispatch(setSegmentsWithCheckinByPax(segments));
    },
  };
}
