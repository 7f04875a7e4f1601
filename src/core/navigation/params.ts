import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { ModalType } from './modals';

/*
 * What each route is opened with, by route name; `undefined` for nothing. A feature adds its lines from its own
 * `routes.ts`, and a name without a line can be neither opened nor registered:
 *
 *   declare module '@/core/navigation/params' {
 *     interface RootParams { CHECKIN_STACK: Nested<CheckinParams> }
 *     interface ModalParams { PASSENGER_INFO: { passengerNameNumber: string } }
 *   }
 */

/** For a route that is a navigator: which of its screens opens, and with what. Without them its first one does. */
export type Nested<Params extends object> = NavigatorScreenParams<Params> | undefined;

/** The root stack. Every screen can open these. */
export interface RootParams {
  BottomTabNavigationView: Nested<TabParams>;
  ANCILLARIES_STACK: Nested<AncillariesParams>;
  Modal: ModalRequest;
  ModalForm: ModalRequest;
  FullModal: ModalRequest;
  ModalNewFeatures: { children: ReactNode };
}

/** The bottom tabs. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface TabParams {}

/** The stacks for the extras of a booked trip. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface AncillariesParams {}

/** The Profile tab of a member. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface ProfileParams {}

/** The Profile tab while nobody is logged in. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface AuthenticationParams {}

/** What the content of each type of modal is given; `object` for nothing. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface ModalParams {}

/** The types of the catalogue that have their line. */
export type DeclaredModal = keyof ModalParams & ModalType;

/** The parameters of a modal route: a type, and what that type takes. */
export type ModalRequest = { [Type in DeclaredModal]: { type: Type } & ModalParams[Type] }[DeclaredModal];

/** What any route may ask of the header above it. */
export interface BackParams {
  forceBackToMore?: boolean;
  forceBackAncillariesToTH?: boolean;
}
