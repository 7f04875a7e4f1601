import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { requestFormAddress } from '@/core/config/requestForm';
import type { CopyId } from '@/core/copy/dictionary';
import { useNavigation } from '@/core/navigation/navigation';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { freeTodosMutex, todosMutex } from '@/member/session/todosMutex';
import { handleLogout, resetToProfileTab } from '@/member/session/useRemoveToken';
import { useSessionToken } from '@/member/session/useSessionToken';
import { openAddress } from '@/platform/links';
import { useBrowserWrapper } from '../useBrowserWrapper';

/** The home call centre unblocks accounts, whatever the member's language. */
const CALL_CENTER = process.env.EXPO_PUBLIC_CONTACT_CALL_CENTER_ES ?? '';

/** Logs out, and keeps the token's mutex until what it returns is called. */
function logOutAndHold(onReady: () => void): () => void {
  let isOpen = true;
  const take = async (): Promise<void> => {
    freeTodosMutex();
    // Even when the wait for the mutex is cancelled, the member has to be logged out.
    const release = await todosMutex.acquire().catch(() => undefined);
    // A screen that was closed meanwhile would never release the mutex.
    if (!isOpen) release?.();
    await handleLogout({ disableRedirect: true });
    onReady();
  };
  take();
  return () => {
    isOpen = false;
    freeTodosMutex();
  };
}

/** The screen after too many failed logins: it logs the member out at once, and leads only to the login. */
export function useTryLimitsController() {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const [isReady, setIsReady] = useState(false);
  const handleGoToLogIn = useNoWayBack(resetToProfileTab, { ignoresBack: true });

  useEffect(() => logOutAndHold(() => setIsReady(true)), []);
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  return { handleGoToLogIn, insets, isReady };
}

export function useAccountBlockedController() {
  const { isLoggedIn } = useSessionToken();
  const [title] = useState<CopyId>(
    isLoggedIn ? 'ZQR_THREATMETRIX_CLOSED_BLOCKED' : 'ZQR_THREATMETRIX_ACCOUNT_BLOCKED',
  );
  const { languageCode } = useStorefront();
  const { openLink } = useBrowserWrapper();
  return {
    ...useTryLimitsController(),
    title,
    handleOnCall: (): void => void openAddress(`tel:${CALL_CENTER}`),
    handleOpenContact: (): void => void openLink(requestFormAddress(languageCode)),
  };
}
