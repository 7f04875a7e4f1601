/*
 * Sends the analytics event for an offer that was seen or pressed. Views pass through a
 * module-wide set of destination codes, so header and items share one report per destination,
 * while presses skip the set and are sent each time.
 */
import { HomeScreens } from '@/core/navigation/routes';
import { startEvent } from '@/telemetry/analytics/send';
import { Events, Funnels } from '@/telemetry/analytics/vocabulary';
import type { OfferedDestination } from '../perso/usePerso';
import type { offerOf } from './offer';

export type OfferKind = 'header' | 'item';

/** Destinations whose offer has been reported as seen since the app started. */
const seen = new Set<string>();

/** Reports that an offer was seen, once for each destination, or pressed. */
export function logPromotionPERSO(
  event: 'view' | 'press',
  item: OfferedDestination,
  offer: ReturnType<typeof offerOf>,
  kind: OfferKind,
): void {
  const { iata, title } = item;
  if (event === 'view') {
    // A view without a code is dropped, while a press without one still goes out, under NA.
    if (!iata || seen.has(iata)) return;
    seen.add(iata);
  }
  const { before, price, showPromotion } = offer;
  startEvent(event === 'view' ? Events.VIEW_PROMOTION : Events.SELECT_PROMOTION, () => ({
    currency: showPromotion ? offer.currency : item.currency,
    funnel_name: Funnels.BKI,
    items: [
      {
        creative_name: `${title} | ${kind === 'header' ? 'Componente principal' : 'Weekly Deals'}`,
        creative_slot: 'NA',
        discount: (showPromotion && before?.amount) || 0,
        item_id: 'm25_home_marketing_cloud',
        item_name: iata || 'NA',
        price: (showPromotion ? price?.amount : item.appPrice) || 0,
      },
    ],
    sub_funnel_name: HomeScreens.HOME,
  }));
}
