/*
 * Holds the device's push identity, the marketing cloud's switch and the phone's permission in one
 * state, and shares it through a context. The provider doesn't read them on mounting;
 * `useMarketingCloud` starts the reading through the shared `refresh`. Switching push ends in the
 * same reading, so the state shows what was found and not what was asked for.
 */
import type { PropsWithChildren } from 'react';
import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { vendors } from '@/platform/vendors';
import { forgetMemberAttributes, readPushIdentity, setAttributes } from './marketingCloud';

interface PushState {
  deviceId?: string;
  pushToken?: string;
  /** In the marketing cloud. */
  isPushEnabled: boolean;
  /** In the phone's settings. */
  isGrantedNotification: boolean;
}

interface MarketingCloud extends PushState {
  fetchEnablePush: (isEnabled: boolean) => Promise<void>;
  setAttributes: typeof setAttributes;
}

export const MarketingCloudContext = createContext<
  (MarketingCloud & { refresh: () => Promise<void> }) | null
>(null);

const hasPermission = async () => (await import('@/platform/notifications')).notifications.hasPermission();

/**
 * A failed check of the switch or of the permission counts as off.
 */
const readPushState = async (): Promise<PushState> => ({
  ...(await readPushIdentity()),
  isPushEnabled: await vendors.marketingCloud.isPushEnabled().catch(() => false),
  isGrantedNotification: await hasPermission().catch(() => false),
});

export function MarketingCloudProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState<PushState>({ isPushEnabled: false, isGrantedNotification: false });
  // The outer function is only the initialiser, so `refresh` stays the same function across
  // renders. A new one each time would rerun the hook's effect after every reading, and each
  // reading would cause the next.
  const [refresh] = useState(() => () => readPushState().then(setState));
  const isLoggedIn = useAppSelector(({ profileSlice }) => profileSlice.isLogeedIn);
  const wasLoggedIn = useRef(false);

  useEffect(() => {
    // The ref holds the previous login state, so attributes are forgotten on a change from logged
    // in to logged out, and not on a first render without a member.
    if (wasLoggedIn.current && !isLoggedIn) forgetMemberAttributes();
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn]);

  async function fetchEnablePush(isEnabled: boolean): Promise<void> {
    // A failed switch is logged and swallowed, and the state is read again either way.
    await vendors.marketingCloud
      .enablePush(isEnabled)
      .catch((error) => console.warn('Push was not switched', error));
    await refresh();
  }

  return (
    <MarketingCloudContext value={{ ...state, fetchEnablePush, refresh, setAttributes }}>
      {children}
    </MarketingCloudContext>
  );
}

/** The state of push messages. It is read while somebody uses it, and again on a return from the phone's settings. */
export function useMarketingCloud(): MarketingCloud {
  const cloud = useContext(MarketingCloudContext);
  // The effect depends on this function alone, because the context value is a new object on each
  // render of the provider.
  const refresh = cloud?.refresh;
  useEffect(() => {
    refresh?.();
    const changes = AppState.addEventListener('change', (next) => next === 'active' && refresh?.());
    return () => changes.remove();
  }, [refresh]);
  if (!cloud) throw new Error('useMarketingCloud debe ser usado dentro de un MarketingCloudProvider');
  return cloud;
}
