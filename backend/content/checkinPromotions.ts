/*
 * Answers the check-in confirmation with the promotions for one end of the route. A promotion
 * names either a departure or an arrival airport, and the handler compares just the end that the
 * query gives. It then folds the texts of the caller's language into the promotion and turns its
 * page into a full address on the host that was called.
 */
import type { CkiPromotion } from '@/checkin/promotions/promos';
import type { Endpoint, Language } from '../service';
import { answer, languageOf } from '../service';
import { pageUrl } from './pages';

type Words = Partial<Pick<CkiPromotion, 'title' | 'subtitle' | 'description' | 'buttonText'>>;

/**
 * `en` and `es` are both required, though each may leave out texts, as the info card does with its
 * button.
 */
type Promotion = Partial<CkiPromotion> & Record<Language, Words> & { page?: string };

const PROMOTIONS: Promotion[] = [
  {
    routeDeparture: 'MEX',
    cardType: 'info',
    image: '/cms/files/landscapes/city.svg',
    en: {
      title: 'Have a good flight, {{paxName}}',
      subtitle: 'Mexico City’s airport is large: allow time to reach your gate.',
    },
    es: {
      title: 'Buen viaje, {{paxName}}',
      subtitle: 'El aeropuerto de la Ciudad de México es grande: ve con tiempo a tu puerta.',
    },
  },
  {
    routeDeparture: 'MEX',
    cardType: 'button',
    image: '/cms/files/offers/car.svg',
    page: 'offers/cars',
    en: {
      title: 'For when you land',
      subtitle: 'Need a car?',
      description: 'Pick it up at the airport.',
      buttonText: 'See the cars',
    },
    es: {
      title: 'Para cuando aterrices',
      subtitle: '¿Necesitas un auto?',
      description: 'Recógelo en el aeropuerto.',
      buttonText: 'Ver autos',
    },
  },
  {
    routeDeparture: 'MEX',
    cardType: 'chevron',
    icon: '/cms/files/seats/summit.svg',
    page: 'offers/lounge',
    en: {
      title: 'Before you board',
      subtitle: 'Wait in our lounge',
      description: 'A quiet seat and something to eat.',
    },
    es: {
      title: 'Antes de abordar',
      subtitle: 'Espera en nuestro salón',
      description: 'Un lugar tranquilo y algo de comer.',
    },
  },
  {
    routeArrival: 'CUN',
    cardType: 'button',
    image: '/cms/files/landscapes/beach.svg',
    page: 'offers/cancun',
    en: {
      title: 'In Cancún',
      subtitle: 'A day at the beach',
      description: 'Tours from your hotel.',
      buttonText: 'See the tours',
    },
    es: {
      title: 'En Cancún',
      subtitle: 'Un día de playa',
      description: 'Tours desde tu hotel.',
      buttonText: 'Ver tours',
    },
  },
];

export const checkinPromotionEndpoints: Endpoint[] = [
  {
    service: 'confirmationPromosCKICMS',
    family: 'CMS_URL',
    method: 'GET',
    path: 'api/v1/ckipromotionsapp',
    handle: (call) => {
      const { origin } = new URL(call.request.url);
      // The departure wins when both ends are sent: MEX to CUN gives the three MEX cards and not
      // the one for Cancún. With neither, `get` returns null, which equals no promotion's missing
      // field, so the list is empty.
      const end = call.query.has('routeDeparture') ? 'routeDeparture' : 'routeArrival';
      const found = PROMOTIONS.filter((promotion) => promotion[end] === call.query.get(end));
      // `en`, `es` and `page` are taken out so that they don't reach the caller. `{{paxName}}`
      // goes out unfilled.
      return answer(
        found.map(({ en, es, page, ...fields }) => ({
          ...fields,
          ...{ en, es }[languageOf(call)],
          buttonUrl: page && pageUrl(origin, page),
        })),
      );
    },
  },
];
