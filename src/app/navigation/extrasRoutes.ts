import type { AncillariesParams } from '@/core/navigation/params';
import type { LazyRoute } from '@/core/navigation/registry';
import { AncillariesScreens } from '@/core/navigation/routes';

/** The stacks for extras of a booked trip. A feature adds its line here; a stack without one says that it is to come. */
export const extrasRoutes: LazyRoute<AncillariesParams>[] = [
  {
    name: AncillariesScreens.PAYMENT_STACK,
    title: 'TH_CART_REVIEW_AND_PAY',
    load: () => import('./PaymentStack'),
  },
];
