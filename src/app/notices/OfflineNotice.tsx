import { useCurrentScreen } from '@/core/navigation/CurrentScreenProvider';
import { useToastRoom } from '@/design-system/components/toasts/useToastRoom';
import { NoInternetToast } from './NoInternetToast';

/** The notice above the footer of whichever screen is open. */
export function OfflineNotice() {
  // Drawn anew with each screen, as its footer may have been there before.
  useCurrentScreen();
  return <NoInternetToast bottom={useToastRoom().bottom + 5} testID="global_elm_noInternet" />;
}
