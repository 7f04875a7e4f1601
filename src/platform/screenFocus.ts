import { noteArrival } from './arrival';

let shown: string | undefined;

/** Phones keep the place of their screen readers by themselves, so what comes is only noted. */
export function focusScreen(screen: string | undefined): void {
  if (screen === shown) return;
  shown = screen;
  noteArrival();
}

export const focusTitle = (_title: object | null): void => noteArrival();

export const returnFocusFrom = (_layer: HTMLElement) => (): void => undefined;
