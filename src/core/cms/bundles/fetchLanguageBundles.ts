import { service } from '@/core/requests/service';
import { hasFailed } from '@/telemetry/requests/recordRequest';
import { globalEvent } from '../globalEvent';
import type { Bundle, BundleAnswer, BundleName } from './record';

/** One flat table of a bundle's answer; whatever is no text is left out. */
export const languageBundleTransform = (answer: BundleAnswer): Bundle =>
  Object.fromEntries(
    answer.flatMap((table) => Object.entries(table ?? {})).filter(([, text]) => typeof text === 'string'),
  );

interface BundleRequest {
  languageCode: string;
  bundle: BundleName;
}

const requestBundle = service<BundleRequest, BundleAnswer, Bundle>({
  name: 'languageappCMS',
  family: 'CMS_URL',
  method: 'GET',
  path: ({ bundle }) => `api/v1/languageapp/${bundle}`,
  query: ({ languageCode }) => ({ language: languageCode }),
  answer: (body) => {
    if (body.length === 0) throw new Error('Empty response');
    return languageBundleTransform(body);
  },
  event: globalEvent(hasFailed),
});

/** The texts of one bundle in one language. */
export const fetchLanguageBundles = (languageCode: string, bundle: BundleName): Promise<Bundle> =>
  requestBundle({ languageCode, bundle });
