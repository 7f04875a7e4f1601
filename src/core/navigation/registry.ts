import type { FunctionComponent } from 'react';
import type { CopyId } from '../copy/dictionary';
import type { StackOptions } from './createStack';
import type { Navigation, ScreenProps } from './navigation';
import type { DeclaredModal, ModalParams } from './params';

/** Loads a component on first use, so that start-up work does not grow with the app. */
export type LoadComponent<Props = never> = () => Promise<{ default: FunctionComponent<Props> }>;

/** A route that a feature adds to a navigator of the roof; its screen must make do with the route's parameters. */
interface LazyRoute<Params, Name extends keyof Params> {
  /** The title of the browser's page; in a stack, until one of its screens gives its own. */
  title: CopyId;
  load: LoadComponent<ScreenProps<Params, Name>>;
  options?: StackOptions;
}

/** The routes of a navigator by their names. The compiler asks for each that is declared. */
export type LazyRoutes<Params, Names extends keyof Params = keyof Params> = {
  [Name in Names]: LazyRoute<Params, Name>;
};

/** The lines of such a list in their order; `Object.entries` alone forgets the names. */
export const linesOf = <Lines extends object>(lines: Lines) =>
  Object.entries(lines) as { [Name in keyof Lines]: [Name, Lines[Name]] }[keyof Lines][];

/** What the content of a modal is given. */
export type ModalProps<Type extends DeclaredModal> = ModalParams[Type] & { navigation: Navigation };

/** What each type of modal shows, with the title of the browser's page. The compiler asks for each that is declared. */
export type ModalContents = {
  [Type in DeclaredModal]: { title: CopyId; load: LoadComponent<ModalProps<Type>> };
};
