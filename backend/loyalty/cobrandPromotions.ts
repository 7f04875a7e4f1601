/*
 * Answers with the promotions of cobrand cards, and with the slides that explain such a card. The
 * promotions depend on the `cobrands` parameter: its first code decides whether the caller counts
 * as a holder, who gets tips for using the card, or as someone to win over, who gets offers to
 * apply. Each text is written in both languages and picked when the answer is built, and links to
 * pages start from the origin of the call. The slides vary by language alone.
 */
import type { AcquisitionSlide } from '@/loyalty/cobrand/promotion/acquisitionSlides';
import type { CobrandCardPromo } from '@/loyalty/cobrand/promotion/fetchCobrandAcquisition';
import type { CobrandCardId } from '@/member/card/cobrands';
import { pageUrl } from '../content/pages';
import type { Call, Endpoint, Language } from '../service';
import { answer, languageOf } from '../service';

type Text = Record<Language, string>;

/** Editors leave out what a promotion does without. */
type Written<Value> = Value extends object ? { [Field in keyof Value]?: Written<Value[Field]> } : Value;

/**
 * The inherited fields are optional at every depth, so each promotion writes just the blocks it
 * needs, but `cobrands` has to be there.
 */
interface WrittenPromotion extends Written<CobrandCardPromo> {
  /** For the banner of Home: in lower case, and the first decides between `info` and `acquisition`. */
  cobrands: string[];
  /**
   * Set, together with the address below, only on the promotion for Home.
   */
  showTermsAndConditions?: boolean;
  tycUrlAcquisition?: string;
}

/**
 * Serves twice: as the label shown to a holder, and as the list of known codes against which
 * cardOf checks the parameter. A card missing here would make its holder look like a member
 * without one.
 */
const NAMES: Record<CobrandCardId, string> = {
  ZQXGRN: 'American Express Green',
  ZQXGLD: 'American Express Gold',
  ZQXPLT: 'American Express Platinum',
  SECLAS: 'Santander Classic',
  SEPLAT: 'Santander Platinum',
  SEIFNT: 'Santander Infinite',
};

/**
 * A benefit before its language is chosen; promotionsOf flattens it into the field names of the
 * answer.
 */
interface PromotedBenefit {
  icon: string;
  title: Text;
  subtitle: Text;
  lines: Text[];
  /**
   * May be left out, and then the button text of the answer is undefined.
   */
  button?: Text;
  /**
   * Spread as it stands into the answer, so its field names are those of the answer. What
   * benefitCtaButton holds depends on the type: a code such as OPEN_BKN for 'inapp', the address
   * of a page for 'wrapper'.
   */
  action?: { actionType: 'link' | 'phonenumber' | 'inapp' | 'wrapper'; benefitCtaButton: string };
}

/** What holders of any card can do with it. */
const forHolders = (pageOf: (page: string) => string): PromotedBenefit[] => [
  {
    icon: 'COBRAND_DISCOUNT',
    title: { en: 'Interest-free installments', es: 'Meses sin intereses' },
    subtitle: { en: 'On flights from $3,000 MXN', es: 'En vuelos desde $3,000 MXN' },
    lines: [
      { en: 'Three, six or nine payments', es: 'Tres, seis o nueve pagos' },
      { en: 'You choose them when you pay', es: 'Los eliges al pagar' },
    ],
    button: { en: 'Book a flight', es: 'Reservar un vuelo' },
    action: { actionType: 'inapp', benefitCtaButton: 'OPEN_BKN' },
  },
  {
    icon: 'COBRAND_STARS',
    title: { en: 'Points with every purchase', es: 'Puntos con cada compra' },
    subtitle: { en: 'Also when you don’t fly', es: 'También cuando no vuelas' },
    lines: [{ en: 'They reach your account once a month', es: 'Llegan a tu cuenta una vez al mes' }],
    button: { en: 'See your activity', es: 'Ver tu actividad' },
    action: { actionType: 'inapp', benefitCtaButton: 'MY_ACTIVITY' },
  },
  {
    icon: 'COBRAND_WEEKEND',
    title: { en: 'Travel insurance', es: 'Seguro de viaje' },
    subtitle: { en: 'When you pay for the trip with your card', es: 'Al pagar el viaje con tu tarjeta' },
    lines: [{ en: 'For delays, lost bags and accidents', es: 'Por demoras, equipaje perdido y accidentes' }],
    button: { en: 'See what it covers', es: 'Ver qué cubre' },
    action: { actionType: 'wrapper', benefitCtaButton: pageOf('cards/insurance') },
  },
];

/**
 * Shown to those without a card, as titles and subtitles only: the action there is the button to
 * apply, which belongs to the promotion as a whole.
 */
const WHAT_A_CARD_GIVES: { title: Text; subtitle: Text }[] = [
  {
    title: { en: 'A free checked bag', es: 'Una maleta documentada gratis' },
    subtitle: { en: 'On every Zenqora flight', es: 'En cada vuelo de Zenqora' },
  },
  {
    title: { en: 'Points with every purchase', es: 'Puntos con cada compra' },
    subtitle: { en: 'One for every 15 pesos', es: 'Uno por cada 15 pesos' },
  },
  {
    title: { en: 'Upgrade vouchers', es: 'Cupones de ascenso' },
    subtitle: { en: 'Up to two a year', es: 'Hasta dos al año' },
  },
];

/**
 * `picture` is the bare name of a landscape, completed to a path when the slides are sent. `tiers`
 * is given on the slide about levels alone and stays undefined on the others.
 */
const SLIDES: { title: Text; content: Text; picture: string; tiers?: string[] }[] = [
  {
    title: { en: 'Every purchase counts', es: 'Cada compra cuenta' },
    content: {
      en: 'Groceries, gas and streaming bring you closer to the beach.',
      es: 'El súper, la gasolina y el streaming te acercan a la playa.',
    },
    picture: 'beach',
  },
  {
    title: { en: 'Your level comes sooner', es: 'Sube de nivel más pronto' },
    content: {
      en: 'Part of what you spend counts as qualifying points.',
      es: 'Parte de lo que gastas cuenta como puntos calificables.',
    },
    picture: 'mountains',
    tiers: ['Classic', 'Silver', 'Gold', 'Platinum'],
  },
  {
    title: { en: 'Welcome points', es: 'Puntos de bienvenida' },
    content: {
      en: 'Get 15,000 points with your first purchases.',
      es: 'Recibe 15,000 puntos con tus primeras compras.',
    },
    picture: 'city',
  },
];

/** The code of the card that the list is asked for; nothing for a member without one. */
const cardOf = ({ query }: Call): CobrandCardId | undefined => {
  // Only the first code counts, in either case: "zqxgld,SECLAS" gives ZQXGLD, while an unknown
  // first code gives nothing even if a known one follows. Without the parameter the code is empty
  // and matches no card.
  const code = (query.get('cobrands') ?? '').split(',')[0]?.toUpperCase() ?? '';
  return Object.hasOwn(NAMES, code) ? (code as CobrandCardId) : undefined;
};

/**
 * Gives the promotion for Home first, then one more for a holder or two more for anyone else. The
 * branch depends on the card held and not on the fallback card that marks the promotions.
 */
function promotionsOf(call: Call): WrittenPromotion[] {
  const language = languageOf(call);
  const say = (en: string, es: string): string => ({ en, es })[language];
  const pageOf = (page: string): string => pageUrl(new URL(call.request.url).origin, page);
  const held = cardOf(call);
  // Promotions have to name a card even when the member has none; ZQXGLD stands in for it. `held`
  // stays undefined in that case, so the caller is still treated as having no card.
  const cobrand = held ?? 'ZQXGLD';
  // Spread into each promotion, so that they agree on the card: in capitals in `cobrand`, in lower
  // case in `cobrands`.
  const marked = { cobrand, cobrands: [cobrand.toLowerCase()], type: 'cobrand' };

  // Carries both blocks, `acquisition` and `info`, and is sent unchanged to holders and others;
  // the choice between them is made where it is shown.
  const home: WrittenPromotion = {
    ...marked,
    nid: '5201',
    nidTitle: 'home-cobrand',
    activePromo: true,
    acquisition: {
      title: say('Fly sooner with a Zenqora card', 'Vuela antes con una tarjeta Zenqora'),
      description: say('15,000 welcome points', '15,000 puntos de bienvenida'),
      image: '/cms/files/landscapes/beach.svg',
      actionable: pageOf('cards'),
    },
    info: {
      title: say('Make the most of your card', 'Aprovecha tu tarjeta'),
      description: say('See what it gives you', 'Conoce lo que te da'),
      image: '/cms/files/landscapes/mountains.svg',
    },
    showTermsAndConditions: true,
    tycUrlAcquisition: pageOf('cards/terms'),
  };
  // `held` is narrowed to a card code here, which is what allows NAMES to be indexed. The benefits
  // are put into the caller's language, and the fields of `action` go directly into each item, not
  // into an object of their own.
  if (held)
    return [
      home,
      {
        ...marked,
        nid: '5202',
        nidTitle: 'hub-cobrand-info',
        isWallet: false,
        info: {
          copyLabel: NAMES[held],
          title: say('Make the most of your card', 'Aprovecha tu tarjeta'),
          benefits: forHolders(pageOf).map(({ action, button, icon, lines, subtitle, title }) => ({
            ...action,
            iconKey: icon,
            benefitTtitle: title[language],
            benefitSubtitle: subtitle[language],
            benefitDescription: lines.map((line) => line[language]),
            benefitTextButton: button?.[language],
          })),
        },
      },
    ];
  // Two offers with the same button to apply. `isWallet` tells them apart: the one for the hub
  // lists benefits and adds a second button to compare cards, the one for the wallet is shorter
  // and has neither.
  return [
    home,
    {
      ...marked,
      nid: '5203',
      nidTitle: 'hub-cobrand',
      isWallet: false,
      acquisition: {
        copyLabel: say('Zenqora credit cards', 'Tarjetas de crédito Zenqora'),
        title: say('Earn points wherever you pay', 'Acumula puntos donde sea que pagues'),
        description: say(
          'With a card of ours you’d also have:',
          'Con una de nuestras tarjetas también tendrías:',
        ),
        benefits: WHAT_A_CARD_GIVES.map(({ subtitle, title }) => ({
          benefitTtitle: title[language],
          benefitSubtitle: subtitle[language],
        })),
        copyButton: say('Apply for a card', 'Solicitar una tarjeta'),
        actionable: pageOf('cards/apply'),
        secondaryButton: say('Compare the cards', 'Comparar las tarjetas'),
        secondaryActionable: pageOf('cards'),
      },
    },
    {
      ...marked,
      nid: '5204',
      nidTitle: 'wallet-cobrand',
      isWallet: true,
      acquisition: {
        copyLabel: say('Zenqora credit cards', 'Tarjetas de crédito Zenqora'),
        title: say('A card that earns you points', 'Una tarjeta que te da puntos'),
        description: say(
          'One for every 15 pesos, wherever you pay.',
          'Uno por cada 15 pesos, donde sea que pagues.',
        ),
        copyButton: say('Apply for a card', 'Solicitar una tarjeta'),
        actionable: pageOf('cards/apply'),
      },
    },
  ];
}

/**
 * Reaches the service through the activity endpoints, which spread this list into their own.
 */
export const cobrandPromotionEndpoints: Endpoint[] = [
  {
    service: 'fetchCobrandAcquisition',
    family: 'CMS_URL',
    method: 'GET',
    path: 'api/v1/cobrandacquisitionapp',
    // The answer is a bare array, with the promotion for Home as its first element.
    handle: (call) => answer(promotionsOf(call)),
  },
  {
    service: 'fetchCobrandAcquisitonHub',
    family: 'CMS_URL',
    method: 'GET',
    path: 'api/v1/modalcobrandapp',
    // No card is looked up here, so holders and others get the same three slides in the same
    // order. Both place flags are false on each of them.
    handle: (call) =>
      answer(
        SLIDES.map(
          ({ content, picture, tiers, title }): AcquisitionSlide => ({
            title: title[languageOf(call)],
            content: content[languageOf(call)],
            image: `/cms/files/landscapes/${picture}.svg`,
            tiers,
            isProfile: false,
            isWallet: false,
          }),
        ),
      ),
  },
];
