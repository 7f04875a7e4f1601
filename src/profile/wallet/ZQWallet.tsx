import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { ZQWalletTab } from './ZQWalletTab';

/** The wallet as a screen of its own. */
// Kept, though nothing uses it yet.
export const ZQWallet = () => (
  <SafeAreaLayout reachesTop testID="pro_elm_safearealayout_zqwallet_testid">
    <ZQWalletTab testID="pro_elm_wallettab_zqwallet_testid" />
  </SafeAreaLayout>
);
