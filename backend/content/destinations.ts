import type { Endpoint, Language } from '../service';
import { answer, languageOf } from '../service';

type Text = Record<Language, string>;

interface Destination {
  /** The city's own name says enough without it. */
  title?: Text;
  /** In pesos, for whoever gets no price of their own. */
  price: number;
  /** What it cost before. */
  before?: number;
  discount?: Text;
  /** The editors have given it a mark of its own. */
  isMarked?: boolean;
}

/** What the editors say about the destinations that the marketing cloud may name. */
const DESTINATIONS: Record<string, Destination> = {
  CUN: {
    title: { en: 'Cancún', es: 'Cancún' },
    price: 1899,
    before: 2499,
    discount: { en: '24% off', es: '24% menos' },
  },
  MID: {
    title: { en: 'Mérida', es: 'Mérida' },
    price: 1349,
    before: 1790,
    discount: { en: '25% off', es: '25% menos' },
    isMarked: true,
  },
  SJD: { title: { en: 'Los Cabos', es: 'Los Cabos' }, price: 2190, before: 2880 },
  OAX: { price: 1120 },
};

const DAY = 86_400_000;
const IN_TEN_DAYS = 10;

const FROM: Text = { en: 'From', es: 'Desde' };

const itemOf = (iata: string, language: Language, icon: string) => {
  const { before, discount, isMarked, price, title } = DESTINATIONS[iata] as Destination;
  return {
    nid: `home-${iata}`,
    iata,
    title: title?.[language],
    textFrom: FROM[language],
    currency: 'MXN',
    minimumAppPrice: price.toLocaleString('en-US'),
    appPrice: before?.toLocaleString('en-US'),
    discountAmount: discount?.[language],
    iconDiscount: isMarked ? icon : undefined,
    expirationdate: new Date(Date.now() + IN_TEN_DAYS * DAY).toISOString().slice(0, 10),
  };
};

const destinations: Endpoint = {
  service: 'cmsPersoService',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/home_marketing_cloud_app',
  handle: (call) => {
    const wanted = (call.query.get('iata') ?? '').split(',');
    const asked = Object.keys(DESTINATIONS).filter((iata) => wanted.includes(iata));
    const others = asked.length > 0 ? ['OAX'].filter((iata) => !asked.includes(iata)) : [];
    const icon = new URL('../../files/offers/deal.svg', call.request.url).href;
    const describe = (iata: string) => itemOf(iata, languageOf(call), icon);
    return answer({
      items: asked.map(describe),
      optionsForMoreDestinations: { moreDestinations: others.map(describe) },
    });
  },
};

export const destinationEndpoints = [destinations];
