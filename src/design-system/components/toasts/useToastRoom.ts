import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ABOVE_FOOTER, BELOW_HEADER } from './toastShape';

/** How near to the screen's edges a toast may come, in points. */
export function useToastRoom() {
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  return { topInset: top, top: top + BELOW_HEADER, bottom: bottom + ABOVE_FOOTER };
}
