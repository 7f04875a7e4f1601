import { usePreventRemove } from '@react-navigation/native';

/** While the flag is set nothing takes the screen away: no back key, no swipe, not the browser's Back. */
export function useDisabledNavigationBack({ isDisabledAllStack }: { isDisabledAllStack: boolean }): void {
  usePreventRemove(isDisabledAllStack, () => undefined);
}
