// Nothing runs this: the type check fails as soon as one of these mistakes compiles.
import type { TripParams } from '@/trips/routes';
import type { NavigationIn } from './navigation';
import type { RootParams } from './params';
import type { LazyRoutes, ModalContents, ModalProps } from './registry';

declare const navigation: NavigationIn<TripParams, 'TripDetail'>;

navigation.navigate('TRAVEL_HUB_STACK', { screen: 'TripDetail', params: { isPrevUpgrade: true } });
navigation.navigate('Modal', { type: 'ADD_TRIP_MODAL', sourceScreen: 'Home' });

// @ts-expect-error no such route
navigation.navigate('NoSuchRoute');
// @ts-expect-error no such screen in the stack
navigation.navigate('TRAVEL_HUB_STACK', { screen: 'TripDetial' });
// @ts-expect-error a misspelt parameter
navigation.navigate('TRAVEL_HUB_STACK', { screen: 'TripDetail', params: { isPrevUpgarde: true } });
// @ts-expect-error the same on the screen's own route
navigation.setParams({ isPrevUpgarde: true });
// @ts-expect-error the parameters are missing
navigation.push('PASSENGER_DETAILS');
// @ts-expect-error no such modal
navigation.navigate('Modal', { type: 'NO_SUCH_MODAL' });
// @ts-expect-error a misspelt parameter of a modal
navigation.navigate('Modal', { type: 'ADD_TRIP_MODAL', sourceScren: 'Home' });
// @ts-expect-error another modal's parameter
navigation.navigate('Modal', { type: 'ADD_TRIP_MODAL', legCode: '' });

declare const loadContactForm: () => Promise<{
  default: (props: ModalProps<'CONTACT_INFORMATION_FORM'>) => null;
}>;
declare const loadScreen: () => Promise<{ default: (props: { route: { params: { id: string } } }) => null }>;

const title = 'GENERAL_CLOSE';

// @ts-expect-error the content needs what its type is not opened with
export const content: ModalContents['ADD_TRIP_MODAL'] = { title, load: loadContactForm };
// @ts-expect-error the same for a route
export const route: LazyRoutes<RootParams>['ModalUpdate'] = { title, load: loadScreen };
