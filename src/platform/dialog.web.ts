import type { Dialog } from './dialog';

type Listener = (dialog: Dialog | undefined) => void;

const waiting: Dialog[] = [];
const listeners = new Set<Listener>();

const publish = (): void => {
  for (const listener of listeners) listener(waiting[0]);
};

/** A browser has no alert with buttons: the dialog is handed to the host that the app mounts once. */
export const showDialog = (dialog: Dialog): void => {
  waiting.push(dialog);
  publish();
};

export const subscribeDialogs = (listener: Listener): (() => void) => {
  listeners.add(listener);
  listener(waiting[0]);
  return () => listeners.delete(listener);
};

/** Removes the dialog on show, so that the next one waiting is drawn. */
export const dismissDialog = (): void => {
  waiting.shift();
  publish();
};
