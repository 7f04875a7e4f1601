import { service } from '@/core/requests/service';
import { aList, aTable, maybe } from '@/core/validation/expected';
import { schema } from '@/core/validation/recordSchema';
import { hasFailed } from '@/telemetry/requests/recordRequest';
import { globalEvent } from '../globalEvent';
import type { Bundle, BundleAnswer, BundleName } from './record';

/** One flat table of a bundle's answer. */
export const languageBundleTransform = (answer: BundleAnswer): Bundle => Object.assign({}, ...answer);

/** An editor may blank a text; whatever is no text is left out. */
const text = schema.string().transform((value) => (typeof value === 'string' ? value : undefined));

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
  expects: aList(maybe(aTable(maybe(text)))).min(1),
  answer: languageBundleTransform,
  event: globalEvent(hasFailed),
});

/** The texts of one bundle in one language. */
export const fetchLanguageBundles = (languageCode: string, bundle: BundleName): Promise<Bundle> =>
  requestBundle({ languageCode, bundle });
