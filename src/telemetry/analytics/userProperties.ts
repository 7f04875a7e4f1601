/*
 * Turns a record about the member into text properties and hands them to analytics. The kind picks
 * a builder from one table, which copes with a missing record, and the result goes out inside the
 * telemetry guard. Signing out overwrites what the other kinds set, except the storefront.
 */
import { capitalize } from '@/core/text/text';
import { startTelemetry } from '../start';
import { setUserProperties } from './send';
import { DefaultValues } from './vocabulary';

interface UserData {
  paymentMethod: { creditCard?: readonly { cardType?: string }[] | null };
  digitalCard: { cobrands?: unknown };
  tracker: { english_tier?: string | null; qualifying_tier_points?: number | string | null };
  storefront: { languageCode?: string; code?: string };
  login: undefined;
  signOut: undefined;
}

type Maybe<Data> = Data | null | undefined;

const { NA } = DefaultValues;

/**
 * Types are matched exactly: two VISA cards and one AMEX give vs_cards '2', ax_cards '1' and
 * mc_cards '0'. Another type is counted nowhere, and no list gives three zeros.
 */
function cardCounts(data: Maybe<UserData['paymentMethod']>): Record<string, string> {
  const cards = data?.creditCard ?? [];
  const count = (type: string): string => String(cards.filter(({ cardType }) => cardType === type).length);
  return { ax_cards: count('AMEX'), mc_cards: count('MASTER'), vs_cards: count('VISA') };
}

const SETS: { [Kind in keyof UserData]: (data: Maybe<UserData[Kind]>) => Record<string, string> } = {
  paymentMethod: cardCounts,
  digitalCard: (data) => ({
    zqr_cobrand: typeof data?.cobrands === 'string' ? data.cobrands.replaceAll(',', '|') : NA,
  }),
  tracker: (data) => ({
    zqr_tier: data?.english_tier ? capitalize(data.english_tier) : NA,
    points_zqr: String(data?.qualifying_tier_points || 0),
  }),
  // A record without either code still gives the bare dash.
  storefront: (data) => ({ storefront: `${data?.languageCode ?? ''}-${data?.code ?? ''}` }),
  login: () => ({ profile_type: 'Regular' }),
  // A property added to another kind needs its blank here too, or signing out leaves it untouched.
  signOut: () => ({
    zqr_cobrand: NA,
    zqr_tier: NA,
    ax_cards: '0',
    corp_discount: NA,
    corp_spid: NA,
    mc_cards: '0',
    pmt_cards: NA,
    points_zqr: '0',
    profile_type: NA,
    vs_cards: '0',
  }),
};

/** Describes the member to analytics, each time one of these records arrives. */
export const logUserProperties = <Kind extends keyof UserData>(
  kind: Kind,
  data?: Maybe<UserData[Kind]>,
): Promise<void> =>
  startTelemetry(`user properties of ${kind}`, () =>
    Object.hasOwn(SETS, kind) ? setUserProperties(SETS[kind](data)) : undefined,
  );
