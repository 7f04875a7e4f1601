import type { PropsWithChildren } from 'react';
import { Modal } from 'react-native';
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';

interface ModalDialogProps extends PropsWithChildren {
  /** Points between the top of the screen and the sheet. */
  altoScreen: number;
  visible: boolean;
  /** Android's way back; without it that does nothing. */
  onRequestClose?: () => void;
  testID?: string;
}

/** A tall sheet over the screen. */
export const ModalDialog = ({ altoScreen, children, onRequestClose, testID, visible }: ModalDialogProps) => (
  <Modal
    animationType="fade"
    transparent
    visible={visible}
    onRequestClose={onRequestClose}
    testID={testID}
    accessibilityLabel={getTextLabel(testID)}
  >
    <Sheet $top={altoScreen}>
      <Body>{children}</Body>
    </Sheet>
  </Modal>
);

const Sheet = styled.ScrollView<{ $top: number }>`
  margin-top: ${({ $top }) => $top}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Body = styled.View`
  height: 690px;
  margin-top: ${GAP_SIZE}px;
`;
