import { RewardsActivity } from '@/loyalty/activity/RewardsActivity';
import { CobrandBenefits } from '@/loyalty/cobrand/CobrandBenefits';
import { WebViewScreen } from '@/loyalty/common/WebViewScreen';
import { Redemption } from '@/loyalty/redeem/Redemption';
import { RedeemableRewards } from '@/loyalty/redeemable/RedeemableRewards';
import { RewardsProgram } from '@/loyalty/rewards/RewardsProgram';
import { MyStatus } from '@/loyalty/status/MyStatus';
import { TierBenefits } from '@/loyalty/tier-benefits/TierBenefits';

/** The loyalty programme's screens by their routes. They are one download: reach this file only through `import()`. */
export const loyaltyScreens = {
  CobrandBenefits,
  MyStatus,
  RedeemableRewards,
  Redemption,
  RewardsActivity,
  RewardsProgram,
  TierBenefits,
  WaysRedeem: Redemption,
  WebView: WebViewScreen,
};
