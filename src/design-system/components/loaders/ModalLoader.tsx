import { Modal } from 'react-native';
import styled from 'styled-components/native';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { GeneralLoader } from './GeneralLoader';

/** Covers the whole screen while the app prepares it. */
export function ModalLoader({ testID, visible }: { visible: boolean; testID?: string }) {
  return (
    <Modal transparent animationType="fade" visible={visible}>
      <Sheet testID={testID} accessibilityLabel={getTextLabel(testID)}>
        <GeneralLoader />
      </Sheet>
    </Modal>
  );
}

const Sheet = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: 0 ${HORIZONTAL_PADDING}px;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
