import { useToastRoom } from '@/design-system/components/toasts/useToastRoom';
import { NoInternetToast } from './NoInternetToast';

/** The notice above the footer of whichever screen is open. */
export function OfflineNotice() {
  return <NoInternetToast bottom={useToastRoom().bottom + 5} testID="global_elm_noInternet" />;
}
