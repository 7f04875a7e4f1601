import type { Navigation } from '@/core/navigation/navigation';
import type { Step } from '../documents/logic/walk';

/** Closes the passenger's modal, which lies over check-in, for a form that brings it back. */
export const openFormFromModal = (navigation: Navigation, step: Step): void =>
  navigation.popTo('CHECKIN_STACK', { screen: 'Documents', params: { ...step, reopensPassengerInfo: true } });
