/*
 * Supplies the text and the link shown when a partner has to finish the check-in. It answers for
 * one reason only, in the language of the call.
 */
import type { SeamlessErrorTexts } from '@/checkin/seamless/seamlessErrors';
import { pageUrl } from '../content/pages';
import type { Endpoint, Language } from '../service';
import { answer, languageOf } from '../service';

const REASON = 'sds_provider_XX';

const TEXTS: Record<Language, Pick<SeamlessErrorTexts, 'title' | 'description'>> = {
  en: {
    title: 'Finish your check-in with our partner',
    description:
      'Our partner operates this flight and needs to see you. Use its website or go to its counter.',
  },
  es: {
    title: 'Termina tu check-in con nuestro aliado',
    description:
      'Nuestro aliado opera este vuelo y necesita atenderte. Usa su sitio web o acude a su mostrador.',
  },
};

/** What the editors want a traveller to read whom a partner has refused. */
export const partnerErrors: Endpoint = {
  service: 'seamlessErrorCKICMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/seamlesserrorapp',
  handle: (call) => {
    // Compared without regard to case. A missing or different reason gets an empty list and no
    // error, so the caller must expect no entry.
    if (call.query.get('reason')?.toUpperCase() !== REASON.toUpperCase()) return answer([]);
    // The link takes its origin from the request, so it leads to the host the caller already uses.
    const link = pageUrl(new URL(call.request.url).origin, 'partners/xx/check-in');
    return answer([{ ...TEXTS[languageOf(call)], reason: REASON, link }]);
  },
};
