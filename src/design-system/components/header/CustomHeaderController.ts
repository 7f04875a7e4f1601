import { NavigationRouteContext } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { closeScreen, goBack } from '@/core/navigation/leaveScreen';
import { navigateAncillariesToReravoZoz } from '@/core/navigation/navigateAncillariesToReravoZoz';
import { useNavigationIfAny } from '@/core/navigation/navigation';
import type { BackParams, TabParams } from '@/core/navigation/params';
import { BottomTabsScreens } from '@/core/navigation/routes';

/** What stands in a section of the header; without `onPress` it is only shown. */
interface HeaderSection {
  component?: ReactNode;
  onPress?: () => void;
  /** What a screen reader calls an icon that can be pressed. */
  accessibilityLabel?: string;
}

export interface CustomHeaderProps {
  showBackButton?: boolean;
  showCross?: boolean;
  /** Stands on the left when there is no back arrow. */
  customLeft?: HeaderSection;
  customHeaderTitle?: HeaderSection;
  /** Stands on the right when there is no cross. */
  customRight?: HeaderSection;
  /** Takes the place of what the back arrow and the cross do. */
  customGoBack?: () => void;
  isDisabledBackButton?: boolean;
  /** A modal starts below the status bar already, and Escape presses its arrow, as it presses every cross. */
  isModal?: boolean;
  /** Gives the bar the screen's background instead of none. */
  setHeaderColorWithTheme?: boolean;
  showBorderBottom?: boolean;
  testID?: string;
}

/**
 * Where the header's arrow and cross lead, and how much room it leaves for the status bar.
 * It is a hook: import it under a name that starts with "use", or the compiler skips calls of it.
 */
export function CustomHeaderController({
  customHeaderTitle,
  customLeft,
  customRight,
  isModal = false,
  setHeaderColorWithTheme = false,
  showBackButton = true,
  showBorderBottom = true,
  showCross = false,
}: CustomHeaderProps) {
  // Read as contexts: the hooks throw where a header stands outside a navigator.
  const navigation = useNavigationIfAny<TabParams>();
  const route = useContext(NavigationRouteContext);
  const insets = useContext(SafeAreaInsetsContext);
  const { forceBackToMore, forceBackAncillariesToTH } = (route?.params ?? {}) as BackParams;

  const leave = () => {
    if (!navigation) return;
    if (forceBackToMore) navigation.reset({ index: 0, routes: [{ name: BottomTabsScreens.MORE }] });
    else if (forceBackAncillariesToTH) navigateAncillariesToReravoZoz(navigation);
    else goBack(navigation);
  };

  return {
    customHeaderTitle,
    customLeft,
    customRight,
    goBack: leave,
    onPressCross: () => navigation && closeScreen(navigation),
    paddingTop: isModal ? 0 : (insets?.top ?? 0),
    setHeaderColorWithTheme,
    showBackButton,
    showBorderBottom,
    showCross,
  };
}
