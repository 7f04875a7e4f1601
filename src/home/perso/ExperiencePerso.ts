import type { Campaign, ProductAttributes } from '@/member/personalisation/campaigns';
import { destinationOf } from '@/member/personalisation/campaigns';

/** What an offer is based on. */
const PromotionType = { CART: 1, LAST_SEARCH: 2, SEVERAL: 3 } as const;

interface Source {
  campaignId: string;
  campaignName: string;
  experienceId: string;
  promotionType?: number;
}

/** An offer for one destination. */
export interface DestinationPromotion {
  destination: string;
  /** Absent where there is none; the text may still be no number. */
  price?: string;
  priceMax?: string;
  /** The currency of the price: "MXN" or "USD". */
  priceCurrency?: string;
  campaign: Source;
  campaignProduct?: Source & { products: ProductAttributes[] };
}

/** "MX$1,899.00" is "1899.00"; nothing for an empty text. */
export const cleanPrice = (text?: string | null): string | undefined =>
  text ? text.replace(/[^\d.]/g, '') : undefined;

const currencyOf = (price: string): string | undefined =>
  price ? (price.split('$')[0] === 'MX' ? 'MXN' : 'USD') : undefined;

/** The second end of "MEX-CUN" or "MEX_CUN". */
const endOf = (route: string): string => route.split(/[-_]/)[1] ?? '';

/** The experience that the marketing cloud has chosen for a member's first screen. */
export class ExperiencePerso {
  /** Code of the main destination; empty without one. */
  readonly iata: string = '';
  /** The route or the code that it came from. */
  readonly iataOriginDestiny: string = '';
  readonly campaignResponse?: Campaign;
  /** The campaign whose products are recommended, among several. */
  readonly campaignProducts?: Campaign;
  readonly promotionType?: number;

  constructor(campaigns: readonly Campaign[]) {
    const [first] = campaigns;
    if (!first) return;
    if (campaigns.length > 1) {
      const product = first.payload.products[0];
      const known = campaigns.find(({ payload }) => payload.CART_originDestiny1 || payload.LastBusqueda);
      const { CART_originDestiny1: route = '', LastBusqueda: search = '' } = known?.payload ?? {};
      this.iata = (product && destinationOf(product)) || search || endOf(route);
      this.iataOriginDestiny = (product && destinationOf(product)) || search || route;
      this.campaignResponse = campaigns.find(({ payload }) => payload.promotions.length > 0);
      this.campaignProducts = campaigns.find(({ payload }) => payload.products.length > 0);
      this.promotionType = PromotionType.SEVERAL;
      return;
    }
    const { CART_originDestiny1: route, LastBusqueda: search } = first.payload;
    this.campaignResponse = first;
    if (first.experienceName === 'Experience 1') {
      this.iata = endOf(route);
      this.iataOriginDestiny = route;
      this.promotionType = PromotionType.CART;
    } else if (first.experienceName === 'Experience 2') {
      this.iata = search;
      this.iataOriginDestiny = search;
      this.promotionType = PromotionType.LAST_SEARCH;
    }
  }

  /** The main destination, then those on offer, which may repeat it. */
  get iatas(): string[] {
    const offered = this.campaignResponse?.payload.promotions.map(({ destination }) => destination) ?? [];
    return [this.iata, ...offered].filter(Boolean);
  }

  getPromotion(iata: string): DestinationPromotion | undefined {
    const found = this.campaignResponse?.payload.promotions.find(({ destination }) => destination === iata);
    if (!this.campaignResponse || !found) return undefined;
    return {
      ...found,
      price: cleanPrice(found.price),
      priceMax: cleanPrice(found.priceMax),
      priceCurrency: currencyOf(found.price),
      campaign: this.sourceOf(this.campaignResponse),
      campaignProduct: this.campaignProducts && {
        ...this.sourceOf(this.campaignProducts),
        products: this.campaignProducts.payload.products,
      },
    };
  }

  private sourceOf({ campaignId, campaignName, experienceId }: Campaign): Source {
    return { campaignId, campaignName, experienceId, promotionType: this.promotionType };
  }
}
