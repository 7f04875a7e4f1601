/*
 * Drives the screen that follows a booking. It looks up the new trip and works out from it the
 * status, the deadline for paying and whether seats or bags are still open, and it hands the
 * screen its ways onward. The query that finds and saves the trip also goes to the events hook, so
 * both work on one cache entry. Leaving has a fixed order: `leaveFor` stores the next step, then
 * `leave` goes back to the booker, removes the search session, resets the form and takes that
 * step.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { ModalCatalog } from '@/core/navigation/modals';
import type { NavigationIn } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { RootStackScreens } from '@/core/navigation/routes';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAppDispatch } from '@/core/store/hooks';
import { ignoreBackKey } from '@/platform/backButton';
import { useAddReservationsFlightCentral } from '@/reservation/data/adding/useAddReservationsFlightCentral';
import { whyAllClosed } from '@/reservation/model/offers';
import { setReservationKey } from '@/reservation/store/reserveFlowSlice';
import { useFareConfiguration } from '../fares/useFareConfiguration';
import {
  navigateConfirmationToManageBaggage,
  navigateConfirmationToManageSeats,
  navigateConfirmationToReravoZoz,
} from '../funnel/navigateBooking';
import { navigateConfirmationToBooker } from '../funnel/navigateConfirmationToBooker';
import type { Booked } from '../pay/bookingPurchase';
import { useCoreAttributesToNewRelic } from '../pay/coreAttributes';
import { paymentTimeLimit } from '../pay/services';
import type { BookingTabParams } from '../routes';
import { removeSearchFlight } from '../search/searchSession';
import { resetToInitialState, setParty } from '../store/bookingFormSlice';
import { setKnownPassengers } from '../store/knownPassengersSlice';
import { bookingStatusOf } from './bookingStatus';
import { newTripQuery } from './newTrip';
import { useConfirmationEvents } from './useConfirmationEvents';

/**
 * The long staleTime keeps the limit from being asked for again while the screen is up; the gcTime
 * of 0 drops the answer once nothing uses it.
 */
const ASKED_ONCE = { gcTime: 0, staleTime: LIFETIMES.untilTheAppCloses };

/** Until when a held booking can be paid, in ms since the epoch; 0 while nobody has told. */
function useTimeLimit({ answer }: Booked, isHeld: boolean): number {
  // The empty defaults keep the query disabled: unless both times are known nothing is asked, and
  // the limit stays 0.
  const { creationDateTime = '', departureDateTime = '', reservationCode } = answer;
  const attributes = useCoreAttributesToNewRelic();
  const { fareListFromCMS, isNewBF } = useFareConfiguration();
  const fareFamily = isNewBF ? fareListFromCMS.SUMMIT_BASIC : fareListFromCMS.SUMMIT;
  const { data } = useQuery({
    queryKey: ['timeLimit', reservationCode],
    meta: { of: 'trip' },
    queryFn: () =>
      paymentTimeLimit({ attributes, creationDateTime, departureDateTime, fareFamily, reservationCode }),
    enabled: isHeld && creationDateTime !== '' && departureDateTime !== '',
    ...ASKED_ONCE,
  });
  // A missing or unreadable date parses to NaN, which `||` turns into 0, so the caller can fall
  // back to another deadline.
  return Date.parse(data?.paymentTimeLimit ?? '') || 0;
}

const WAYS = {
  MANAGE_BAGGAGE: navigateConfirmationToManageBaggage,
  MANAGE_SEAT: navigateConfirmationToManageSeats,
  TRAVEL_HUB: navigateConfirmationToReravoZoz,
};

export type NavigationManager = keyof typeof WAYS;

export function useConfirmationController(booked: Booked, navigation: NavigationIn<BookingTabParams>) {
  const { reservationCode } = booked.answer;
  const dispatch = useAppDispatch();
  const storefront = useStorefront();
  const now = useMinute();
  const { saveFlight } = useAddReservationsFlightCentral();
  const newTrip = newTripQuery(booked, saveFlight);
  const { data: trip, isError, isFetching, refetch } = useQuery(newTrip);
  // Until the lookup succeeds `trip` is undefined and the status rests on the booking's answer
  // alone.
  const status = bookingStatusOf(booked, trip);
  const timeLimit = useTimeLimit(booked, status.kind === 'held');
  useConfirmationEvents(booked, newTrip);
  // An imported function keeps its identity, so it needs no useCallback to stop the effect from
  // running again on every render.
  useFocusEffect(ignoreBackKey);
  // The route is still told to monitoring. Of those who fly nothing is left, also if the app is closed here.
  useEffect(() => {
    dispatch(setParty({ adults: [], childs: [], infants: [] }));
    dispatch(setKnownPassengers([]));
  }, [dispatch]);

  // Carries the next step to the callback below, which takes no argument. While it is unset, that
  // callback neither resets the form nor opens another screen.
  const onward = useRef<() => void>(undefined);
  // The booking's session is used up: the next search, even the same one, opens a new session.
  const leave = useNoWayBack(() => {
    navigateConfirmationToBooker(navigation);
    removeSearchFlight();
    onward.current?.();
  });
  const leaveFor = (next?: () => void): void => {
    // The reset comes before `next`, so the reservation key that `next` may dispatch is set after
    // it. The ref has to be filled before `leave` is called.
    onward.current = () => {
      dispatch(resetToInitialState());
      next?.();
    };
    leave();
  };
  /** The trip's screens work on the current reservation, fetch it if need be, and make its cart. */
  const setCurrentFlight = (): void => {
    dispatch(setReservationKey({ lastName: trip?.lastName ?? booked.lastName, pnr: reservationCode }));
  };

  const open = (kind: NavigationManager): void =>
    leaveFor(() => {
      setCurrentFlight();
      WAYS[kind](navigation, reservationCode);
    });
  // Takes the same steps as opening TRAVEL_HUB and then goes on to the payment stack, all in one
  // `leaveFor`, so the booking is left only once.
  const payNow = (): void =>
    leaveFor(() => {
      setCurrentFlight();
      WAYS.TRAVEL_HUB(navigation, reservationCode);
      navigation.navigate(RootStackScreens.PAY_RESERVATION_ONHOLD_STACK);
    });

  // `deadline` is the first value that is not 0: the limit asked for, then the trip's own. Seats
  // and bags count as closed until the trip is there.
  return {
    status,
    deadline: timeLimit || trip?.ticketTimeLimit || 0,
    /** What the new trip can still be given. */
    hasSeats: trip !== undefined && !whyAllClosed(now, trip, 'seat', storefront),
    hasBags: trip !== undefined && !whyAllClosed(now, trip, 'bag', storefront),
    isTripMissing: isError && !isFetching,
    // While this runs, isFetching is true and `isTripMissing` turns false, so the failure shows
    // again only if the new lookup fails too.
    findTrip: (): void => void refetch(),
    close: (): void => leaveFor(),
    contact: (): void => leaveFor(() => openContact(navigation)),
    open,
    /** Missing where a held trip is not paid for in the app; the trip's own screen tells how to pay then. */
    payNow: storefront.showNativeOnHold ? payNow : undefined,
    openReceipt: (): void =>
      navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.BKN_RECEIPT, booked }),
  };
}
