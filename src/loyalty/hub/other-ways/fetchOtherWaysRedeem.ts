import { BASEURL, MiddleURL, ServicesCMS } from '@/core/config/urls';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aGoodStatus } from '@/core/validation/expected';
import { recordsOf } from '@/core/validation/recordModel';
import type { ValueOf } from '@/core/validation/recordSchema';
import { isRecord, schema } from '@/core/validation/recordSchema';

const text = schema.string().UIFF().default('');

const anItem = schema
  .object()
  .UIFF()
  .shape({
    title: text,
    subtitle: text,
    textButton: text,
    actionType: text,
    ctaButton: text,
    /** Pictures of the CMS for the light and the dark theme, which they are not named after. */
    iconDark: text,
    iconLight: text,
    isBottomSheet: schema.boolean().UIFF().default(false),
  });

/** A way to get more out of the programme. */
export type OtherWaysItem = NonNullable<ValueOf<typeof anItem>>;

/** Lists by tier. A tier without any is no error, and so is an answer without tiers. */
type OtherWaysAnswer = Record<string, unknown>;

export const fetchOtherWaysRedeem = service<{ tier: string; language: string }, OtherWaysAnswer>({
  name: 'OtherWaysApp',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: `${MiddleURL.CMS}${ServicesCMS.OTHER_WAYS_EARN}`,
  query: ({ language, tier }) => ({ tier, language }),
  headers: () => ({
    'Content-Type': 'application/json',
    'User-Agent': getUserAgent(),
    flow: 'profile',
    pos: 'app',
  }),
  expects: aGoodStatus,
  event: {
    recorder: 'profile',
    isCMS: true,
    when: ({ status }) => status !== undefined,
    bodyRQ: ({ language }) => ({ language }),
  },
});

/** The ways of one tier, named in lower case; an entry without a title is none. */
export function normalizeOtherWaysItems(answer: OtherWaysAnswer, tier: string): OtherWaysItem[] {
  const [ways] = [answer[tier]].flat();
  return recordsOf<object>(isRecord(ways) ? ways.benefits : undefined)
    .map((item) => anItem.cast(item, { stripUnknown: true }) as OtherWaysItem)
    .filter(({ title }) => title !== '');
}
