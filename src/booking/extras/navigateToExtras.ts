/*
 * Opens the steps for bags, carry-on and seats from elsewhere in the booking. Each function names
 * the stack and, nested in its parameters, the screen inside it, so the target does not depend on
 * the stack's first screen.
 */
import type { Navigation, NavigationIn } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import type { BookingExtrasParams, SeatsParams } from './routes';
import { ManageBaggageBKNScreens, ManageCarryOnBKNScreens, ManageSeatsBKNScreens } from './routes';

/** The navigation of any screen inside the booking stack. */
type From = Navigation | null | undefined;

/**
 * A cast with no effect at run time, so the caller must pass a navigation that can reach the
 * booking stack. Null and undefined pass through to the ?. of the callers, where nothing happens.
 */
const inBooking = (navigation: From) => navigation as NavigationIn<BookingExtrasParams> | null | undefined;

export const navigateBookingFlowToManageBaggage = (navigation: From): void =>
  inBooking(navigation)?.navigate(BookingFlowScreens.BKN_MANAGE_BAGGAGE_STACK, {
    screen: ManageBaggageBKNScreens.MANAGE_BAGGAGE,
  });

export const navigateBookingFlowToManageCarryOn = (navigation: From): void =>
  inBooking(navigation)?.navigate(BookingFlowScreens.BKN_MANAGE_CARRY_ON_STACK, {
    screen: ManageCarryOnBKNScreens.MANAGE_CARRY_ON,
  });

/**
 * params are meant for the inner screen and so lie beside its name, not at the level of the stack.
 */
export const navigateBookingFlowToManageSeats = (
  navigation: From,
  params?: SeatsParams['ManageSeatsBooking'],
): void =>
  inBooking(navigation)?.navigate(BookingFlowScreens.BKN_MANAGE_SEATS_STACK, {
    screen: ManageSeatsBKNScreens.MANAGE_SEATS,
    params,
  });

export const navigateManageSeatToSeatmap = (navigation: From, params?: SeatsParams['SeatmapBooking']): void =>
  inBooking(navigation)?.navigate(BookingFlowScreens.BKN_MANAGE_SEATS_STACK, {
    screen: ManageSeatsBKNScreens.SEATMAP,
    params,
  });
