import type { UpgradeReceipt } from './payment/upgradePurchase';

/** The stack that moves a trip's flights up to the front cabin. */
export interface UpgradeParams {
  /** The flight from whose offer it was opened. */
  UPGRADE_SCREEN: { segmentCode: string };
  /** Pays for what the upgrade cart holds. */
  UPGRADE_REVIEW_AND_PAY: undefined;
  UPGRADE_PAYMENT_CONFIRMATION: UpgradeReceipt;
}
