import { createContext, useContext } from 'react';
import type { ToastProps } from './useHandleToast';

export const RootToastContext = createContext<ToastProps | null>(null);
export const ModalToastContext = createContext<ToastProps | null>(null);

/** Which toasts are meant: a native modal screen covers the ones of the screens below it and has its own. */
export type ToastScope = 'root' | 'modal';

/** Shows and hides toasts; the functions stay the same for as long as their provider lives. */
export function useToast(scope: ToastScope = 'root'): ToastProps {
  const toastProps = useContext(scope === 'root' ? RootToastContext : ModalToastContext);
  if (!toastProps) throw new Error(`useToast must be used within a ${scope} ToastProvider`);
  return toastProps;
}
