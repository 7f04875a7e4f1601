import type { EnvironmentName } from '@/core/config/environment';
import { getEnvironment } from '@/core/config/environment';
import type { LanguageCode } from '@/core/copy/languages';
import { inLanguage, LANGUAGES } from '@/core/copy/languages';
import { service } from '@/core/requests/service';
import { aRecordWithAny, aText } from '@/core/validation/expected';
import { logUserProperties } from '@/telemetry/analytics/userProperties';
import { updateCustomLocale } from '@/telemetry/surveys/feedback';
import { QualtricsCustomProperties, setParamsString } from '@/telemetry/surveys/properties';
import { globalEvent } from '../globalEvent';
import type { StorefrontRecord } from './record';

type Ids = Record<(typeof LANGUAGES)[LanguageCode]['market'], string>;

const ofTests: Ids = { 'en-us': '67070', 'es-mx': '66144' };
const ofReleases: Ids = { 'en-us': '66016', 'es-mx': '66144' };

/** The CMS's number of each storefront. */
export const storeFrontIds: Record<EnvironmentName, Ids> = {
  CERT: ofTests,
  DEV: ofTests,
  DEVELOPMENT: ofTests,
  PREPROD: ofReleases,
  PROD: ofReleases,
  RELEASE: ofReleases,
};

export const getStorefrontId = (languageCode: string): string =>
  storeFrontIds[getEnvironment()][inLanguage(languageCode, LANGUAGES).market];

const requestStoreFront = service<string, StorefrontRecord>({
  name: 'storefrontCMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/storefrontApp',
  query: (languageCode) => ({ storefront_id: getStorefrontId(languageCode) }),
  // The switches are read by `toStorefront`. An error has a code too, but not that of a country.
  expects: aRecordWithAny({ code: aText.matches(/^[a-z]{2}\b/i), languageCode: aText }),
  answer: (record) => {
    logUserProperties('storefront', record);
    updateCustomLocale(record);
    return record;
  },
  event: globalEvent(() => true),
});

/** The switches and thresholds of a language's storefront. Surveys and feedback forms learn the language with it. */
export function fetchStoreFront(languageCode: string): Promise<StorefrontRecord> {
  setParamsString([{ key: QualtricsCustomProperties.Q_LANGUAGE, value: languageCode.toUpperCase() }]);
  return requestStoreFront(languageCode);
}
