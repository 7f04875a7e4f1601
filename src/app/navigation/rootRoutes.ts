import type { RootParams } from '@/core/navigation/params';
import type { LazyRoute, LoadComponent } from '@/core/navigation/registry';
import { RootStackScreens } from '@/core/navigation/routes';
import { firstScreen } from '@/platform/firstScreen';
import { fromBookingFlow } from './loadBookingFlow';
import { fromCheckinFlow } from './loadCheckinFlow';
import { fromTripFlow } from './loadTripFlow';
import { phoneRoutes, phoneServices } from './phonesOnly';

/** Stacks and screens above the tabs. A feature adds its line here. */
export const rootRoutes: LazyRoute<RootParams>[] = [
  ...phoneRoutes,
  {
    name: RootStackScreens.ANCILLARIES_STACK,
    title: 'TH_RERAVOZOZ_MANAGETRIP',
    load: () => import('./AncillariesStack'),
  },
  {
    name: RootStackScreens.BOOKING_STACK,
    title: 'GLOBAL_BOTTOM_NAV_BOOKING',
    load: fromBookingFlow('Stack'),
  },
  {
    name: RootStackScreens.PAYMENT_STACK_APP,
    title: 'TH_CART_REVIEW_AND_PAY',
    load: () => import('./PaymentStack'),
  },
  {
    name: RootStackScreens.PAY_RESERVATION_ONHOLD_STACK,
    title: 'TH_CART_REVIEW_AND_PAY',
    load: () => import('@/booking/held/PayReservationOnHoldStack'),
  },
  {
    name: RootStackScreens.CHECKIN_STACK,
    title: 'CKI_CHECKINHUB_TITLE',
    load: fromCheckinFlow('Stack'),
  },
  {
    name: RootStackScreens.BOARDING_PASS_ROUTER,
    title: 'CKI_BOARDINGPASS_TITLE',
    load: fromCheckinFlow('BoardingPassRouter'),
    options: { animation: 'none' },
  },
  {
    name: RootStackScreens.IROPS_VIEW,
    title: 'TH_RERAVOZOZ_MANAGETRIP',
    load: () => import('./IropsStack'),
  },
  {
    name: RootStackScreens.FRIENDS_AND_FAMILY_STACK,
    title: 'TH_RERAVOZOZ_MANAGETRIP',
    load: () => import('@/loyalty/benefit-sharing/FriendsAndFamilyStack'),
  },
  {
    name: RootStackScreens.TRAVEL_HUB_STACK,
    title: 'TH_MY_TRIPS_UNNAMED',
    load: fromTripFlow('Stack'),
  },
];

/**
 * What works beside the screens for as long as the app runs, and draws nothing. A feature adds its line here. All of it
 * waits for the first screen, whose time it would take.
 */
export const rootServices = [
  () => import('@/booking/start-up/BookingStartUp'),
  () => import('@/trips/list/TripUpdates'),
  () => import('@/checkin/boarding-pass/bar/PassCleanUp'),
  () => import('@/notifications/NotificationsAtWork'),
  () => import('@/member/personalisation/ViewEvents'),
  ...phoneServices,
].map(
  (load: LoadComponent): LoadComponent =>
    () =>
      firstScreen.then(load),
);
