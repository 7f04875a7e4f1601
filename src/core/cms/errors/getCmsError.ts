import { BASEURL } from '@/core/config/urls';
import type { LanguageCode } from '@/core/copy/languages';
import { currentLanguage } from '@/core/copy/translate';
import { service } from '@/core/requests/service';
import { aList, aRecordWithAny, aText, maybe } from '@/core/validation/expected';

/** What the editors want a traveller to read for a failure; already in the traveller's language. Any may be blank. */
export interface CmsError {
  title?: string;
  subtitle?: string;
  buttonTitle?: string;
}

/** How long an alert waits for the editors' texts before it shows its own, in ms. */
const A_MOMENT = 3000;

interface Question {
  id: string;
  language: LanguageCode;
  /** Monitoring hears of the texts for the member's services only. */
  isOfProfile?: boolean;
}

export const errorMessage = service<Question, CmsError[], CmsError | undefined>({
  name: 'ErrorMessage',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: 'api/v1/error-messages-app',
  query: ({ id, language }) => ({ id, language }),
  expects: aList(maybe(aRecordWithAny({ title: aText, subtitle: aText, buttonTitle: aText }))),
  answer: ([error]) => error,
  event: ({ isOfProfile = false, ...asked }) => ({
    recorder: 'profile',
    isCMS: true,
    when: () => isOfProfile,
    bodyRQ: () => asked,
  }),
  timeout: A_MOMENT,
});

/** The editors' texts for the reason that a service gave; nothing when there are none, or they don't come in time. */
export async function getCmsError(id?: string | null): Promise<CmsError | undefined> {
  if (!id) return undefined;
  try {
    return await errorMessage({ id, language: currentLanguage() });
  } catch {
    return undefined;
  }
}
