import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { termsAndConditionsEvent } from '../preferenceEvents';
import { useMemberForEvents } from '../useMemberForEvents';
import { getCachedTermsPreferences, setCachedTermsPreferences, TOGGLE_PRIVACY } from './termsPreferences';

/** The decision on sharing usage data. It is kept and recorded as soon as it is seen, and with every change. */
export function useTermsAndConditionsBottomSheetController() {
  const navigation = useNavigation();
  const { accountNumberPretty } = useMemberForEvents();
  const [isSharing, setIsSharing] = useState(true);

  // Asked for before the first write below, so that an earlier answer is not lost.
  useEffect(() => {
    getCachedTermsPreferences(TOGGLE_PRIVACY, true).then(setIsSharing);
  }, []);

  const keep = useEffectEvent((value: boolean) => {
    termsAndConditionsEvent({
      accountNumber: accountNumberPretty,
      eventType: String(value),
      isOnboarding: false,
    });
    setCachedTermsPreferences(TOGGLE_PRIVACY, value);
  });
  useEffect(() => keep(isSharing), [isSharing]);

  return { isSharing, setIsSharing, handleCloseModal: () => navigation.goBack() };
}
