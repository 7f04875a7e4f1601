/*
 * Holds the state behind the login and sign-up tabs: which one is active, and whether the hint
 * about recovering a password shows. Two effects link that state to the outside, one answering a
 * flag in the store, the other driving the toast through its ref. The component that calls this
 * has to attach toastRefreshRef to its toast, or the hint never appears.
 */
import { useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { ToastHandle } from '@/design-system/components/toasts/useToastController';
import { setActiveProfileTab } from '@/member/store/profileSlice';
import { LOGIN_TAB, SIGN_UP_TAB } from './dashboardProps';

/**
 * The order has to match LOGIN_TAB (0) and SIGN_UP_TAB (1), since a tab is known by its index
 * alone.
 */
const TABS: { tabName: CopyId }[] = [{ tabName: 'ZQR_LOG_IN_LOGIN_IN' }, { tabName: 'ZQR_LOG_IN_SIGN_UP' }];

export const useAuthTabsItems = <Item extends object>(activeIndex: number, items: Item[]) => ({
  authTabsItems: items.map((item, index) => ({ ...item, isActive: index === activeIndex })),
});

export function useZQRewardsHomeController({ homeTabIndex = LOGIN_TAB }: { homeTabIndex?: number }) {
  const dispatch = useAppDispatch();
  const hasJustSignedUp = useAppSelector((state) => state.profileSlice.tabIndex);
  // homeTabIndex counts only at mount; ZQRewardsHomeScreen uses it as a key, so that a new value
  // mounts the home afresh.
  const [authTabIndex, setAuthTabIndex] = useState(homeTabIndex);
  const [showRecoverPasswordCta, setShowRecoverPasswordCta] = useState(false);
  const toastRefreshRef = useRef<ToastHandle>(null);
  const { authTabsItems } = useAuthTabsItems(authTabIndex, TABS);
  const toastColor = useTheme().colors.Background.Background1;
  const { top } = useSafeAreaInsets();

  // Moves from the sign-up tab to the login once the flag is set, then clears the flag; left set,
  // it would throw the member off the sign-up tab at each later visit.
  useEffect(() => {
    if (authTabIndex !== SIGN_UP_TAB || !hasJustSignedUp) return;
    setAuthTabIndex(LOGIN_TAB);
    dispatch(setActiveProfileTab(false));
  }, [authTabIndex, dispatch, hasJustSignedUp]);

  useEffect(() => {
    if (showRecoverPasswordCta) toastRefreshRef.current?.toast();
    else toastRefreshRef.current?.dismiss();
  }, [showRecoverPasswordCta]);

  return {
    authTabsItems,
    isLoginActive: authTabIndex === LOGIN_TAB,
    isEnrollmentActive: authTabIndex === SIGN_UP_TAB,
    setAuthTabIndex,
    showRecoverPasswordCta,
    setShowRecoverPasswordCta,
    toastRefreshRef,
    onPressButtonClose: () => toastRefreshRef.current?.dismiss(),
    toastColor,
    top,
  };
}
