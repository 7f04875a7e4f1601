import type { FunctionComponent } from 'react';
import type { CopyId } from '../copy/dictionary';
import type { StackOptions } from './createStack';
import type { Navigation, ScreenProps } from './navigation';
import type { DeclaredModal, ModalParams } from './params';

/** Loads a component on first use, so that start-up work does not grow with the app. */
export type LoadComponent<Props = never> = () => Promise<{ default: FunctionComponent<Props> }>;

/** A route that a feature adds to a navigator of the roof; its screen must make do with the route's parameters. */
export type LazyRoute<Params> = {
  [Name in keyof Params]: {
    name: Name;
    /** The title of the browser's page; in a stack, until one of its screens gives its own. */
    title: CopyId;
    load: LoadComponent<ScreenProps<Params, Name>>;
    options?: StackOptions;
  };
}[keyof Params];

/** What the content of a modal is given. */
export type ModalProps<Type extends DeclaredModal> = ModalParams[Type] & { navigation: Navigation };

/** A kind of modal content that a feature adds, with the title of the browser's page. */
export type ModalContent = {
  [Type in DeclaredModal]: { type: Type; title: CopyId; load: LoadComponent<ModalProps<Type>> };
}[DeclaredModal];
