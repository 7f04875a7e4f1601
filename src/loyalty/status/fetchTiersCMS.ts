import { BASEURL, MiddleURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aRecordWhere, maybe } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import { isRecord, schema } from '@/core/validation/recordSchema';

const text = schema.string().UIFF().default('');
const flag = schema.boolean().UIFF().default(false);
/** What a level takes is never made up: a bad figure spoils its level, and not just itself. */
const number = schema.number().default(0);
const record = schema.object().UIFF();

/** A row of the level comparison. */
export const RevampItemSchema = record.shape({ content: text, isBlocked: flag, title: text });

const aBenefit = record.shape({
  title: text,
  description: text,
  textButton: text,
  /** The value that goes with `actionType`. */
  ctaButton: text,
  actionType: text,
  /** Pictures of the CMS: of a benefit that the member has, and of one still to be reached. */
  icon: text,
  iconDisabled: text,
  /** A key for `getIcon`. */
  iconKey: text,
  /** Whether it shows in its own tier's carousel, and in that of the tier below. */
  carousell: flag,
  showPreviousCarrousel: flag,
  ancillaryType: text,
});

const anEarning = record.shape({ title: text, description: text, icon: text, actionable: text });

const listOf = <Entry>(entry: Parameters<typeof maybe<Entry>>[0]) =>
  schema.array().UIFF().of(entry).default([]);

const aTier = record.shape({
  icon: text,
  points: number,
  /** Flights that the level takes. */
  segments: number,
  revamp: listOf(RevampItemSchema),
  benefits: listOf(aBenefit),
  earnings: listOf(anEarning),
});

const tier = maybe(aTier);

/** The top tier tells such a record from any other answer. */
const aTiersRecord = aRecordWhere(({ paladinHalcon }) => isRecord(paladinHalcon), {
  classic: tier,
  silver: tier,
  gold: tier,
  platinum: tier,
  titanium: tier,
  paladinHalcon: tier,
});

export type BenefitRecord = NonNullable<ValueOf<typeof aBenefit>>;
export type EarningRecord = NonNullable<ValueOf<typeof anEarning>>;
export type TierRecord = NonNullable<ValueOf<typeof aTier>>;
export type TiersRecord = ValueOf<typeof aTiersRecord>;

/** What each tier asks for and gives. */
export const fetchTiersCMS = service<string, TiersRecord>({
  name: 'TiersApp',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: `${MiddleURL.CMS}/tiersapp`,
  query: (language) => ({ language, status: 1 }),
  expects: aTiersRecord,
  event: null,
});
