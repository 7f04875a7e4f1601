/*
 * Logs one screen view when a text is opened and provides the action that closes it.
 */
import { useEffect, useEffectEvent } from 'react';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { Navigation } from '@/core/navigation/navigation';
import { useLogScreenView } from '@/core/navigation/useLogScreenView';

/** The names under which the texts count as screens, by their title. */
const SCREENS = new Map<string, string>([
  ['ZQR_MORE_MENU_TERMS_CONDITIONS_PT_2', 'Terms&Conditions'],
  ['ZQR_MENU_MORE_CONTRACTOFCARRIAGE', 'ContractOfCarriage'],
]);

export function useSupportModalController(navigation: Navigation, title: string) {
  const { logScreen } = useLogScreenView();
  // An effect event reads the current title and logger without making them dependencies, so the
  // effect below can run on mount alone and a new render logs nothing more.
  const logView = useEffectEvent(() => {
    const screen = SCREENS.get(title) ?? 'ComprehensivePrivacyPolicy';
    logScreen({ screenClass: screen, screenName: screen });
  });
  useEffect(() => logView(), []);
  return { closeModal: (): void => closeScreen(navigation) };
}
