import type { Dispatch, SetStateAction } from 'react';
import { useState } from 'react';
import type { ToastOptions, ToastRecord } from './toast';

/** The functions by which screens show and hide toasts. */
export interface ToastProps {
  /** Shows a toast in place of the one on show, and returns its id. */
  addToast: (options?: ToastOptions) => number;
  hideToastByID: (id: number | string) => void;
  hideAllToasts: () => void;
}

const DEFAULT_SECONDS = 5;

/** The toasts of one provider, at most one at a time. */
export function useHandleToast(): { toasts: ToastRecord[]; toastProps: ToastProps } {
  const [toasts, setToasts] = useState<ToastRecord[]>([]);
  // Made once, because effects of screens depend on it.
  const [toastProps] = useState(() => createToastProps(setToasts));
  return { toasts, toastProps };
}

function createToastProps(setToasts: Dispatch<SetStateAction<ToastRecord[]>>): ToastProps {
  let lastId = 0;

  const hideToastByID = (id: number | string) =>
    setToasts((toasts) => toasts.filter((toast) => toast.id !== id));

  return {
    addToast({ autoHide = true, givesWay = false, visibilityTime = DEFAULT_SECONDS, ...options } = {}) {
      // Two toasts of one millisecond must not share an id, or the timer of the first closes the second.
      lastId = Math.max(Date.now(), lastId + 1);
      const id = lastId;
      setToasts((shown) => (givesWay && shown.length > 0 ? shown : [toRecord(id, options)]));
      if (autoHide) setTimeout(() => hideToastByID(id), visibilityTime * 1000);
      return id;
    },
    hideToastByID,
    hideAllToasts: () => setToasts([]),
  };
}

const toRecord = (
  id: number,
  {
    headerText = '',
    isLeftIconCentered = false,
    isRemoveIconCentered = false,
    label = '',
    position = 'top',
    shouldCenterElementshorizontally = false,
    showRemove = false,
    text1 = '',
    text2 = '',
    type = 'info',
    ...others
  }: ToastOptions,
): ToastRecord => ({
  ...others,
  headerText,
  id,
  isLeftIconCentered,
  isRemoveIconCentered,
  label,
  position,
  shouldCenterElementshorizontally,
  showRemove,
  text1,
  text2,
  type,
});
