import type { PropsWithChildren, ReactNode } from 'react';
import { createContext, useContext, useState } from 'react';

/** Points, or percent of the screen. */
export type SnapPoint = number | `${number}%`;

interface Modal {
  /** Shows a piece of interface in the app-wide sheet, in place of what it shows now. */
  openModal: (content: ReactNode) => void;
  closeModal: () => void;
  modalContent: ReactNode;
  modalVisible: boolean;
  /** The sheet opens at the second one; reaching the first closes it. */
  snapPoints: SnapPoint[];
  setSnapPoints: (points: SnapPoint[]) => void;
}

export const ModalContext = createContext<Modal | null>(null);

/** Holds what the app-wide sheet shows; the roof draws the sheet itself. */
export function ModalProvider({ children }: PropsWithChildren) {
  const [modalContent, setModalContent] = useState<ReactNode>(null);
  const [modalVisible, setModalVisible] = useState(false);
  const [snapPoints, setSnapPoints] = useState<SnapPoint[]>(['1%', '100%']);

  const openModal = (content: ReactNode): void => {
    setModalContent(content);
    setModalVisible(true);
  };
  const closeModal = (): void => {
    setModalContent(null);
    setModalVisible(false);
  };

  return (
    <ModalContext value={{ openModal, closeModal, modalContent, modalVisible, snapPoints, setSnapPoints }}>
      {children}
    </ModalContext>
  );
}

export function useModal(): Modal {
  const modal = useContext(ModalContext);
  if (!modal) throw new Error('useModal debe ser usado dentro de un ModalProvider');
  return modal;
}
