import type { LoadComponent } from '@/core/navigation/registry';
import type { AncillariesScreen } from '@/core/navigation/routes';
import { AncillariesScreens } from '@/core/navigation/routes';

/** The stacks for extras of a booked trip, the first one being what opens by itself. A feature adds how its stack is loaded. */
export const extrasRoutes: { name: AncillariesScreen; load?: LoadComponent }[] = [
  { name: AncillariesScreens.MANAGE_SEATS_STACK },
  { name: AncillariesScreens.MANAGE_BAGGAGE_STACK },
  { name: AncillariesScreens.PAYMENT_STACK, load: () => import('./PaymentStack') },
  { name: AncillariesScreens.SPECIAL_REQUEST_STACK },
  { name: AncillariesScreens.MANAGE_EXTRAS_STACK },
  { name: AncillariesScreens.MODIFY_TRIP_STACK },
  { name: AncillariesScreens.UPGRADE_STACK },
  { name: AncillariesScreens.REDEMPTIONS_STACK },
];
