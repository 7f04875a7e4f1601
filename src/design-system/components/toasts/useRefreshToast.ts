import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { ToastOptions } from './toast';
import type { ToastScope } from './useToast';
import { useToast } from './useToast';

interface Refresh<Data> {
  /** When the shown data were fetched, in words. */
  lastUpdated?: string;
  /** Resolves with `error` when it fails, as the refetch of a query does; with `isMoot` nobody is told. */
  onRefresh: () => Promise<{ error?: unknown; data?: Data; isMoot?: boolean }>;
  onRefreshSuccess?: (data: Data | undefined) => void;
  onRefreshError?: () => void;
  /** Without it the toasts stand below the header. */
  toasterMarginTop?: number;
  scope?: ToastScope;
}

type Kind = 'refreshing' | 'refreshed' | 'failed';

const REFRESHED_SECONDS = 2;

const progress = (lastUpdated?: string): ToastOptions => ({
  text2: lastUpdated ? 'TH_REFRESH_LAST_UPDATED' : '',
  copyIDOptions: { lastUpdated },
  isLeftIconCentered: true,
  shouldCenterElementshorizontally: true,
});

/** A refresh that the traveller asked for, with its three toasts: under way, done, and failed with a way to try again. */
export function useRefreshToast<Data>(refresh: Refresh<Data>) {
  const { addToast, hideToastByID } = useToast(refresh.scope);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [successes, setSuccesses] = useState(0);
  const ids = useRef<Partial<Record<Kind, number>>>({});
  // A toast outlives the drawing that showed it, and its label must refresh what is on show by then.
  const latest = useRef(refresh);
  const retry = useRef(() => {});

  const show = (kind: Kind, options: ToastOptions): void => {
    ids.current[kind] = addToast({ ...options, customContainerMarginTop: latest.current.toasterMarginTop });
  };
  const hide = (kind: Kind): void => {
    const id = ids.current[kind];
    if (id !== undefined) hideToastByID(id);
  };

  const showToastNotificationRefreshing = (): void => {
    setIsRefreshing(true);
    show('refreshing', {
      ...progress(latest.current.lastUpdated),
      autoHide: false,
      iconType: 'refreshing',
      text1: 'CKI_BOARDINGPASS_REFRESHING',
    });
  };

  const showToastNotificationRefreshed = (): void =>
    show('refreshed', {
      ...progress(latest.current.lastUpdated),
      visibilityTime: REFRESHED_SECONDS,
      iconType: 'refreshed',
      text1: 'CKI_BOARDINGPASS_REFRESHED',
    });

  const showToastNotificationError = (): void =>
    show('failed', {
      type: 'error',
      autoHide: false,
      iconType: 'alert',
      text2: 'CKI_BOARDINGPASS_REFRESH',
      label: 'CKI_BOARDINGPASS_REFRESH_PAGE',
      leftIconType: 'refresh',
      onPressLabel: () => retry.current(),
      showRemove: true,
    });

  const isGone = useRef(false);
  useLayoutEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  const onRefreshBoardingPass = async (): Promise<void> => {
    hide('failed');
    showToastNotificationRefreshing();
    const { error, data, isMoot } = await latest.current.onRefresh();
    hide('refreshing');
    // The outcome would stand over another screen, and a failure would stay there.
    if (isGone.current || isMoot) return;
    if (error) {
      showToastNotificationError();
      latest.current.onRefreshError?.();
    } else {
      setSuccesses((count) => count + 1);
      latest.current.onRefreshSuccess?.(data);
    }
  };

  useLayoutEffect(() => {
    latest.current = refresh;
    retry.current = onRefreshBoardingPass;
  });

  // Told with the next drawing: only that knows the new time of the update.
  const tellSuccess = useEffectEvent(showToastNotificationRefreshed);
  useEffect(() => {
    if (successes > 0) tellSuccess();
  }, [successes]);

  return {
    onRefreshBoardingPass,
    showToastNotificationRefreshing,
    showToastNotificationRefreshed,
    showToastNotificationError,
    /** The toast of a success goes by itself. */
    closeToastNotifications: (): void => {
      hide('failed');
      hide('refreshing');
    },
    /** True from the first refresh on. */
    isRefreshing,
  };
}
