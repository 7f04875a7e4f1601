import type { EventArg, NavigationState } from '@react-navigation/native';
import { getBoundaryNameFromScreen } from '@/telemetry/screens/boundaries';

/** A listener for the "state" event of a stack: tells how monitoring calls the screen that is on top then. */
export const onShownScreen =
  (tell: (boundaryType: string) => void) =>
  ({ data }: EventArg<'state', false, { state: NavigationState }>): void => {
    const name = data.state.routes[data.state.index]?.name;
    if (name) tell(getBoundaryNameFromScreen(name));
  };
