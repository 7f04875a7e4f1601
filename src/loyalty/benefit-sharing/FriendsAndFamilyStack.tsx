/*
 * Sets up the two screens of benefit sharing, the choice of companions and the result, under one
 * title. Both are wrapped in a crash guard, and a change of the shown screen is reported as a
 * view. The current flight supplies the name and reservation code for crash data and goes whole
 * into the view event.
 */
import type { ReactNode } from 'react';
import { createStack } from '@/core/navigation/createStack';
import { leaveForTrip } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { FRIENDS_AND_FAMILY_STACK_ID, FriendsAndFamilyScreens } from '@/core/navigation/routes';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { CrashGuard } from '@/reservation/flight-details/CrashGuard';
import { getBoundaryNameFromScreen } from '@/telemetry/screens/boundaries';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';
import type { FriendsAndFamilyParams } from '../routes';
import { SelectPassengerBenefits } from './select/SelectPassengerBenefits';
import { BenefitsShared } from './shared/BenefitsShared';

/**
 * Made once, outside the component: a navigator made anew in each render would lose its state.
 */
const Stack = createStack<FriendsAndFamilyParams>();

const TITLE = 'TH_F&F_SHARE_BENEFITS_HEADER_TITLE';

/** Sharing benefits on a trip: with whom, and what they have then. */
export default function FriendsAndFamilyStack() {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const { lastName, reservationCode } = currentFlight;
  /** Back to the trip below, past the choice of companions. */
  const leave = () => leaveForTrip(navigation);
  // The outer call fixes the way back; the inner function is what the navigator calls to draw the
  // header.
  const header = (customGoBack?: () => void) => () => (
    <CustomHeader
      setHeaderColorWithTheme
      customGoBack={customGoBack}
      customHeaderTitle={{ component: <HeaderTitle title={TITLE} /> }}
    />
  );
  // The data is given as a function, so the boundary name is looked up only when the guard asks
  // for it.
  const guarded = ({ children, route }: { children: ReactNode; route: { name: string } }) => (
    <CrashGuard
      errorData={() => ({ boundaryType: getBoundaryNameFromScreen(route.name), lastName, reservationCode })}
    >
      {children}
    </CrashGuard>
  );
  // Unless a screen is named on opening, the first one listed is shown. Only the result gets
  // `leave` as its way back, since a single step back could end at a choice that has already been
  // carried out.
  return (
    <Stack.Navigator
      id={FRIENDS_AND_FAMILY_STACK_ID}
      screenLayout={guarded}
      screenOptions={{ title: TITLE }}
      screenListeners={{
        state: onShownScreen((boundaryType) => succesRateViewCustomEvent({ boundaryType, currentFlight })),
      }}
    >
      <Stack.Screen
        name={FriendsAndFamilyScreens.SELECT_PASSENGER}
        component={SelectPassengerBenefits}
        options={{ header: header() }}
      />
      <Stack.Screen
        name={FriendsAndFamilyScreens.BENEFITS_SHARED}
        component={BenefitsShared}
        options={{ header: header(leave) }}
      />
    </Stack.Navigator>
  );
}
