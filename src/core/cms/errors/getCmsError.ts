import { BASEURL } from '@/core/config/urls';
import type { LanguageCode } from '@/core/copy/translate';
import { currentLanguage } from '@/core/copy/translate';
import { service } from '@/core/requests/service';

/** What the editors want a traveller to read for a failure; already in the traveller's language. */
interface CmsError {
  title: string;
  subtitle: string;
  buttonTitle: string;
}

const fetchCmsErrors = service<{ id: string; language: LanguageCode }, CmsError[], CmsError | undefined>({
  name: 'getCmsErrors',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: 'api/v1/error-messages-app',
  query: (input) => input,
  answer: ([error]) => error,
  event: null,
});

/** The texts for the reason that a service gave; nothing when the editors have none, or nobody can be asked. */
export async function getCmsError(id?: string | null): Promise<CmsError | undefined> {
  if (!id) return undefined;
  try {
    return await fetchCmsErrors({ id, language: currentLanguage() });
  } catch {
    return undefined;
  }
}
