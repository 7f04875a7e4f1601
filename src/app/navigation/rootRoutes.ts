import type { RootParams } from '@/core/navigation/params';
import type { LazyRoutes, LoadComponent } from '@/core/navigation/registry';
import { firstScreen } from '@/platform/firstScreen';
import { fromBookingFlow } from './loadBookingFlow';
import { fromCheckinFlow } from './loadCheckinFlow';
import { fromTripFlow } from './loadTripFlow';
import { phoneRoutes, phoneServices } from './phonesOnly';

/** The tabs, the modals and the gallery, which `RootStackScreen` adds by itself. */
type Others =
  | 'BottomTabNavigationView'
  | 'DesignGallery'
  | 'FullModal'
  | 'IconSheet'
  | 'Modal'
  | 'ModalForm'
  | 'ModalNewFeatures';

/** Stacks and screens above the tabs. A feature adds its line here. */
export const rootRoutes: LazyRoutes<RootParams, Exclude<keyof RootParams, Others>> = {
  ...phoneRoutes,
  ANCILLARIES_STACK: {
    title: 'TH_RERAVOZOZ_MANAGETRIP',
    load: () => import('./AncillariesStack'),
  },
  BOOKING_STACK: {
    title: 'GLOBAL_BOTTOM_NAV_BOOKING',
    load: fromBookingFlow('Stack'),
  },
  PAYMENT_STACK_APP: {
    title: 'TH_CART_REVIEW_AND_PAY',
    load: () => import('./PaymentStack'),
  },
  PayReservationOnHoldStack: {
    title: 'TH_CART_REVIEW_AND_PAY',
    load: () => import('@/booking/held/PayReservationOnHoldStack'),
  },
  CHECKIN_STACK: {
    title: 'CKI_CHECKINHUB_TITLE',
    load: fromCheckinFlow('Stack'),
  },
  BoardingPassRouter: {
    title: 'CKI_BOARDINGPASS_TITLE',
    load: fromCheckinFlow('BoardingPassRouter'),
    options: { animation: 'none' },
  },
  IropsView: {
    title: 'TH_RERAVOZOZ_MANAGETRIP',
    load: () => import('./IropsStack'),
  },
  FRIENDS_AND_FAMILY_STACK: {
    title: 'TH_RERAVOZOZ_MANAGETRIP',
    load: () => import('@/loyalty/benefit-sharing/FriendsAndFamilyStack'),
  },
  TRAVEL_HUB_STACK: {
    title: 'TH_MY_TRIPS_UNNAMED',
    load: fromTripFlow('Stack'),
  },
};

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
