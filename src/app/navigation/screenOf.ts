import type { NavigationState, PartialState } from '@react-navigation/native';
import { BookingFlowScreens, RootStackScreens } from '@/core/navigation/routes';

interface Screen {
  /** Tells two open screens of one name apart. */
  key?: string;
  name: string;
  /** Which modal the root's modal route shows. */
  modalKind: string;
}

type State = NavigationState | PartialState<NavigationState>;

/** The screen of a navigation state: its innermost open route. The modal of the booking flow counts by its kind. */
export function screenOf(state: State | undefined): Screen {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) return { name: '', modalKind: '' };
  if (route.state) return screenOf(route.state);
  const kind = String((route.params as { type?: string } | undefined)?.type ?? '');
  return {
    key: route.key,
    name: route.name === BookingFlowScreens.MODAL ? kind : route.name,
    modalKind: route.name === RootStackScreens.MODAL ? kind : '',
  };
}
