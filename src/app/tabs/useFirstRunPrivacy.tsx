/*
 * Opens the privacy sheet once per mount if the platform is Android and no choice is stored.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { setFirstTimeOnApp } from '@/member/store/profileSlice';
import { TermsAndConditionsBottomSheetCompt } from '@/more/privacy/TermsAndConditionsBottomSheetCompt';
import { getCachedTermsPreferences, TOGGLE_PRIVACY } from '@/more/privacy/termsPreferences';
import { isAndroid } from '@/platform/device';

/** Asks about the sharing of usage data on Android, at every start until there is an answer. */
export function useFirstRunPrivacy(): void {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  const ask = useEffectEvent(async () => {
    // Comes before the check, so the flag is cleared on other platforms too.
    dispatch(setFirstTimeOnApp(false));
    // The `null` default marks a missing answer; a stored refusal differs from it and also ends
    // the asking.
    if (!isAndroid || (await getCachedTermsPreferences(TOGGLE_PRIVACY, null)) !== null) return;
    navigation.navigate(RootStackScreens.MODAL_NEW_FEATURES, {
      children: <TermsAndConditionsBottomSheetCompt />,
    });
  });
  // The empty list runs this once per mount; as an effect event, `ask` needs no place in it.
  useEffect(() => {
    ask();
  }, []);
}
