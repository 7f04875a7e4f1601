/**
 * Types two modals' parameters for the app's navigation.
 */
declare module '@/core/navigation/params' {
  interface ModalParams {
    NOTIFICATIONS_CENTER_MODAL: object;
    EDIT_EMAIL_NOTIFICATION: { onSaved?: () => void };
  }
}

/**
 * Makes this a module, so the declaration above merges.
 */
export {};
