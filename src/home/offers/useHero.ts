import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { hasExpired } from '../perso/expiry';
import type { OfferedDestination } from '../perso/usePerso';
import { usePerso } from '../perso/usePerso';
import type { HomePromotion } from './promotions';
import { useHomePromotions } from './promotions';

/** A destination on offer for the member, or else what the airline promotes. */
export interface Hero {
  offer?: OfferedDestination;
  promotion?: HomePromotion;
}

/** Prices and discounts may be others at the next start, so the device keeps none. */
const withoutPrices = ({ offer, promotion }: Hero): Hero =>
  offer
    ? {
        offer: {
          ...offer,
          appPrice: undefined,
          discountAmount: undefined,
          minimumAppPrice: undefined,
          promotion: undefined,
        },
      }
    : { promotion: promotion && { ...promotion, description: '' } };

const keyOf = (language: string) => ['homeHero', language];

/** What stands at the head of Home for a member without trips: that of the last visit, until today's is known. */
export function useHero() {
  const language = useLanguageCode();
  const now = useMinute();
  const { data, isError, isLoading, itemHeader } = usePerso();
  const promotions = useHomePromotions(!isLoading && !itemHeader);
  const { data: held } = useQuery<Hero>({ queryKey: keyOf(language), queryFn: skipToken });

  const isWaiting = isLoading || promotions.isLoading;
  const found: Hero = { offer: itemHeader, promotion: promotions.main };
  const title = itemHeader?.title ?? promotions.main?.title;
  /** The title of what was found; empty if there is nothing to show, and missing until that is sure. */
  const known = title ?? (isWaiting || isError || promotions.isError ? undefined : '');

  const hold = useEffectEvent(() => queryClient.setQueryData(keyOf(language), withoutPrices(found)));
  useEffect(() => {
    if (known !== undefined) hold();
  }, [known]);

  const isStillOn = held && !hasExpired(now, held.offer?.expirationdate);
  return {
    data,
    hero: known !== undefined || !isStillOn ? found : held,
    isError: isError || promotions.isError,
    isLoading: isWaiting,
  };
}
