import type { CopyId } from '@/core/copy/dictionary';

export interface WebViewParams {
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

declare module '@/core/navigation/params' {
  interface ProfileParams extends SharedLoyaltyParams {
    MyStatus: undefined;
    Redemption: undefined;
    RewardsActivity: undefined;
    RewardsProgram: undefined;
    WaysRedeem: undefined;
  }
  interface RootParams {
    FRIENDS_AND_FAMILY_STACK:
      | { screen?: 'SELECT_PASSENGER' | 'BENEFITS_SHARED'; params?: { farefamily?: string } }
      | undefined;
  }
  interface ModalParams {
    REWARDS_STATUS: object;
    TIER_BENEFITS: object;
  }
  interface AncillariesParams {
    REDEMPTIONS_STACK: { screen?: 'TRIPS_FOUND'; params?: { redemptionBenefit: 'BAG' | 'SEAT' } } | undefined;
  }
}
