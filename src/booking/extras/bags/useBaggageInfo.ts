import type { Products } from '../../cart/Products';
import { useProducts } from '../../cart/useProducts';
import { useBenefits } from '../../fares/useBenefits';
import { useFareConfiguration } from '../../fares/useFareConfiguration';
import type { OffersSettings } from '../offers/useAncillaryBaggage';
import { useAncillaryBaggage } from '../offers/useAncillaryBaggage';
import { buildBaggageList } from './initialBaggageList';

/** The bag offers, what the fares in the cart include, and the baggage list that is made of both. */
export function useBaggageInfo(settings: OffersSettings = {}) {
  const { automaticFetch } = settings;
  const offers = useAncillaryBaggage(settings);
  const { products: cart } = useProducts();
  const { isNewBF } = useFareConfiguration();
  const first = cart.getFirstLeg()?.fare.fareFamily ?? '';
  const second = cart.getSecondLeg()?.fare.fareFamily ?? first;
  const outbound = useBenefits({ automaticFetch, fareFamily: first, odMigrationCode: isNewBF });
  const inbound = useBenefits({ automaticFetch, fareFamily: second, odMigrationCode: isNewBF });
  const unknown = [outbound, inbound].filter(({ data }) => !data.checkedBags);

  return {
    ...offers,
    getBaggageByLegCode: (legCode: string) => ({
      carryOn: offers.data.getCarryOnByLegCode(legCode),
      extraBagsLeg: offers.data.getExtraBagsByLegCode(legCode),
      extraBagsLightLeg: offers.data.getExtraBagsLightByLegCode(legCode),
      specialBagsLeg: offers.data.getSpecialBagsByLegCode(legCode),
    }),
    getInitialBaggageList: ({ currencyCode, products }: { currencyCode: string; products: Products }) =>
      buildBaggageList({
        currencyCode,
        included: [outbound.data, inbound.data],
        offers: offers.data,
        products,
      }),
    /** There are offers, and it is known what the fares include: else a bag that is free would be sold. */
    canSell: offers.hasOffers && unknown.length === 0,
    isAsking: offers.isLoading || unknown.some(({ isLoading }) => isLoading),
    askAgain: (): void => {
      offers.ancillaryBaggageCall();
      for (const benefits of unknown) benefits.refetch();
    },
  };
}
