import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigationIfAny } from '@/core/navigation/navigation';
import { BOTTOM_TABS_STACK_ID, RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';

/** The way out of what stands in for a screen, which has no header. The first screen of a tab has its neighbours. */
export function WayBack() {
  const navigation = useNavigationIfAny();
  const route = useContext(NavigationRouteContext);
  if (!navigation || !route || route.name === RootStackScreens.BOTTOM_TABS) return null;
  const { routes, type } = navigation.getState();
  const isInTab = !!navigation.getParent(BOTTOM_TABS_STACK_ID);
  if (type === 'tab' || (isInTab && routes[0]?.key === route.key)) return null;
  return <AppButton appearance="outline" copyID="GLOBAL_HEADER_BACK" onPress={() => goBack(navigation)} />;
}
