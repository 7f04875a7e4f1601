/*
 * Opens an address in the in-app browser, with a bar in a colour of the current theme. An
 * exception there is recorded as an event and answered with a dialog, whose OK button passes the
 * address on to the phone.
 */
import { useTheme } from 'styled-components/native';
import { translate } from '@/core/copy/translate';
import { readMemberSession } from '@/member/session/memberSession';
import { genericEvent } from '@/member/session/sessionEvents';
import { showDialog } from '@/platform/dialog';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { openAddress } from '@/platform/links';

/**
 * A false result from openAddress ends in a dialog that shows the address.
 */
async function leaveFor(url: string): Promise<void> {
  if (!(await openAddress(url))) showDialog({ title: `Don't know how to open this URL: ${url}` });
}

async function open(url: string, barColor: string): Promise<void> {
  try {
    if (await inAppBrowser.isAvailable()) await inAppBrowser.open(url, { barColor });
  } catch {
    // Without a member session the number is undefined, and the event is sent all the same.
    const accountNumber = readMemberSession()?.accountNumber;
    genericEvent({ accountNumber, reason: 'WebView not initialice', typeOrService: 'WebView' });
    showDialog({
      title: translate('ZQR_ENROLLMENT_LEAVING_ZENQORA'),
      message: translate('ZQR_MY_ACTIVITY_REDIRECTION_ZQR'),
      buttons: [
        { text: translate('GENERAL_CANCEL'), style: 'cancel' },
        { text: 'OK', onPress: () => leaveFor(url) },
      ],
    });
  }
}

/** Opens a web page inside the app; where that fails, in the phone's browser, if the member agrees. */
export function useBrowserWrapper() {
  const { TextInverse } = useTheme().colors.Text;
  return { openLink: (url: string): Promise<void> => open(url, TextInverse) };
}
