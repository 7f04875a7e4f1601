/*
 * Puts the member's status into the common loyalty screen, under its title.
 */
import { LoyaltyScreen } from '../common/LoyaltyScreen';
import { RewardsMyStatus } from './RewardsMyStatus';

export const MyStatus = () => (
  <LoyaltyScreen screen="MyStatus" title="ZQR_STATUS_TITLE">
    <RewardsMyStatus />
  </LoyaltyScreen>
);
