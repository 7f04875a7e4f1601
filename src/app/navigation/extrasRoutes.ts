import type { AncillariesParams } from '@/core/navigation/params';
import type { LazyRoute } from '@/core/navigation/registry';
import { AncillariesScreens } from '@/core/navigation/routes';

/** The stacks for extras of a booked trip, of which the first opens by itself. A feature adds its line here. */
export const extrasRoutes: LazyRoute<AncillariesParams>[] = [
  {
    name: AncillariesScreens.MANAGE_SEATS_STACK,
    title: 'TH_MANAGESEATS_MANAGE_SEATS_TITLE',
    load: async () => ({ default: (await import('./seatFlow')).seatFlow.Stack }),
  },
  {
    name: AncillariesScreens.MANAGE_BAGGAGE_STACK,
    title: 'TH_RERAVOZOZ_MANAGE_BAGGAGE',
    load: () => import('@/extras/baggage/ManageBaggageStack'),
  },
  {
    name: AncillariesScreens.MANAGE_EXTRAS_STACK,
    title: 'TH_MANAGE_EXTRAS_MANAGE_EXTRAS_TITLE',
    load: () => import('@/extras/manage-extras/ManageExtrasStack'),
  },
  {
    name: AncillariesScreens.SPECIAL_REQUEST_STACK,
    title: 'TH_SPECIAL_SERVICES_SR_TITLE',
    load: () => import('@/extras/special-requests/SpecialRequestStack'),
  },
  {
    name: AncillariesScreens.MODIFY_TRIP_STACK,
    title: 'TH_RERAVOZOZ_MODIFY_TRIP',
    load: () => import('./ModifyTripStack'),
  },
  {
    name: AncillariesScreens.UPGRADE_STACK,
    title: 'TH_UPGRADE_SCREEN_UPGRADE_TITLE',
    load: () => import('@/extras/upgrades/UpgradeStack'),
  },
  {
    name: AncillariesScreens.REDEMPTIONS_STACK,
    title: 'TH_RERAVOZOZ_MANAGETRIP',
    load: () => import('@/loyalty/redemption-flow/RedemptionsStack'),
  },
  {
    name: AncillariesScreens.PAYMENT_STACK,
    title: 'TH_CART_REVIEW_AND_PAY',
    load: () => import('./PaymentStack'),
  },
];
