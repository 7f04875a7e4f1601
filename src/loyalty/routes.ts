/*
 * Declares which parameters the loyalty screens take, so that navigation calls are checked by
 * type. It has no code that runs: the module block merges its entries into the app's shared
 * parameter interfaces.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { Nested } from '@/core/navigation/params';
import type { RedemptionBenefit } from './common/redemptionBenefit';

interface WebViewParams {
  headerTitle: CopyId;
  title: CopyId;
  url: string;
}

/** Loyalty screens that the Home tab and the Profile tab both have. */
export interface SharedLoyaltyParams {
  CobrandBenefits: undefined;
  RedeemableRewards: undefined;
  TierBenefits: undefined;
  WebView: WebViewParams;
}

/**
 * The benefit is required, as the trips screen reads it from its route without a fallback.
 */
export interface RedemptionParams {
  TRIPS_FOUND: { redemptionBenefit: RedemptionBenefit };
}

/** The fare of the leg from which the benefits are shared. */
interface SharedFrom {
  farefamily?: string;
}

/**
 * Both screens can open with no parameters, and even with them farefamily may be missing, so a
 * reader has to handle both.
 */
export interface FriendsAndFamilyParams {
  SELECT_PASSENGER: SharedFrom | undefined;
  BENEFITS_SHARED: SharedFrom | undefined;
}

declare module '@/core/navigation/params' {
  interface ProfileParams extends SharedLoyaltyParams {
    MyStatus: undefined;
    Redemption: undefined;
    RewardsActivity: undefined;
    RewardsProgram: undefined;
    WaysRedeem: undefined;
  }
  interface RootParams {
    FRIENDS_AND_FAMILY_STACK: Nested<FriendsAndFamilyParams>;
  }
  interface ModalParams {
    REWARDS_STATUS: object;
    TIER_BENEFITS: object;
  }
  interface AncillariesParams {
    REDEMPTIONS_STACK: Nested<RedemptionParams>;
  }
}
