/*
 * Reads the stored answer on mount, holds it in state and gives the sheet its value and actions.
 * An effect records the value on mount and whenever it changes, while choose updates state and
 * storage together.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { transformAccountNumberQuitZero } from '@/member/session/accountNumber';
import { useMemberSession } from '@/member/session/memberSession';
import { termsAndConditionsEvent } from './termsEvent';
import { getCachedTermsPreferences, setCachedTermsPreferences, TOGGLE_PRIVACY } from './termsPreferences';

/** The decision on sharing usage data. It is kept with every change and on going on; merely seeing it decides nothing. */
export function useTermsAndConditionsBottomSheetController() {
  const navigation = useNavigation();
  const accountNumberPretty = transformAccountNumberQuitZero(useMemberSession()?.accountNumber ?? '');
  /** Unknown until the stored answer is read. */
  const [stored, setIsSharing] = useState<boolean>();
  const isSharing = stored ?? true;

  // The fallback of true makes a missing or unreadable answer count as read, without writing
  // anything.
  useEffect(() => {
    getCachedTermsPreferences(TOGGLE_PRIVACY, true).then(setIsSharing);
  }, []);

  // An effect event sees the latest account number without being a dependency, so a new number
  // alone sends no further record.
  const record = useEffectEvent((value: boolean) => {
    termsAndConditionsEvent({
      accountNumber: accountNumberPretty,
      eventType: String(value),
      isOnboarding: false,
    });
  });
  // A stored false records 'true' and then 'false'; a stored true records 'true' once.
  useEffect(() => record(isSharing), [isSharing]);

  const choose = (value: boolean): void => {
    setIsSharing(value);
    setCachedTermsPreferences(TOGGLE_PRIVACY, value);
  };

  const handleCloseModal = (): void => navigation.goBack();
  return {
    isSharing,
    isRead: stored !== undefined,
    setIsSharing: choose,
    handleCloseModal,
    goOn: (): void => {
      choose(isSharing);
      handleCloseModal();
    },
  };
}
