/*
 * Serves three pieces of content about points: the levels, what points can be spent on, and ways
 * to earn besides flying. `content` builds each endpoint from a name, a path and a function that
 * describes the answer, and runs that function anew for each call. Language and page addresses
 * therefore follow the caller, and nothing is kept between calls.
 */
import type { OtherWaysItem } from '@/loyalty/hub/other-ways/fetchOtherWaysRedeem';
import { pageUrl } from '../content/pages';
import type { Call, Endpoint, Language } from '../service';
import { answer, languageOf } from '../service';
import { redemptionsContent } from './redemptionsContent';
import { tiersContent } from './tiersContent';

type Text = Record<Language, string>;

interface Way {
  title: Text;
  subtitle: Text;
  button: Text;
  picture: string;
  /**
   * Spread into the answer as it stands, so it uses the field names of OtherWaysItem.
   */
  action: Pick<OtherWaysItem, 'actionType' | 'ctaButton'>;
}

/** Ways to earn besides flying. */
const waysToEarn = (pageOf: (page: string) => string): Way[] => [
  {
    title: { en: 'Earn with our partners', es: 'Acumula con nuestros aliados' },
    subtitle: { en: 'Hotels, cars and restaurants', es: 'Hoteles, autos y restaurantes' },
    button: { en: 'See the partners', es: 'Ver los aliados' },
    picture: 'bed',
    action: { actionType: 'wrapper', ctaButton: pageOf('rewards/partners') },
  },
  {
    title: { en: 'Buy points', es: 'Compra puntos' },
    subtitle: { en: 'When you are nearly there', es: 'Cuando te falta poco' },
    button: { en: 'Buy points', es: 'Comprar puntos' },
    picture: 'coin',
    action: { actionType: 'link', ctaButton: pageOf('rewards/buy-points') },
  },
];

/** The address of a page of the website, as the host of this call reaches it. */
const pagesFor =
  ({ request }: Call) =>
  (page: string): string =>
    pageUrl(new URL(request.url).origin, page);

/**
 * `describe` returns the bare content and this wraps it with `answer`, so a describer has no way
 * of its own to refuse a call.
 */
const content = (service: string, path: string, describe: (call: Call) => unknown): Endpoint => ({
  service,
  family: 'CMS_URL',
  method: 'GET',
  path: `api/v1/${path}`,
  handle: (call) => answer(describe(call)),
});

/**
 * The redemptions go out as an array holding one record, while the levels are sent just as
 * tiersContent returns them.
 */
export const pointsEndpoints: Endpoint[] = [
  content('fetchTiersCMS', 'tiersapp', (call) => tiersContent(languageOf(call), pagesFor(call))),
  content('fetchRedemptions', 'redemptionsapp', (call) => [
    redemptionsContent(languageOf(call), pagesFor(call)),
  ]),
  content('fetchOtherWaysRedeem', 'otherwaysreedeemapp', (call) => {
    // Each picture needs two files, since the light icon is the same name with "-light" added.
    const language = languageOf(call);
    const benefits = waysToEarn(pagesFor(call)).map(
      ({ action, button, picture, subtitle, title }): OtherWaysItem => ({
        ...action,
        title: title[language],
        subtitle: subtitle[language],
        textButton: button[language],
        iconDark: `/cms/files/icons/${picture}.svg`,
        iconLight: `/cms/files/icons/${picture}-light.svg`,
        isBottomSheet: false,
      }),
    );
    // The answer is keyed by the level asked for: `tier=GOLD` gives { GOLD: [{ benefits }] }. The
    // ways themselves are the same for each level, and without the parameter the key is an empty
    // string.
    return { [call.query.get('tier') ?? '']: [{ benefits }] };
  }),
];
