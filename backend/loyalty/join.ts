/*
 * Serves the invitation to join the programme and works out the points that fares would earn a new
 * member. The invitation is fixed text, chosen by the language of the call. The calculator takes a
 * list of costs in one currency, checks its token before it reads them, and gives back points in
 * the same order, so the caller can match them by position.
 */
import type { JoinContent } from '@/account/join/joinContent';
import { RATES } from '../extras/bags';
import type { Endpoint, Language } from '../service';
import { answer, fieldsOf, header, languageOf, refuse } from '../service';
import { setting } from '../settings';

/**
 * Turns the bare name of an icon into its path.
 */
const icon = (name: string): string => `/cms/files/icons/${name}.svg`;

/**
 * Each language holds a pair, title first and description second; joinContent takes them apart by
 * position, so their order matters.
 */
const BENEFITS: ({ icon: string } & Record<Language, [title: string, description: string]>)[] = [
  {
    icon: 'coin',
    en: ['Points', 'You earn them on every flight'],
    es: ['Puntos', 'Los acumulas en cada vuelo'],
  },
  { icon: 'bag', en: ['Bags', 'Free with your level'], es: ['Equipaje', 'Gratis con tu nivel'] },
  {
    icon: 'upgrade',
    en: ['Upgrades', 'A better seat, more often'],
    es: ['Ascensos', 'Mejor asiento, más seguido'],
  },
  {
    icon: 'gift',
    en: ['Rewards', 'Flights, bags and seats'],
    es: ['Recompensas', 'Vuelos, equipaje y asientos'],
  },
];

/**
 * The Record types ask for all four texts in both languages, so a missing one fails to compile.
 */
const WORDS: Record<Language, Record<'quit' | 'warning' | 'join' | 'later', string>> = {
  en: {
    quit: 'I’d rather not earn points',
    warning: 'This trip’s points can’t be added later unless you join within six months.',
    join: 'Join for free',
    later: 'Not now',
  },
  es: {
    quit: 'Prefiero no acumular puntos',
    warning: 'Los puntos de este viaje solo se pueden recuperar si te unes en los próximos seis meses.',
    join: 'Únete gratis',
    later: 'Ahora no',
  },
};

const joinContent: Endpoint = {
  service: 'enrollmentApp',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/enrollmentapp',
  handle: (call) => {
    // Used twice: to pick the words, and as a computed key that takes the right pair out of each
    // benefit. There `icon` is renamed to `name`, since it would otherwise hide the function that
    // builds the path.
    const language = languageOf(call);
    const { join, later, quit, warning } = WORDS[language];
    return answer({
      nid: '4102',
      icon: icon('star'),
      descriptionQuit: quit,
      descriptionWarning: warning,
      benefitItems: BENEFITS.map(({ icon: name, [language]: [title, description] }) => ({
        title,
        description,
        icon: icon(name),
        iconDenied: icon(name),
      })),
      buttonsItems: [
        { actionType: 'inapp', buttonCTA: 'OPEN_SIGN_UP', buttonText: join },
        { actionType: 'close', buttonCTA: '', buttonText: later },
      ],
    } satisfies JoinContent);
  },
};

/** What a peso or a dollar of the fare itself earns on the lowest level; taxes earn nothing. */
const POINTS_FOR: Record<string, number> = { MXN: 5 / RATES.rateUsdMxn, USD: 5 };

const calculator: Endpoint = {
  service: 'calculatorPoints',
  family: 'LOYALTY',
  method: 'POST',
  path: 'uc/calculator',
  handle: (call) => {
    // The token comes first, so a caller with a wrong one gets 401 whatever the body holds.
    if (header(call, 'token') !== setting('POINTS_CALCULATOR_TOKEN'))
      return refuse(401, 'ERR.UC.CALCULATOR.TOKEN');
    // Fields left out become an empty list and an empty code, which the check below refuses with
    // 400 instead of failing on undefined.
    const { costList = [], currencyCode = '' } = fieldsOf<{
      costList: { baseCost: number }[];
      currencyCode: string;
    }>(call);
    const rate = POINTS_FOR[currencyCode];
    if (rate === undefined || costList.length === 0) return refuse(400, 'ERR.UC.CALCULATOR.BAD_REQUEST');
    // Each cost is rounded by itself, so the sum can differ slightly from the points of the total.
    // A base cost of 120.50 USD gives 602.5, rounded to 603.
    return answer({
      costList: costList.map(({ baseCost }) => ({ basePoints: Math.round(baseCost * rate) })),
    });
  },
};

export const joinEndpoints = [joinContent, calculator];
