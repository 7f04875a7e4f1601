import type { ModalContent } from '@/core/navigation/registry';

/** What the modal routes show, by type. A feature adds its line here. */
export const modalContents: ModalContent[] = [];
