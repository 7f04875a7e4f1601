/*
 * Shows a note on how to have fixed details changed, with a link inside the text that opens the
 * contact screen, and optionally an info icon before it.
 */
import styled from 'styled-components/native';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

/** Tells how to change what the app cannot. */
export function CallUs({ isAlertIcon = false, testID }: { isAlertIcon?: boolean; testID?: string }) {
  const navigation = useNavigation();
  return (
    <Row testID={testID}>
      {isAlertIcon && <CustomIcon name="SystemControlsInfo24" />}
      <Note
        copyID="ZQR_MY_INFORMATION_CHANGES_CALL_TO"
        textType="caption1"
        onPressLinkTag={() => openContact(navigation)}
      />
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
`;

/**
 * Takes the width the icon leaves, so a long text wraps beside it instead of running out of the
 * row.
 */
const Note = styled(TextBase)`
  flex: 1;
`;
