import type { PropsWithChildren } from 'react';
import { ToastNotifications } from './ToastNotifications';
import { useHandleToast } from './useHandleToast';
import { ModalToastContext, RootToastContext } from './useToast';

/** Draws the toasts that its children ask for above them: for the whole app, or for a screen that keeps its own. */
export function ToastsNotificationsProvider({ children }: PropsWithChildren) {
  const { toasts, toastProps } = useHandleToast();
  return (
    <RootToastContext value={toastProps}>
      {children}
      <ToastNotifications toasts={toasts} hideToastByID={toastProps.hideToastByID} />
    </RootToastContext>
  );
}

/** Draws the toasts of a modal screen above it; the screen's content asks for them with the scope "modal". */
export function ToastsNotificationsModalProvider({ children }: PropsWithChildren) {
  const { toasts, toastProps } = useHandleToast();
  return (
    <ModalToastContext value={toastProps}>
      {children}
      <ToastNotifications toasts={toasts} hideToastByID={toastProps.hideToastByID} />
    </ModalToastContext>
  );
}
