/*
 * Turns static tables into the content that describes each loyalty level, in one language. PERKS
 * words each benefit once, in both languages, and LEVELS refers to those benefits by key.
 * tiersContent walks the levels and, for each, looks up its perks, builds the comparison rows and
 * adds the ways to earn points. The caller supplies pageOf, which turns page names into the
 * targets of buttons.
 */
import type { TiersRecord } from '@/loyalty/status/fetchTiersCMS';
import type { Language } from '../service';

/**
 * Requires a text for each language, so adding a language to the type makes the compiler point at
 * the entries that lack it.
 */
type Text = Record<Language, string>;

/**
 * One benefit as the tables hold it, before a language is chosen. Without an action, benefitOf
 * sends empty texts for the button.
 */
interface Perk {
  title: Text;
  /**
   * Used twice: as the text of the benefit and as the content of its row in the comparison.
   */
  description: Text;
  /** A picture of the CMS, and the key that the app's own drawings go by. */
  picture: string;
  iconKey: string;
  /** What the member can do with it. */
  action?: { text: Text; type: 'wrapper' | 'inapp' | 'link' | 'phonenumber'; value: string };
  /** Redeemed on a trip. */
  ancillary?: 'BAG' | 'SEAT';
}

/**
 * The const assertion keeps the type as the literal 'wrapper'. Widened to string, it would no
 * longer fit the action of a Perk.
 */
const read = (page: string, text: Text = { en: 'How it works', es: 'Cómo funciona' }) =>
  ({ text, type: 'wrapper', value: page }) as const;

/**
 * The three earn entries differ only in their rate. They are separate keys because a level lists
 * the one that applies to it, and nothing here computes a rate.
 */
const PERKS = {
  earn5: {
    title: { en: '5 points per dollar', es: '5 puntos por dólar' },
    description: { en: 'On every flight that you pay for', es: 'En cada vuelo que pagues' },
    picture: 'coin',
    iconKey: 'LOYALTY_MONEY',
    action: read('rewards/earn'),
  },
  earn7: {
    title: { en: '7 points per dollar', es: '7 puntos por dólar' },
    description: { en: 'On every flight that you pay for', es: 'En cada vuelo que pagues' },
    picture: 'coin',
    iconKey: 'LOYALTY_MONEY',
    action: read('rewards/earn'),
  },
  earn9: {
    title: { en: '9 points per dollar', es: '9 puntos por dólar' },
    description: { en: 'On every flight that you pay for', es: 'En cada vuelo que pagues' },
    picture: 'coin',
    iconKey: 'LOYALTY_MONEY',
    action: read('rewards/earn'),
  },
  bag: {
    title: { en: 'Free checked bag', es: 'Maleta documentada gratis' },
    description: { en: 'Up to 25 kg on each flight', es: 'Hasta 25 kg en cada vuelo' },
    picture: 'bag',
    iconKey: 'LOYALTY_BAG',
    action: read('rewards/free-bag', { en: 'Use it on a trip', es: 'Usarla en un viaje' }),
    ancillary: 'BAG',
  },
  firstBags: {
    title: { en: 'Your bag comes out first', es: 'Tu maleta sale primero' },
    description: { en: 'Leave the airport sooner', es: 'Para salir antes del aeropuerto' },
    picture: 'bag',
    iconKey: 'LOYALTY_BAG',
    action: read('rewards/priority'),
  },
  seat: {
    title: { en: 'Choose your seat for free', es: 'Elige tu asiento gratis' },
    description: {
      en: 'A main cabin seat on each flight',
      es: 'Un asiento de la cabina principal en cada vuelo',
    },
    picture: 'seat-plain',
    iconKey: 'LOYALTY_PLUS',
    action: read('rewards/seats', { en: 'Use it on a trip', es: 'Usarlo en un viaje' }),
    ancillary: 'SEAT',
  },
  preferredSeat: {
    title: { en: 'Preferred seats', es: 'Asientos preferentes' },
    description: { en: 'Closer to the front, at no cost', es: 'Más cerca del frente, sin costo' },
    picture: 'seat-plain',
    iconKey: 'LOYALTY_PLUS',
    action: read('rewards/preferred-seats', { en: 'Use it on a trip', es: 'Usarlo en un viaje' }),
    ancillary: 'SEAT',
  },
  boarding: {
    title: { en: 'Priority boarding', es: 'Abordaje prioritario' },
    description: { en: 'Board with the first groups', es: 'Aborda con los primeros grupos' },
    picture: 'priority',
    iconKey: 'LOYALTY_BOARDING',
    action: read('rewards/priority'),
  },
  lounge: {
    title: { en: 'Airport lounges', es: 'Salones en aeropuertos' },
    description: { en: 'For you and one companion', es: 'Para ti y un acompañante' },
    picture: 'lounge',
    iconKey: 'LOYALTY_LOUNGE',
    action: read('rewards/lounges', { en: 'Find a lounge', es: 'Buscar un salón' }),
  },
  upgrade: {
    title: { en: 'Free upgrades', es: 'Ascensos sin costo' },
    description: { en: 'When there is room in Summit', es: 'Cuando hay lugar en Summit' },
    picture: 'upgrade',
    iconKey: 'LOYALTY_FLIGHTS',
    action: read('rewards/upgrades'),
  },
  line: {
    title: { en: 'Your own phone line', es: 'Tu propia línea telefónica' },
    description: {
      en: 'We answer at once, day and night',
      es: 'Te atendemos al momento, día y noche',
    },
    picture: 'phone',
    iconKey: 'LOYALTY_PROFILE',
    action: { text: { en: 'Call us', es: 'Llámanos' }, type: 'phonenumber', value: '+525551334000' },
  },
} satisfies Record<string, Perk>;

/**
 * Depends on PERKS being checked with satisfies and not annotated as a Record: its keys stay
 * literal, so a misspelt perk in LEVELS fails to compile.
 */
type PerkName = keyof typeof PERKS;

/**
 * The thresholds of one level and its benefits. LADDER in members/loyalty.ts holds the same points
 * and flights for the tracker, so a change to one must be made in the other too.
 */
interface Level {
  points: number;
  flights: number;
  /**
   * The complete list in the order in which it is sent. Nothing is inherited from the level below,
   * which is why gold names boarding and firstBags again.
   */
  perks: PerkName[];
  /** Shown a level below as what comes next. */
  teased: PerkName[];
}

/**
 * Keyed by the levels of TiersRecord, so a level added to that type must get an entry here. A name
 * in teased has an effect only if the same level also lists it in perks, because the flag is set
 * while the perks are mapped.
 */
const LEVELS: Record<keyof TiersRecord, Level> = {
  classic: { points: 0, flights: 0, perks: ['earn5'], teased: [] },
  silver: { points: 30_000, flights: 20, perks: ['earn5', 'boarding', 'firstBags'], teased: ['boarding'] },
  gold: {
    points: 50_000,
    flights: 30,
    perks: ['earn7', 'bag', 'seat', 'boarding', 'firstBags'],
    teased: ['bag', 'seat'],
  },
  platinum: {
    points: 80_000,
    flights: 50,
    perks: ['earn7', 'bag', 'preferredSeat', 'lounge', 'boarding', 'firstBags'],
    teased: ['lounge', 'preferredSeat'],
  },
  titanium: {
    points: 100_000,
    flights: 70,
    perks: ['earn9', 'bag', 'preferredSeat', 'lounge', 'upgrade', 'boarding', 'firstBags'],
    teased: ['earn9', 'upgrade'],
  },
  paladinHalcon: {
    points: 250_000,
    flights: 100,
    perks: ['line', 'earn9', 'bag', 'preferredSeat', 'lounge', 'upgrade', 'boarding', 'firstBags'],
    teased: [],
  },
};

/** The rows that the comparison of levels sets side by side. */
const COMPARED: PerkName[] = ['boarding', 'firstBags', 'bag', 'preferredSeat', 'lounge', 'upgrade'];

/** The links go by codes, which the app puts into words. */
const EARNINGS: { title: Text; description: Text; icon: string; actionable: string }[] = [
  {
    title: { en: 'Fly with us', es: 'Vuela con nosotros' },
    description: { en: 'Points for every flight', es: 'Puntos por cada vuelo' },
    icon: 'LOYALTY_FLIGHTS',
    actionable: 'ZQ_FLIGHT',
  },
  {
    title: { en: 'Pay with your Zenqora card', es: 'Paga con tu tarjeta Zenqora' },
    description: { en: 'Points for what you buy every day', es: 'Puntos por tus compras diarias' },
    icon: 'LOYALTY_PURCHASE',
    actionable: 'CARD_LOGIN_UP',
  },
  {
    title: { en: 'Stay with our partners', es: 'Hospédate con nuestros aliados' },
    description: { en: 'Points for every hotel night', es: 'Puntos por cada noche de hotel' },
    icon: 'LOYALTY_PARTNERSHIP',
    actionable: 'PARTNER_VISIT',
  },
];

/**
 * The name "bag" becomes /cms/files/icons/bag.svg.
 */
const picture = (name: string): string => `/cms/files/icons/${name}.svg`;

/** What each level asks for and gives. */
export function tiersContent(language: Language, pageOf: (page: string) => string): TiersRecord {
  // Needs the level as well as the name, since the same perk can be teased in one level and not in
  // another: bag has showPreviousCarrousel true in gold and false in platinum.
  const benefitOf = (name: PerkName, { teased }: Level) => {
    // The annotation widens the entry to Perk. The entries differ in shape, and ancillary could
    // not be read from those that lack it.
    const perk: Perk = PERKS[name];
    const { action } = perk;
    // Only a 'wrapper' action passes through pageOf. Other values, such as the phone number of
    // line, go out unchanged.
    return {
      title: perk.title[language],
      description: perk.description[language],
      textButton: action?.text[language] ?? '',
      actionType: action?.type ?? '',
      ctaButton: action?.type === 'wrapper' ? pageOf(action.value) : (action?.value ?? ''),
      icon: picture(perk.picture),
      iconDisabled: picture('lock'),
      iconKey: perk.iconKey,
      carousell: true,
      showPreviousCarrousel: teased.includes(name),
      ancillaryType: perk.ancillary ?? '',
    };
  };
  // A comparison row is blocked when the level lacks that perk. Gold has boarding, firstBags and
  // bag, so preferredSeat, lounge and upgrade are blocked; its plain seat has no row. The earnings
  // are the same for each level, with only the texts picked by language.
  const levels = Object.entries(LEVELS).map(([key, level]) => [
    key,
    {
      icon: picture(`level-${key}`),
      points: level.points,
      segments: level.flights,
      revamp: COMPARED.map((name) => ({
        title: PERKS[name].title[language],
        content: PERKS[name].description[language],
        isBlocked: !level.perks.includes(name),
      })),
      benefits: level.perks.map((name) => benefitOf(name, level)),
      earnings: EARNINGS.map(({ description, title, ...way }) => ({
        ...way,
        title: title[language],
        description: description[language],
      })),
    },
  ]);
  // Object.fromEntries forgets which keys it was given. The cast holds because the type of LEVELS
  // demands an entry for each key of TiersRecord.
  return Object.fromEntries(levels) as TiersRecord;
}
