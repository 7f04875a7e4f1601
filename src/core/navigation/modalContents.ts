import type { CopyId } from '../copy/dictionary';
import type { ModalType } from './modals';
import type { LoadComponent, ModalContents } from './registry';

const contents: Partial<Record<ModalType, { title: CopyId; load: LoadComponent }>> = {};

/** The roof hands over what each modal type shows: the modal routes of a feature's own stack read it here. */
export const provideModalContents = (list: Partial<ModalContents>): void => {
  Object.assign(contents, list);
};

export const modalContentOf = (type: ModalType | undefined): LoadComponent | undefined =>
  type && contents[type]?.load;

export const modalTitleOf = (type: ModalType | undefined) => type && contents[type]?.title;
