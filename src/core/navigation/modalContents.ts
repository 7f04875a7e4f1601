import type { ModalType } from './modals';
import type { LoadComponent, ModalContent } from './registry';

const contents = new Map<unknown, ModalContent>();

/** The roof hands over what each modal type shows: the modal routes of a feature's own stack read it here. */
export const provideModalContents = (list: ModalContent[]): void => {
  for (const content of list) contents.set(content.type, content);
};

export const modalContentOf = (type: ModalType | undefined): LoadComponent | undefined =>
  contents.get(type)?.load;

export const modalTitleOf = (type: ModalType | undefined) => contents.get(type)?.title;
