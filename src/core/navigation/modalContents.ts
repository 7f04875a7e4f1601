import type { ModalType } from './modals';
import type { LoadComponent, ModalContent } from './registry';

const contents = new Map<unknown, LoadComponent>();

/** The roof hands over what each modal type shows: the modal routes of a feature's own stack read it here. */
export const provideModalContents = (list: ModalContent[]): void => {
  for (const { type, load } of list) contents.set(type, load);
};

export const modalContentOf = (type: ModalType | undefined): LoadComponent | undefined => contents.get(type);
