/*
 * Checks an address, records the attempt and then opens the page, in a new tab where that works
 * and on the WebView route otherwise. A refused address and a thrown error end alike, in a record
 * with the reason and a dialog.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { useProfileViewModel } from '@/member/profile/useProfileViewModel';
import { genericEvent } from '@/member/session/sessionEvents';
import { showDialog } from '@/platform/dialog';
import { isWebAddress } from '@/platform/links';
import { openInNewTab } from '@/platform/newTab';
import type { SharedLoyaltyParams } from '../routes';

interface Page {
  url: string;
  title: CopyId;
  headerTitle: CopyId;
}

/** Opens a web page in the app's own web view, or beside the app in a browser. */
export function useWebViewNavigation() {
  const navigation = useNavigation<SharedLoyaltyParams>();
  const translateNow = useTranslate();
  const { accountNumber } = useProfileViewModel();

  const record = (reason: string) => genericEvent({ accountNumber, reason, typeOrService: 'WebView' });

  // The exact reason goes into the record only; the member reads one general text whatever went
  // wrong.
  const fail = (reason: string): void => {
    record(reason);
    showDialog({ title: 'Error', message: translateNow('ZQR_WRAPPER_ERROR') });
  };

  const navigateToWebView = ({ headerTitle, title, url }: Page): void => {
    if (!isWebAddress(url)) {
      fail('Invalid URL');
      return;
    }
    record('Navigating to WebView');
    try {
      // True means that the page is already open beside the app, so the route is not opened as
      // well.
      if (!openInNewTab(url)) navigation.navigate('WebView', { headerTitle, title, url });
    } catch (error) {
      fail((error instanceof Error && error.message) || 'Navigation error');
    }
  };
  return { navigateToWebView };
}
