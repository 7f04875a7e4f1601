import { toCMSFileUrl } from '@/core/config/cmsFiles';
import { toFailure } from '@/core/requests/failure';
import { exchange } from '@/core/requests/http';
import { service } from '@/core/requests/service';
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
  answer: ([record]) => {
    if (!record) throw new Error('No splash');
    return record;
  },
  event: null,
});

/** What the device keeps is played at every start, so it has to be an animation. */
async function fetchAnimation(path: string): Promise<string> {
  const reply = await exchange({ method: 'GET', url: toCMSFileUrl(path) });
  const { layers } = (reply.body ?? {}) as { layers?: unknown };
  if (!reply.ok || !Array.isArray(layers)) throw toFailure(reply);
  return JSON.stringify(reply.body);
}

/** The splash that the CMS wants shown now. */
export async function fetchSplashScreenCMS(): Promise<SplashScreen> {
  const record = await fetchSplashRecord();
  const lottieDarkJSON = await fetchAnimation(record.lottieDarkFile);
  const lottieLightJSON = await fetchAnimation(record.lottieLightFile);
  return { ...record, lottieDarkJSON, lottieLightJSON };
}
