/*
 * Serves what a corporate traveller is entitled to and the texts that go with it. The agreement
 * endpoint looks an account number up in a fixed map, and only for a caller with the right token.
 * The text endpoint asks for no token and picks the wording by language.
 */
import type { CorporateAnswer, CorporateTexts } from '@/reservation/benefits/corporateBenefits';
import type { Endpoint, Language } from '../service';
import { answer, header, languageOf, refuse } from '../service';
import { setting } from '../settings';

/** The agreements, by the account number within a reservation's `clid`. */
const AGREEMENTS = new Map<string, CorporateAnswer>([
  [
    '40718',
    {
      b2b2cCoBrandingC: true,
      b2b2cMessagingC: true,
      coBrandingC: 'true',
      customizedValueOneC: 'Grupo Altavela',
      corporateBenefits: { baggage: true, seats: true },
    },
  ],
]);

const TEXTS: Record<Language, CorporateTexts> = {
  en: {
    boardingpassTitle: 'Traveling with Grupo Altavela',
    boardingpassDescription: 'Show this pass at the priority counter and board among the first.',
    title: 'Your Grupo Altavela benefits',
    description: 'This trip includes priority check-in and boarding.',
    image: '/cms/files/icons/star.svg',
  },
  es: {
    boardingpassTitle: 'Viajas con Grupo Altavela',
    boardingpassDescription: 'Muestra este pase en el mostrador prioritario y aborda entre los primeros.',
    title: 'Tus beneficios de Grupo Altavela',
    description: 'Este viaje incluye check-in y abordaje prioritarios.',
    image: '/cms/files/icons/star.svg',
  },
};

const agreement: Endpoint = {
  service: 'benefitsCoreCorporate',
  family: 'PROFILE',
  method: 'GET',
  path: 'uc/benefitscore/corporate',
  handle: (call) => {
    // The flow header decides which token is expected: 'Profile' has one of its own, and any other
    // flow, or none, uses the benefits token.
    const token = header(call, 'flow') === 'Profile' ? 'CORPORATE_EXTRAS_TOKEN' : 'CORPORATE_BENEFITS_TOKEN';
    // Stands before the lookup, so a caller with a wrong token gets the same 401 whether or not
    // the account exists.
    if (header(call, 'token') !== setting(token)) return refuse(401, 'INVALID_TOKEN');
    // A call that names no account ends in the same 404 as one with an unknown account.
    const found = AGREEMENTS.get(call.query.get('corporateAccount') ?? '');
    return found ? answer(found) : refuse(404, 'CORPORATE_ACCOUNT_NOT_FOUND');
  },
};

const texts: Endpoint = {
  service: 'cobrandBenefitsCMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/corporatebenefitsapp',
  // The answer is a list in either case. An unknown corporate gets an empty one and not an error,
  // unlike the agreement above.
  handle: (call) => answer(call.query.get('corporate') === 'grupo_altavela' ? [TEXTS[languageOf(call)]] : []),
};

export const corporateEndpoints = [agreement, texts];
