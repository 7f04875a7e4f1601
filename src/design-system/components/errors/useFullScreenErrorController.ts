import { useContext } from 'react';
import { dropStoredTrips } from '@/core/cache/dropStoredTrips';
import { useNavigationIfAny } from '@/core/navigation/navigation';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';

/** What the error screen needs; nothing of it reads a trip, which may be what broke the screen. */
export function useFullScreenErrorController() {
  const { currentTheme } = useContext(GlobalThemeContext);
  // Missing where the fallback stands outside every navigator.
  const navigation = useNavigationIfAny();
  return { currentTheme, navigation, removeAllTrips: dropStoredTrips };
}
