/*
 * Serves two kinds of offers: promotions, for the home screen or for booking depending on a query
 * parameter, and a car rental card. Texts are kept in both languages in fixed tables, and each
 * request picks one. Links to offer pages are built from the address at which the request arrived.
 * Nothing is filtered here: audience conditions and the active flag are sent along with the
 * promotions.
 */
import type { Endpoint, Language } from '../service';
import { answer, languageOf, refuse } from '../service';
import { pageUrl } from './pages';

type Text = Record<Language, string>;

interface HomePromotion {
  title: Text;
  description: Text;
  /**
   * Name of a landscape among the pictures, without folder or ending: 'beach' becomes
   * /cms/files/landscapes/beach.svg.
   */
  picture: string;
  /**
   * Path without a leading slash, since pageUrl() puts one in front.
   */
  page: string;
  /** Whom it is meant for; everybody without it. */
  audience?: { isUsersLogin: boolean; isWithoutTrips: boolean; tiers?: string[]; cobrands?: string[] };
}

/** In order of importance. */
const HOME: HomePromotion[] = [
  {
    title: { en: 'Your next beach is closer', es: 'Tu próxima playa está más cerca' },
    description: { en: 'Cancún from $1,899 MXN each way', es: 'Cancún desde $1,899 MXN por trayecto' },
    picture: 'beach',
    page: 'offers/cancun',
  },
  {
    title: { en: 'Fly now, earn double', es: 'Vuela ahora y acumula el doble' },
    description: { en: 'Double points until the end of the month', es: 'Puntos dobles hasta fin de mes' },
    picture: 'mountains',
    page: 'offers/double-points',
    audience: { isUsersLogin: true, isWithoutTrips: true },
  },
  {
    title: { en: 'A weekend in the city', es: 'Un fin de semana en la ciudad' },
    description: { en: 'Hotel and flight from $3,290 MXN', es: 'Hotel y vuelo desde $3,290 MXN' },
    picture: 'city',
    page: 'offers/weekend',
  },
  {
    title: { en: 'Gold members board first', es: 'Los socios Oro abordan primero' },
    description: { en: 'See all that your level gives you', es: 'Conoce todo lo que te da tu nivel' },
    picture: 'mountains',
    page: 'offers/gold',
    audience: { isUsersLogin: true, isWithoutTrips: true, tiers: ['gold'] },
  },
  {
    title: { en: 'Two flights to Gold', es: 'Dos vuelos para llegar a Oro' },
    description: { en: 'Fly before the end of the month', es: 'Vuela antes de fin de mes' },
    picture: 'city',
    page: 'offers/silver',
    audience: { isUsersLogin: true, isWithoutTrips: true, tiers: ['silver'] },
  },
  {
    title: { en: 'Join and get 500 points', es: 'Únete y recibe 500 puntos' },
    description: { en: 'Signing up takes two minutes', es: 'El registro toma dos minutos' },
    picture: 'mountains',
    page: 'offers/welcome',
    audience: { isUsersLogin: false, isWithoutTrips: true },
  },
];

/**
 * Turns every row into a promo, in the table's order. Without an audience, allUsers is true and
 * the spread adds nothing; with one, allUsers is false and its conditions stand beside the texts,
 * such as isUsersLogin true and tiers ['gold'].
 */
const homePromotions = (language: Language, origin: string) =>
  HOME.map(({ audience, description, page, picture, title }) => ({
    promo: {
      allUsers: audience === undefined,
      ...audience,
      title: title[language],
      description: description[language],
      image: `/cms/files/landscapes/${picture}.svg`,
      url: pageUrl(origin, page),
      miniTiming: 5,
      principalTiming: 8,
    },
  }));

/**
 * Rows that are not active are sent as well, with isActive false.
 */
const BOOKING: { name: Text; colour: string; isActive: boolean }[] = [
  { name: { en: 'Summer sale', es: 'Oferta de verano' }, colour: '#25A661', isActive: false },
  { name: { en: 'Deal of the week', es: 'Oferta de la semana' }, colour: '#FF5BA6', isActive: true },
];

const bookingPromotions = (language: Language) =>
  BOOKING.map(({ colour, isActive, name }) => ({
    promo: { isActive, name: name[language], icon: '/cms/files/icons/star.svg', backgoundcolor: colour },
  }));

const promotions: Endpoint = {
  service: 'promotions',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/promotionsapp',
  handle: (call) => {
    const language = languageOf(call);
    // Taken from the request so that page links lead back to the host and port the caller already
    // reached.
    const { origin } = new URL(call.request.url);
    // The id selects the list only. The language comes from languageOf(), so
    // 'promotions_app_en_us' also answers in Spanish. An id that is unknown or left out ends in a
    // 404.
    switch (call.query.get('subqueue_id')) {
      case 'promotions_app_en_us':
        return answer({ promos: homePromotions(language, origin) });
      case 'promotions_bkn_zqx':
        return answer({ promos: bookingPromotions(language) });
      default:
        return refuse(404, 'SUBQUEUE_NOT_FOUND');
    }
  },
};

/**
 * The descriptions contain bold tags, so they are markup and not plain text; a literal "<" or "&"
 * would have to be escaped.
 */
const CAR: Record<Language, { title: string; description: string }> = {
  en: {
    title: 'Need a car?',
    description: 'Pick it up when you <b>land</b>, pay when you return it.',
  },
  es: { title: '¿Necesitas un auto?', description: 'Recógelo al <b>aterrizar</b> y paga al devolverlo.' },
};

const carRental: Endpoint = {
  service: 'carRental',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/hertzapp',
  // Picture and price are the same in both languages; only the texts change.
  handle: (call) => answer([{ ...CAR[languageOf(call)], image: '/cms/files/offers/car.svg', priceDom: 450 }]),
};

export const promotionEndpoints = [promotions, carRental];
