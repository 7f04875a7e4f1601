/*
 * Maps the stacks for a booked trip's extras to a page title and a `load` that imports the stack
 * only when it is opened. The order of the entries matters, because the first is the one shown
 * when no route is named.
 */
import type { AncillariesParams } from '@/core/navigation/params';
import type { LazyRoutes } from '@/core/navigation/registry';

/** The stacks for extras of a booked trip, of which the first opens by itself. A feature adds its line here. */
export const extrasRoutes: LazyRoutes<AncillariesParams> = {
  MANAGE_SEATS_STACK: {
    title: 'TH_MANAGESEATS_MANAGE_SEATS_TITLE',
    // `seatFlow` is a named export that holds several parts, so its `Stack` is wrapped as
    // `default`, the shape a `load` must return.
    load: async () => ({ default: (await import('./seatFlow')).seatFlow.Stack }),
  },
  MANAGE_BAGGAGE_STACK: {
    title: 'TH_RERAVOZOZ_MANAGE_BAGGAGE',
    load: () => import('@/extras/baggage/ManageBaggageStack'),
  },
  MANAGE_EXTRAS_STACK: {
    title: 'TH_MANAGE_EXTRAS_MANAGE_EXTRAS_TITLE',
    load: () => import('@/extras/manage-extras/ManageExtrasStack'),
  },
  SPECIAL_REQUEST_STACK: {
    title: 'TH_SPECIAL_SERVICES_SR_TITLE',
    load: () => import('@/extras/special-requests/SpecialRequestStack'),
  },
  MODIFY_TRIP_STACK: {
    title: 'TH_RERAVOZOZ_MODIFY_TRIP',
    load: () => import('./ModifyTripStack'),
  },
  UPGRADE_STACK: {
    title: 'TH_UPGRADE_SCREEN_UPGRADE_TITLE',
    load: () => import('@/extras/upgrades/UpgradeStack'),
  },
  REDEMPTIONS_STACK: {
    title: 'TH_RERAVOZOZ_MANAGETRIP',
    load: () => import('@/loyalty/redemption-flow/RedemptionsStack'),
  },
  PAYMENT_STACK: {
    title: 'TH_CART_REVIEW_AND_PAY',
    load: () => import('./PaymentStack'),
  },
};
