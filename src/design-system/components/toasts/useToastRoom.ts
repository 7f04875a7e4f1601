import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { useFooterHeight } from '../footer/standingFooters';
import { BELOW_HEADER } from './toastShape';

/** How near to the screen's edges a toast may come, in points. */
export function useToastRoom() {
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  const footer = useFooterHeight();
  return {
    topInset: top,
    top: top + BELOW_HEADER,
    bottom: Math.max(footer, bottom) + GAP_SIZE,
  };
}
