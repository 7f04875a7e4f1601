/*
 * Turns a destination on offer into what a card shows, what the click metric sends and the web
 * address that sells it. Prices arrive as text and become amounts with a currency; offerOf looks
 * to the campaign's promotion first and to the item's own prices second, and compares the two
 * amounts before it makes the labels. No state is kept here, and the time is passed in by the
 * caller.
 */
import type { Storefront } from '@/core/cms/storefront/useStorefront';
import { BASEURL, ConfigManager } from '@/core/config/urls';
import { webPage, webPath } from '@/core/config/webPages';
import { inLanguage, LANGUAGES } from '@/core/copy/languages';
import { formatPriceCurrency } from '@/core/money/money';
import { isIOS } from '@/platform/device';
import type { ExperiencePerso } from '../perso/ExperiencePerso';
import { cleanPrice } from '../perso/ExperiencePerso';
import { getCounterPromotion } from '../perso/expiry';
import type { OfferedDestination } from '../perso/usePerso';

interface Money {
  amount: number;
  currency: string;
}

/**
 * parseFloat stops at a comma, so "1,299" would read as 1; the item's own prices go through
 * cleanPrice beforehand. Text that does not start with a number gives undefined, never NaN.
 */
const moneyOf = (text: string | undefined, currency: string): Money | undefined => {
  const amount = Number.parseFloat(text ?? '');
  return Number.isNaN(amount) ? undefined : { amount, currency };
};

const labelOf = (money?: Money): string => (money ? formatPriceCurrency(money.amount, money.currency) : '');

/** What a card says of a destination on offer. */
export function offerOf(now: number, item: OfferedDestination, languageCode: string) {
  const { promotion } = item;
  const usual = inLanguage(languageCode, LANGUAGES).currency;
  // Pesos stay pesos in every language, and any other code gives way to the language's own money:
  // a price marked USD is shown as MXN in Spanish.
  const offered = promotion?.priceCurrency === 'MXN' ? 'MXN' : usual;
  const edited = item.currency === 'MXN' ? 'MXN' : usual;
  const price = promotion?.price
    ? moneyOf(promotion.price, offered)
    : moneyOf(cleanPrice(item.minimumAppPrice), edited);
  const before = promotion?.priceMax
    ? moneyOf(promotion.priceMax, offered)
    : moneyOf(cleanPrice(item.appPrice), edited);
  // A former price counts only if it is higher and in the same currency: 2499 before 1899 is a
  // saving, 90 before 99 is not.
  const isCheaper =
    price !== undefined && before?.currency === price.currency && before.amount > price.amount;
  const showPromotion = Boolean(promotion?.price || item.discountAmount);
  return {
    counterPromotion: getCounterPromotion(now, item.expirationdate),
    currency: price?.currency ?? usual,
    discountAmount: showPromotion ? item.discountAmount : undefined,
    price,
    promotionPrice: labelOf(price),
    /** What the trip cost before; empty unless that was more. */
    promotionPriceMax: isCheaper ? labelOf(before) : '',
    before: isCheaper ? before : undefined,
    showPromotion,
  };
}

/** What the click metric tells of the campaign behind an offer; nothing where there is none. */
export function clickOf({ iata, promotion }: OfferedDestination, data: ExperiencePerso) {
  const { campaignProducts, campaignResponse, promotionType } = data;
  // The promotion's own campaign goes first; without one, type 3 takes the products' campaign and
  // every other type the response's.
  const source = promotion?.campaign ?? (promotionType === 3 ? campaignProducts : campaignResponse);
  return (
    source && {
      click: { campaignId: source.campaignId, experienceId: source.experienceId, promotionType, iata },
    }
  );
}

/** False while the airline has switched off both ways to buy. */
export const isForSale = (
  { iata }: OfferedDestination,
  { isBookingFlowEnabled, redirectPersoWeb }: Pick<Storefront, 'isBookingFlowEnabled' | 'redirectPersoWeb'>,
): boolean => iata !== '' && (redirectPersoWeb || isBookingFlowEnabled);

const CAMPAIGN = 'utm_campaign=mktcloudeperso&utm_id=offerdeals';

/** The page of the website that sells the offer; trips start in Mexico City. */
export function offerUrl({ discountCoupon, iata }: OfferedDestination, languageCode: string): string {
  const site = process.env.EXPO_PUBLIC_OFFERS_URL || ConfigManager.getURL(BASEURL.WEB);
  const page = webPath('book', languageCode);
  const coupon = discountCoupon ? `couponCode=${encodeURIComponent(discountCoupon)}&` : '';
  const destination = encodeURIComponent(iata);
  // The site ends in exactly one slash, however many it came with.
  return `${site.replace(/\/*$/, '/')}${page}?${coupon}itinerary=MEX_${destination}&utm_source=ZQX2&utm_medium=app&${CAMPAIGN}`;
}

/** The page with all offers. */
export const allDealsUrl = (languageCode: string): string =>
  `${webPage('allOffers', languageCode)}?mtt=${isIOS ? 'ios' : 'android'}&utm_source=ZQX2&utm_medium=app&${CAMPAIGN}`;
