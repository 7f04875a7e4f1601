import { toCMSFileUrl } from '@/core/config/cmsFiles';
import { service } from '@/core/requests/service';
import { aCode, aList, aNumber, aRecord, aText, maybe } from '@/core/validation/expected';
import { schema } from '@/core/validation/recordSchema';
import type { SplashRecord } from './record';

/** The splash with its two animation documents as JSON texts. */
export interface SplashScreen extends SplashRecord {
  lottieDarkJSON: string;
  lottieLightJSON: string;
}

const fetchSplashRecord = service<void, SplashRecord[], SplashRecord>({
  name: 'splashappCMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/splashapp',
  query: () => ({ status: 1 }),
  expects: aList(
    maybe(
      aRecord({
        cycles: aNumber,
        duration: aNumber,
        version: aCode,
        lottieDarkFile: aText,
        lottieLightFile: aText,
      }),
    ),
  ),
  answer: ([record]) => {
    if (!record) throw new Error('No splash');
    return record;
  },
  event: null,
});

const noAddress = schema.string().UIFF().oneOf(['']);

/**
 * What the device keeps is played at every start, so it has to be an animation, and a whole one: the player would
 * fetch pictures and fonts from wherever the document says.
 */
const fetchAnimation = service<string, object, string>({
  name: 'splashAnimation',
  url: toCMSFileUrl,
  method: 'GET',
  expects: aRecord({
    layers: aList(aRecord({})),
    assets: schema
      .array()
      .of(aRecord({ u: noAddress, p: schema.string().matches(/^data:image\//) }))
      .nullable(),
    fonts: schema
      .object()
      .shape({ list: schema.array().of(aRecord({ fPath: noAddress })) })
      .nullable(),
  }),
  answer: (_animation, { body }) => JSON.stringify(body),
  event: null,
});

/** The splash that the CMS wants shown now. */
export async function fetchSplashScreenCMS(): Promise<SplashScreen> {
  const record = await fetchSplashRecord();
  const lottieDarkJSON = await fetchAnimation(record.lottieDarkFile);
  const lottieLightJSON = await fetchAnimation(record.lottieLightFile);
  return { ...record, lottieDarkJSON, lottieLightJSON };
}
