import { BASEURL } from '@/core/config/urls';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aList, aNumber, aRecordWithAny, aText, maybe } from '@/core/validation/expected';

/** An offer of the car-rental partner as the editors keep it. */
export interface HertzOffer {
  title?: string;
  /** May hold markup. */
  description?: string;
  /** Path of a picture in the CMS. */
  image?: string;
  /** Pesos a day. */
  priceDom?: number;
}

/** The offers of the car-rental partner; only the first one is shown. */
export const fetchHertzInfo = service<{ languageCode: string }, HertzOffer[]>({
  name: 'hertzInfo',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: 'api/v1/hertzapp',
  query: ({ languageCode }) => ({ language: languageCode }),
  headers: () => ({ 'Content-Type': 'application/json', 'User-Agent': getUserAgent() }),
  expects: aList(
    maybe(aRecordWithAny({ title: aText, description: aText, image: aText, priceDom: aNumber })),
  ),
  event: { recorder: 'tripHub', when: ({ status }) => status !== undefined },
});
