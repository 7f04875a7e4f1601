/*
 * A full-screen modal holds the general loader and, when the caller passes a cancel handler, a
 * text button below it. The component keeps no state: `visible` belongs to the caller, so
 * cancelling only calls `onCancel`, and the modal stays until the caller sets `visible` to false.
 */
import { Modal } from 'react-native';
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { GeneralLoader } from './GeneralLoader';

interface ModalLoaderProps {
  /**
   * Without `onCancel` there is no button and a back press has no handler, so only the caller can
   * end the wait.
   */
  visible: boolean;
  /** Lets the traveller out, by a button and by the device's own way back. */
  onCancel?: () => void;
  testID?: string;
}

/** Covers the whole screen while the app prepares it. */
export function ModalLoader({ onCancel, testID, visible }: ModalLoaderProps) {
  return (
    <Modal transparent animationType="fade" visible={visible} onRequestClose={onCancel}>
      <Sheet testID={testID} accessibilityLabel={getTextLabel(testID)}>
        <Middle>
          <GeneralLoader />
        </Middle>
        {onCancel && <AppButton appearance="text" copyID="GENERAL_CANCEL_BUTTON_CANCEL" onPress={onCancel} />}
      </Sheet>
    </Modal>
  );
}

const Sheet = styled.View`
  flex: 1;
  padding: ${HORIZONTAL_PADDING}px;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

/**
 * Takes all the height the button leaves, which keeps the button at the bottom edge.
 */
const Middle = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
`;
