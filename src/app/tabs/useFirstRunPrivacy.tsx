import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setFirstTimeOnApp } from '@/member/store/profileSlice';
import { TermsAndConditionsBottomSheetCompt } from '@/notifications/more/privacy/TermsAndConditionsBottomSheetCompt';
import { getCachedTermsPreferences, TOGGLE_PRIVACY } from '@/notifications/more/privacy/termsPreferences';
import { isAndroid } from '@/platform/device';

/** Asks about the sharing of usage data at the first run on Android, unless there is an answer already. */
export function useFirstRunPrivacy(): void {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFirstTime = useAppSelector((state) => state.profileSlice.firstTimeOnApp);

  const ask = useEffectEvent(async () => {
    if (!isFirstTime) return;
    dispatch(setFirstTimeOnApp(false));
    if (!isAndroid || (await getCachedTermsPreferences(TOGGLE_PRIVACY, null)) !== null) return;
    navigation.navigate(RootStackScreens.MODAL_NEW_FEATURES, {
      children: <TermsAndConditionsBottomSheetCompt />,
    });
  });
  useEffect(() => {
    ask();
  }, []);
}
