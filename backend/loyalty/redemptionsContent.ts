/*
 * Builds the record of what points can buy: three groups of ways to redeem, the amounts for the
 * progress bar, and cards that lead to an action. The texts sit in tables in both languages, and
 * redemptionsContent flattens them into the one asked for. Pages are reached through the `pageOf`
 * that the caller passes in, so this code needs to know nothing about the request. The prices in
 * texts, cards and goals are written separately, so a new price has to be entered in each place
 * that mentions it.
 */
import type { RedemptionsRecord, RewardCard, WayToRedeem } from '@/loyalty/redeem/fetchRedemptions';
import type { Language } from '../service';

type Text = Record<Language, string>;

/**
 * A way to redeem before its language is chosen.
 */
interface Way {
  /**
   * Name of an icon without folder or ending; waysOf completes it to a path.
   */
  picture: string;
  title: Text;
  description: Text;
  /**
   * Words that say where to find the offer. It becomes textLink and carries no address.
   */
  link: Text;
}

/**
 * The three keys are also those of `redemptions` in the answer, and the order within each list is
 * the order sent.
 */
const WAYS: Record<'zenqora' | 'partners' | 'zqr_shop', Way[]> = {
  zenqora: [
    {
      picture: 'tail',
      title: { en: 'Flights', es: 'Vuelos' },
      description: { en: 'One way from 8,000 points', es: 'Viaje sencillo desde 8,000 puntos' },
      link: { en: 'In the Book tab', es: 'En la pestaña Reservar' },
    },
    {
      picture: 'bag',
      title: { en: 'Bags', es: 'Maletas' },
      description: { en: 'From 3,000 points each', es: 'Desde 3,000 puntos cada una' },
      link: { en: 'In your trip', es: 'En tu viaje' },
    },
    {
      picture: 'seat-plain',
      title: { en: 'Seats', es: 'Asientos' },
      description: { en: 'From 1,500 points', es: 'Desde 1,500 puntos' },
      link: { en: 'In your trip', es: 'En tu viaje' },
    },
  ],
  partners: [
    {
      picture: 'bed',
      title: { en: 'Hotels', es: 'Hoteles' },
      description: { en: 'More than 900 in 40 countries', es: 'Más de 900 en 40 países' },
      link: { en: 'On our website', es: 'En nuestro sitio' },
    },
    {
      picture: 'car',
      title: { en: 'Car rental', es: 'Renta de autos' },
      description: { en: 'From 6,000 points a day', es: 'Desde 6,000 puntos por día' },
      link: { en: 'On our website', es: 'En nuestro sitio' },
    },
  ],
  zqr_shop: [
    {
      picture: 'gift',
      title: { en: 'Gift cards', es: 'Tarjetas de regalo' },
      description: { en: 'From 2,500 points', es: 'Desde 2,500 puntos' },
      link: { en: 'On our website', es: 'En nuestro sitio' },
    },
    {
      picture: 'cart',
      title: { en: 'Travel goods', es: 'Artículos de viaje' },
      description: { en: 'Suitcases, headphones and more', es: 'Maletas, audífonos y más' },
      link: { en: 'On our website', es: 'En nuestro sitio' },
    },
  ],
};

/**
 * The four picked fields do not depend on language and reach the answer unchanged. What
 * `actionable` means depends on actionType: the address of a page for 'link' and 'wrapper', a code
 * such as OPEN_BKN for 'inapp'.
 */
type Card = Pick<RewardCard, 'icon' | 'points' | 'actionType' | 'actionable'> & {
  /**
   * This and the two texts below are replaced by plain strings when the record is built.
   */
  title: Text;
  description: Text;
  /**
   * Sent under another name, as textButton.
   */
  button: Text;
};

/** One of each kind of action. A free bag or seat comes with a level or a card, and takes no points. */
const cards = (pageOf: (page: string) => string): Card[] => [
  {
    icon: 'LOYALTY_PLUS',
    points: 0,
    actionType: 'SEAT',
    actionable: '',
    title: { en: 'A free seat', es: 'Un asiento gratis' },
    description: {
      en: 'On the trips where your level or card includes it',
      es: 'En los viajes en que tu nivel o tarjeta lo incluye',
    },
    button: { en: 'Choose the trip', es: 'Elegir el viaje' },
  },
  {
    icon: 'LOYALTY_BAG',
    points: 0,
    actionType: 'BAG',
    actionable: '',
    title: { en: 'A free bag', es: 'Una maleta gratis' },
    description: {
      en: 'On the trips where your level or card includes it',
      es: 'En los viajes en que tu nivel o tarjeta la incluye',
    },
    button: { en: 'Choose the trip', es: 'Elegir el viaje' },
  },
  {
    icon: 'LOYALTY_PURCHASE',
    points: 2500,
    actionType: 'link',
    actionable: pageOf('rewards/shop'),
    title: { en: 'Gift cards', es: 'Tarjetas de regalo' },
    description: { en: 'For stores, movies and music', es: 'Para tiendas, cine y música' },
    button: { en: 'Go to the shop', es: 'Ir a la tienda' },
  },
  {
    icon: 'LOYALTY_FLIGHTS',
    points: 8000,
    actionType: 'inapp',
    actionable: 'OPEN_BKN',
    title: { en: 'A flight', es: 'Un vuelo' },
    description: { en: 'One way within Mexico', es: 'Viaje sencillo dentro de México' },
    button: { en: 'Find a flight', es: 'Buscar un vuelo' },
  },
  {
    icon: 'LOYALTY_VACATIONS',
    points: 24_000,
    actionType: 'wrapper',
    actionable: pageOf('rewards/hotels'),
    title: { en: 'A weekend away', es: 'Un fin de semana' },
    description: { en: 'Two hotel nights for two', es: 'Dos noches de hotel para dos' },
    button: { en: 'See the hotels', es: 'Ver los hoteles' },
  },
];

/** What points can be spent on, with the amounts that the progress bar marks. */
export function redemptionsContent(language: Language, pageOf: (page: string) => string): RedemptionsRecord {
  // Shared by the three groups, so they get the same shape. The capital in `Icon` belongs to the
  // field name of the answer, unlike the lower-case `icon` of the cards.
  const waysOf = (ways: Way[]): WayToRedeem[] =>
    ways.map(({ description, link, picture, title }) => ({
      Icon: `/cms/files/icons/${picture}.svg`,
      title: title[language],
      description: description[language],
      textLink: link[language],
    }));
  // The goals rise from 3,000 to 24,000 and are not computed from the cards: 8,000 and 24,000
  // match the flight and the weekend, while 15,000 matches no card, and the gift card at 2,500 has
  // no mark. In the cards, the texts are taken out first and the rest is spread, so a new field in
  // Card that needs no translation reaches the answer without a change here.
  return {
    redemptions: {
      zenqora: waysOf(WAYS.zenqora),
      partners: waysOf(WAYS.partners),
      zqr_shop: waysOf(WAYS.zqr_shop),
    },
    goals: [3000, 8000, 15_000, 24_000],
    cards: cards(pageOf).map(({ button, description, title, ...card }) => ({
      ...card,
      title: title[language],
      description: description[language],
      textButton: button[language],
    })),
  };
}
