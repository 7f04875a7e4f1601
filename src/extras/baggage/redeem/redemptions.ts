import type { CopyId } from '@/core/copy/dictionary';
import type { RedemptionType } from '@/core/reservation/redemption';
import { Redemption, RedemptionTypes } from '@/core/reservation/redemption';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { startFirebaseEvent } from '@/telemetry/analytics/send';
import { Events } from '@/telemetry/analytics/tripEvents';
import { DefaultValues, Funnels, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { FirebaseAnalyticsHelper } from '@/telemetry/trips/FirebaseAnalyticsHelper';
import type { BenefitsCore } from '../../benefits/benefitsCore';

/** A benefit that can pay for the bag. Two may have the same code: a tier of one's own, and one that is shared. */
export interface RedemptionEntry {
  redemption: string;
  redemptionType: RedemptionType;
}

const { COBRAND, FRIENDS_AND_FAMILY, TIER } = RedemptionTypes;

/** The card first, then what a companion shares, then the passenger's own tier. */
export function redemptionListOf(
  core: BenefitsCore | null | undefined,
  beneficiaryTier = '',
): RedemptionEntry[] {
  const entries = [
    [core?.cobrandBenefits, core?.cobrandCode, COBRAND],
    [core?.friendsFamilyBenefits, beneficiaryTier, FRIENDS_AND_FAMILY],
    [core?.tierBenefits, core?.tier, TIER],
  ] as const;
  return entries.flatMap(([grant, redemption = '', redemptionType]) =>
    grant?.baggage ? { redemption, redemptionType } : [],
  );
}

/** What the screen says of where the free bag comes from. */
export function redeemMessageOf(list: RedemptionEntry[]): CopyId {
  const entryOf = (type: RedemptionType) => list.find(({ redemptionType }) => redemptionType === type);
  const card = entryOf(COBRAND);
  const isAmex = card?.redemption === Redemption.AMEX;
  if (entryOf(FRIENDS_AND_FAMILY)) return 'TH_F&F_REDEEM_BAGGAGE_COMPONENTE_ZQR_FF_BENEFIT_DESCRIPTION';
  if (!card) return 'TH_F&F_REDEEM_BAGGAGE_COMPONENTE_ZQR_TIER_BENEFIT_DESCRIPTION';
  if (entryOf(TIER)) {
    return isAmex
      ? 'TH_F&F_REDEEM_BAGGAGE_COMPONENTE_ZQR_TIER&COBRAND_BENEFIT_DESCRIPTION_AMEX'
      : 'TH_F&F_REDEEM_BAGGAGE_COMPONENTE_ZQR_TIER&COBRAND_BENEFIT_DESCRIPTION_SANTANDER';
  }
  return isAmex
    ? 'TH_F&F_REDEEM_BAGGAGE_COMPONENTE_ZQR_COBRAND_BENEFIT_DESCRIPTION_AMERICAN_EXPRESS_GREEN'
    : 'TH_F&F_REDEEM_BAGGAGE_COMPONENTE_ZQR_COBRAND_BENEFIT_DESCRIPTION_SANTANDER_WHITE';
}

const { AMEX, GOLD, PALADIN_HALCON, PLATINUM, SANTANDER, SILVER, TITANIUM } = Redemption;
const CARDS: readonly unknown[] = [AMEX, SANTANDER];
const TIERS: readonly unknown[] = [PALADIN_HALCON, PLATINUM, TITANIUM, SILVER, GOLD];

export function getReedemType(code: string): string | undefined {
  if (TIERS.includes(code)) return 'ZQR';
  return CARDS.includes(code) ? 'COBRAND' : undefined;
}

/** Tells analytics of a free bag, by the trip as it was before; it names the member's card whichever benefit was used. */
export const reedemBagAnalyticData = (
  trip: FlightDetail,
  code: string,
  cobrandCode: string | undefined,
  nameNumber: string,
): Promise<void> =>
  startFirebaseEvent(Events.REEDEM_BAG, () => {
    const facts = new FirebaseAnalyticsHelper(trip);
    return {
      funnel_name: Funnels.TRAVEL_HUB,
      sub_funnel_name: SubFunnels.MANAGE_BAGGAGE,
      clid_benefits: DefaultValues.NA,
      redeem_type: getReedemType(code),
      share_brand: CARDS.includes(cobrandCode) ? cobrandCode : DefaultValues.NA,
      market_od: facts.getMarketOdByRedeemBag(nameNumber),
      market_ndod: facts.getMarketNdodByRedeemBag(nameNumber),
      region: facts.getRegionsRedeemBag(nameNumber),
    };
  });
